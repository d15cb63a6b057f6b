/** @jest-environment ./jest/lisbon.js */
import { addDays, daysBetween } from './toCalendarDay.ts';

test.each([
  ['a day of 23 hours', new Date(2024, 2, 30, 23, 30), new Date(2024, 3, 1, 0, 30), 2],
  ['a day of 25 hours', new Date(2024, 9, 27, 0, 15), new Date(2024, 9, 27, 23, 45), 0],
  ['a day that a service wrote', new Date(2024, 9, 28, 0, 15), '2024-10-26T00:00:00Z', -2],
  ['a day that a service elsewhere wrote', new Date(2024, 9, 28, 0, 15), '2024-10-26T00:00:00+05:00', -2],
])('days are counted and added where the clocks change: %s', (_, first, second, count) => {
  expect(daysBetween(first, second)).toBe(count);
  expect(daysBetween(second, addDays(first, count))).toBe(0);
});
