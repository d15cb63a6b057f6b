/** @jest-environment ./jest/lisbon.js */
import { calculateSuggestions } from './calculateSuggestions.ts';
import { isValidTargetDate } from './isValidTargetDate.ts';

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 11, 18, 30) }));
afterEach(() => jest.useRealTimers());

test.each([
  [0, 1000, undefined, 1000, '2027-03-11', 12],
  [0, 1200, undefined, 1200, '2027-03-11', 12],
  [0, 1201, null, 1201, '2028-03-11', 24],
  [0, 60, undefined, 60, '2026-03-11', 0],
  [0, 61, undefined, 61, '2027-03-11', 12],
  [100.1, 105.1, '2026-09-01T00:00:00', 5, '2026-09-01', 0],
  [100.1, 105.1, '2026-09-01T00:00:00+01:00', 5, '2026-09-01', 0],
])('with %d of %d by %s, %d are missing until %s', (balance, target, date, diffAmount, goalDate, period) => {
  expect(calculateSuggestions(balance, target, date)).toEqual({ diffAmount, goalDate: new Date(goalDate), period });
});

test.each([
  [100, 104.99],
  [100, 50],
  [-10, 0],
  [0, undefined],
])('with %d of %s there is nothing to suggest', (balance, target) => {
  expect(calculateSuggestions(balance, target, '2026-09-01')).toBeUndefined();
});

test.each([
  ['2026-03-24T00:00:00Z', false],
  ['2026-03-25T00:00:00Z', true],
  [undefined, false],
])('%s is late enough: %s', (date, isValid) => {
  expect(isValidTargetDate(date ? new Date(date) : undefined)).toBe(isValid);
});
