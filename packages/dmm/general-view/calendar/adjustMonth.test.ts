import { adjustMonth } from './adjustMonth.ts';

test.each([
  [1, 1],
  [11, 11],
  [12, 12],
  [13, 1],
  [24, 12],
])('counted on to %d, it is month %d', (count, month) => {
  expect(adjustMonth(count)).toBe(month);
});
