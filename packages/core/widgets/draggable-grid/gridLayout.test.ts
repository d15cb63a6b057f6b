/*
 * Checks the pure layout functions with plain numbers: first where items of given heights land,
 * then which order a held item brings about.
 */
import { getOrder, getPositions, type GridMode, keysOf, type Order } from './gridLayout.ts';

const WIDTH = 100;
/**
 * Names the items a, b, c and so on in their order, in two columns that start at x 0 and 100.
 */
const grid = (heights: readonly number[], mode?: GridMode) => ({
  elements: Object.fromEntries(heights.map((height, slot) => [`${'abcdef'[slot]}`, height])),
  positions: Object.fromEntries(heights.map((_, slot) => [`${'abcdef'[slot]}`, slot])),
  numColumns: 2,
  itemWidth: WIDTH,
  mode,
});

// With heights 100, 50 and 80, c goes under b at 50 by default, but back to the first column at
// 100 side by side. Equal columns are filled from the left.
test.each<[GridMode, readonly number[], string, number]>([
  ['default', [100, 50, 80], 'a 0,0 b 100,0 c 100,50', 130],
  ['sideBySide', [100, 50, 80], 'a 0,0 b 100,0 c 0,100', 180],
  ['default', [50, 50, 80], 'a 0,0 b 100,0 c 0,50', 130],
  ['default', [], '', 0],
])('%s: %j', (mode, heights, places, height) => {
  const { positions, contentHeight } = getPositions(grid(heights, mode));
  expect(
    Object.entries(positions)
      .map(([key, { x, y }]) => `${key} ${x},${y}`)
      .join(' '),
  ).toBe(places);
  expect(contentHeight).toBe(height);
});

const EVEN = [100, 100, 100, 100];
const UNEVEN = [50, 200, 200, 50, 50, 50];
// Distance counts to the home after the exchange: a held at 190 would stand at 200 below the high
// c, 10 away, though c itself began at 50.
test.each<[string, readonly number[], string, number, number, string]>([
  ['less than half-way it stays', EVEN, 'a', 49, 49, 'abcd'],
  ['more than half-way it changes places', EVEN, 'a', 51, 0, 'bacd'],
  ['across, the others stay', EVEN, 'a', 99, 99, 'dbca'],
  ['far outside it takes the nearest place', EVEN, 'd', -200, -900, 'dbca'],
  ['a low one stays at home below high ones', UNEVEN, 'e', 2, 251, 'abcdef'],
  ['a low one takes the place of a high one', UNEVEN, 'a', 0, 190, 'cbadef'],
])('%s', (_, heights, id, x, y, keys) => {
  const measures = grid(heights, 'sideBySide');
  const order: Order = getOrder({ ...measures, id, x, y });
  expect(keysOf(order).join('')).toBe(keys);
  // The very same object comes back, because another order has to be strictly nearer to replace
  // it.
  expect(getOrder({ ...measures, positions: order, id, x, y })).toBe(order); // held still, nothing moves on
});

test('in a list the others make way', () => {
  const list = { ...grid(EVEN, 'list'), numColumns: 1 };
  const drop = (id: string, y: number) => keysOf(getOrder({ ...list, id, x: 0, y })).join('');
  // Held at 90, d is nearest to the second place at 100, so b and c move down by one; b at 140 is
  // nearer to its own 100 than to 200.
  expect([drop('a', 300), drop('d', 90), drop('b', 140)]).toEqual(['bcda', 'adbc', 'abcd']);
});
