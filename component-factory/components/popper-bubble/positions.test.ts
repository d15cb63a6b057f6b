import type { LayoutRecord } from '@component-factory/base';
import { getArrowStylesBox, getPositions, handleAutoPlacement, type PopperPlacement } from './positions.ts';

const at = (x: number, y: number, width: number, height: number): LayoutRecord => ({
  x,
  y,
  width,
  height,
  top: y,
  left: x,
  right: x + width,
  bottom: y + height,
  scrollX: 0,
  scrollY: 0,
  offsetWidth: width,
  offsetHeight: height,
});

const beside = (anchor: LayoutRecord) => ({
  measurements: { anchor, popper: at(0, 0, 100, 60), arrow: at(0, 0, 20, 10) },
  client: { width: 400, height: 800, insets: { top: 50, bottom: 30 } },
  gapContent: 2,
  spaceFromAnchor: 4,
  spaceHorizontal: 10,
});
const inTheMiddle = beside(at(180, 400, 40, 40));

test.each<[PopperPlacement, bubble: object, arrow: object]>([
  ['bottom', { top: 446, left: 150 }, { top: 0, left: 40 }],
  ['top-start', { top: 334, left: 190 }, { top: 50, left: 0 }],
  ['bottom-end', { top: 446, left: 110 }, { top: 0, left: 80 }],
  ['left', { top: 390, left: 64 }, { top: 25, left: 85 }],
  ['right-start', { top: 400, left: 236 }, { top: 15, left: -5 }],
])('%s: the bubble keeps its distances, and the arrow’s tip touches its edge', (placement, bubble, arrow) => {
  expect([getPositions(placement, inTheMiddle), getArrowStylesBox(placement, inTheMiddle)]).toEqual([bubble, arrow]);
});

test('a bubble stays on the screen, clear of the phone’s own bars', () => {
  expect(getPositions('top', beside(at(0, 60, 40, 40)))).toEqual({ top: 50, left: 8 });
  expect(getPositions('bottom', beside(at(380, 760, 20, 20)))).toEqual({ top: 710, left: 292 });
});

test.each<[string, LayoutRecord, PopperPlacement, PopperPlacement]>([
  ['what fits stays', at(180, 400, 40, 40), 'left-end', 'left-end'],
  ['no room above', at(180, 60, 40, 40), 'top-end', 'bottom-end'],
  ['no room on the right, where it begins', at(340, 400, 40, 40), 'bottom-start', 'bottom-end'],
  ['no room on either side', at(20, 400, 360, 40), 'left', 'bottom'],
  ['no room at all', at(0, 0, 400, 800), 'left', 'left'],
])('looking for a place by itself: %s', (_, anchor, preferred, placement) => {
  expect(handleAutoPlacement(preferred, beside(anchor))).toBe(placement);
});
