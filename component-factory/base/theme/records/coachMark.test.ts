/*
 * Checks the arrow layout for one horizontal and one vertical placement, and for none at all.
 */
import { coachMarkArrow } from './coachMark.ts';

/**
 * The second size sets the arrow's depth: the 8 expected below is half of what xxxSmall measures.
 */
const getThemeByArrow = coachMarkArrow('xSmall', 'xxxSmall');

test.each([
  [
    'left',
    270,
    'row',
    { flexDirection: 'column', ph: 0, pv: 'xSmall', justifyContent: 'center', alignItems: 'flex-start', h: 'auto', w: 8 },
  ],
  [
    'bottomEnd',
    180,
    'column-reverse',
    { flexDirection: 'row', ph: 'xSmall', pv: 0, justifyContent: 'flex-end', alignItems: 'flex-end', h: 8, w: 'auto' },
  ],
] as const)('an arrow at %s', (placement, angle, mainFlexDirection, sx) => {
  expect(getThemeByArrow(placement)).toEqual({
    arrowRotationContainer: { styles: { transform: `rotate(${angle}deg)` } },
    mainFlexDirection,
    arrowContainer: { sx },
  });
});

// The result must be an empty object and not undefined, so callers can destructure it.
test('no placement, no arrow', () => expect(getThemeByArrow()).toEqual({}));
