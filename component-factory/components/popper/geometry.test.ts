import type { LayoutRecord } from '@component-factory/base';
import {
  arrowPositions,
  boundCoordinates,
  type Location,
  locateAnchor,
  nextPlacement,
  type Placement,
  type PlacementWishes,
  popperPositions,
} from './geometry.ts';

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
const client = { width: 400, height: 800, insets: { top: 50, bottom: 30 } };

test.each<[number, number, Location | undefined]>([
  [180, 380, undefined],
  [180, 60, 'top'],
  [10, 60, 'topLeft'],
  [10, 380, 'left'],
  [350, 720, 'bottomRight'],
])('an anchor at %d, %d lacks room: %s', (x, y, location) => {
  expect(locateAnchor({ anchor: at(x, y, 40, 40), popper: { width: 100, height: 100 }, client, room: 32 })).toBe(location);
});

test('where opposite sides lack room, the others decide', () => {
  const locate = (width: number, height: number, y: number) =>
    locateAnchor({ anchor: at(180, y, 40, 40), popper: { width, height }, client, room: 32 });
  expect([locate(300, 100, 60), locate(100, 600, 380), locate(300, 600, 380)]).toEqual(['top', undefined, undefined]);
});

const both: PlacementWishes = { defaultPlacement: 'top', allowedPlacements: ['bottomEnd', 'topEnd'] };
test.each<[Location | undefined, PlacementWishes, Placement]>([
  [undefined, both, 'top'],
  ['top', both, 'bottomEnd'],
  ['right', both, 'bottomEnd'],
  ['bottomRight', both, 'topEnd'],
  ['bottom', both, 'topEnd'],
  ['bottomLeft', both, 'bottomEnd'],
  ['left', both, 'bottomEnd'],
  ['top', { defaultPlacement: 'left', overrideAutoPlacement: true }, 'left'],
  ['bottomLeft', { defaultPlacement: 'top' }, 'topStart'],
  ['top', { defaultPlacement: 'top', ignoredPlacements: ['bottom'] }, 'bottomEnd'],
  ['bottom', { defaultPlacement: 'top', ignoredPlacements: ['top'] }, 'topEnd'],
  ['topRight', { defaultPlacement: 'top', ignoredPlacements: ['bottomEnd'] }, 'bottom'],
  ['right', { defaultPlacement: 'top', ignoredPlacements: ['left'] }, 'bottomEnd'],
  ['top', { defaultPlacement: 'top', ignoredPlacements: ['bottom'], autoPlacementBias: 'start' }, 'bottomStart'],
])('at %s with %j it opens at %s', (location, wishes, placement) => {
  expect(nextPlacement({ location, ...wishes })).toBe(placement);
});

const positionsOf = (anchor: LayoutRecord, placement: Placement) => {
  const measurements = { anchor, popper: at(0, 0, 200, 100), arrow: at(0, 0, 20, 20) };
  const { styles, indicatorAdjustments: adjustments } = popperPositions({
    measurements,
    client,
    gap: 8,
    overflowGap: 16,
    boundaryGap: 16,
  })(placement);
  return { popper: styles, arrow: arrowPositions({ measurements, overflowGap: 16, adjustments })(placement) };
};

test.each<[Placement, object, object]>([
  ['top', { top: 292, left: 100 }, { top: 90, left: 90, transform: 'rotate(180deg)' }],
  ['bottomStart', { top: 448, left: 164 }, { top: -10, left: 26 }],
  ['bottomEnd', { top: 448, left: 36 }, { top: -10, left: 154 }],
  ['leftEnd', { top: 356, left: 16 }, { top: 54, left: 190, transform: 'rotate(90deg)' }],
])('%s: the popup lies beside its anchor, the arrow points at the anchor’s middle', (placement, popper, arrow) => {
  expect(positionsOf(at(180, 400, 40, 40), placement)).toEqual({ popper, arrow });
});

test('near an edge the popup is pushed in, and the arrow stays with the anchor as far as the popup reaches', () => {
  expect(positionsOf(at(30, 400, 40, 40), 'bottom')).toEqual({ popper: { top: 448, left: 16 }, arrow: { top: -10, left: 24 } });
  expect(positionsOf(at(0, 400, 10, 10), 'bottom').arrow.left).toBe(0);
  expect(positionsOf(at(180, 60, 40, 40), 'right').popper).toEqual({ top: 50, left: 184 });
});

test('a popup larger than the screen begins at its top left', () => {
  const popper = { top: 300, left: 100, width: 500, height: 900 };
  expect(boundCoordinates({ popper, client, boundaryGap: 16 }).boundedCoords).toEqual({ top: 50, left: 16 });
});
