import { nearestSize, nearestWeight } from './nearest.ts';

test.each([
  ['small', 'of its own'],
  ['cosmic', 'of the largest'],
  ['pico', 'of the smallest'],
  ['medium', 'of its own'],
] as const)('%s takes the measures %s', (key, expected) => {
  const table = { nano: 'of the smallest', small: 'of its own', medium: 'of its own', big: 'of the largest' };
  expect(nearestSize(table, key)).toBe(expected);
});

test('a table without entries gives nothing', () => {
  expect(nearestWeight({}, 'base')).toBeUndefined();
  expect(nearestWeight(undefined, 'base')).toBeUndefined();
});
