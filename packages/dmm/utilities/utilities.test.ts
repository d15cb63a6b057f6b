/*
 * Checks three small helpers at their edges: rounding to cents, cutting to a length, and finding a
 * cycle's positions.
 */
import { getClosedCycleIndexes } from './getClosedCycleIndexes.ts';
import { getPerformanceAmountState } from './getPerformanceAmountState.ts';
import { getTruncatedDescription } from './getTruncatedDescription.ts';

// -0.004 becomes -0.4 cents and rounds to zero, while -0.01 is a whole cent below.
it.each([
  [12.5, 'above'],
  [0.004, 'same'],
  [-0.004, 'same'],
  [-0.01, 'below'],
])('says of a difference of %d that it is %s', (difference, state) => {
  expect(getPerformanceAmountState(difference)).toBe(state);
});

it('cuts a description to the length, the ellipsis included', () => {
  expect(getTruncatedDescription('Supermercado', 12)).toBe('Supermercado');
  // The first 7 characters end in a space, which is trimmed, so the result has 7 characters, not
  // 8.
  expect(getTruncatedDescription('Compra Supermercado', 8)).toBe('Compra…');
});

it('finds the points of a cycle', () => {
  const points = ['a', 'b', 'a'].map((cycleId, x) => ({ x, cycleId }));
  expect(getClosedCycleIndexes(points, 'a')).toEqual([0, 2]);
});
