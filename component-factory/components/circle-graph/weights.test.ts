import { distributeWeights, incrementSum } from './weights.ts';

test.each([
  [
    [1, 1, 2],
    [70.75, 70.75, 141.5],
  ],
  [
    [1, 99],
    [14, 269],
  ],
  [[5], [283]],
  [[0], [0]],
  [[], []],
])('%j shares a ring out', (weights, lengths) => {
  const shared = distributeWeights(weights, 14, 283);
  expect(shared).toHaveLength(lengths.length);
  shared.forEach((length, index) => expect(length).toBeCloseTo(lengths[index]!));
});

test('the lengths follow one another', () => expect(incrementSum([70.75, 70.75, 141.5], 14)).toEqual([7, 77.75, 148.5, 290]));
