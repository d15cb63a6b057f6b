/*
 * Checks the geometry of the pie chart without rendering it: how weights become arcs, which input
 * is refused, how wide the hole is and which path a sector gets.
 */
import { holeRatio, layoutArcs } from './arcs.ts';
import { sectorPath } from './sectorPath.ts';

const color = '#D1005D';

test('slices follow one another clockwise from the top, as wide as their weights', () => {
  // The weights add up to 4, so 1 ends at a quarter turn and 3 fills the rest. The 0 keeps an
  // empty arc, so indexes still match the slices.
  const slices = [1, 0, 3].map((value) => ({ value, color }));
  expect(layoutArcs(slices)).toEqual([
    { start: 0, end: Math.PI / 2 },
    { start: Math.PI / 2, end: Math.PI / 2 },
    { start: Math.PI / 2, end: 2 * Math.PI },
  ]);
});

test.each([
  ['a weight below 0', [{ value: -1, color, spentAmount: 4711 }], 'all numbers should be positive. The invalid slice: {"value":-1,'],
  ['a missing colour', [{ value: 1, color: '', spentAmount: 4711 }], "'color' is mandatory in the series. The invalid slice: {"],
  ['weights of nothing', [{ value: 0, color }], 'sum of series is zero'],
])('%s is an error that tells no amount', (_, slices, message) => {
  expect(() => layoutArcs(slices)).toThrow(message);
  // The message may quote the weight and the colour, but not the caller's other fields.
  expect(() => layoutArcs(slices)).not.toThrow('4711');
});

test('a hole leaves a part of the chart', () => {
  expect([undefined, {}, 0.3, { radius: 0.3 }].map(holeRatio)).toEqual([0, 0, 0.3, 0.3]);
  // Both bounds are excluded; a chart without a hole leaves `cover` out instead of passing 0.
  for (const cover of [0, 1, 1.5]) expect(() => holeRatio(cover)).toThrow(`But it's ${cover}`);
});

/**
 * Rounds every number in the path, as sine and cosine leave remainders such as 6.1e-16 where 0 is
 * meant.
 */
const draw = (...sector: Parameters<typeof sectorPath>) =>
  sectorPath(...sector).replace(/-?\d+\.?\d*(e-\d+)?/g, (number) => `${Math.round(Number(number))}`);

// The outer rim runs clockwise and the inner one back, which is what leaves the hole of a whole
// ring unfilled.
test.each<[string, Parameters<typeof sectorPath>, string]>([
  ['a quarter of a ring', [0, Math.PI / 2, 10, 5], 'M0 -10A10 10 0 0 1 7 -7A10 10 0 0 1 10 0L5 0A5 5 0 0 0 4 -4A5 5 0 0 0 0 -5Z'],
  ['a slice of a disc', [0, Math.PI, 10, 0], 'M0 -10A10 10 0 0 1 10 0A10 10 0 0 1 0 10L0 0Z'],
  [
    'a whole ring, without a seam',
    [0, 2 * Math.PI, 10, 5],
    'M0 -10A10 10 0 0 1 0 10A10 10 0 0 1 0 -10ZM0 -5A5 5 0 0 0 0 5A5 5 0 0 0 0 -5Z',
  ],
])('%s', (_, sector, path) => {
  expect(draw(...sector).replaceAll('-0 ', '0 ')).toBe(path);
});
