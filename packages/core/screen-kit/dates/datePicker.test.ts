/*
 * Checks which days a picker blocks, which month it opens with and what counts as after today. The
 * clock stands on 15 May 2024, so the expected dates follow from that day.
 */
import {
  type DatePickerRules,
  disableDatesToDatePicker,
  getActiveDateToDatePicker,
  getFirstDayOfMonthToDatePicker,
  getLastDateOfGivenYearToDatePicker,
} from './datePicker.ts';
import { isAfterDate } from './isAfterDate.ts';

/** Wednesday. */
beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 4, 15, 10) }));
afterEach(() => jest.useRealTimers());

const isoDay = (date?: Date) => date?.toISOString();

// Each row gives the rules, the kept date, the day asked about and whether it is blocked. 14 May
// lies in the current month and is blocked even when kept, while 10 April is blocked only by
// `disableDatesBefore` and opens again as the kept date.
test.each<[string, DatePickerRules, string | undefined, string, boolean]>([
  ['a past day of this month, whatever the rules', {}, undefined, '2024-05-14', true],
  ['even the kept one', { disableDatesBefore: true }, '2024-05-14', '2024-05-14', true],
  ['today', { disableDatesBefore: true }, undefined, '2024-05-15', false],
  ['an earlier month without a rule for it', {}, undefined, '2024-04-10', false],
  ['an earlier month', { disableDatesBefore: true }, undefined, '2024-04-10', true],
  ['the kept day of an earlier month', { disableDatesBefore: true }, '2024-04-10', '2024-04-10', false],
  ['a Saturday', { disableWeekends: true }, undefined, '2024-05-18', true],
  ['a holiday', { disableHolidays: true, bankHolidaysDates: ['2024-05-30T00:00:00Z'] }, undefined, '2024-05-30', true],
  ['a holiday without the rule', { bankHolidaysDates: ['2024-05-30T00:00:00Z'] }, undefined, '2024-05-30', false],
])('%s', (_, rules, kept, day, isDisabled) => {
  // A date without a time is read as universal time, one with a time but no zone as local time;
  // both must mean the same day.
  const atUniversalMidnight = new Date(day);
  const atLocalMidnight = new Date(`${day}T00:00:00`);
  const before = atLocalMidnight.getTime();
  expect([atUniversalMidnight, atLocalMidnight].map(disableDatesToDatePicker(rules, kept))).toEqual([isDisabled, isDisabled]);
  // The caller's date must not be changed by the check.
  expect(atLocalMidnight.getTime()).toBe(before);
});

test('a picker opens with the month of the first day that can be chosen', () => {
  const friday = '2024-05-31';
  expect(isoDay(getFirstDayOfMonthToDatePicker())).toBe('2024-05-01T00:00:00.000Z');
  // The search starts on the day after: 1 and 2 June are a weekend, so 3 June is the first free
  // day and June opens.
  expect(isoDay(getFirstDayOfMonthToDatePicker({ disableWeekends: true }, friday))).toBe('2024-06-01T00:00:00.000Z');
  const holidays = { disableHolidays: true, bankHolidaysDates: ['2024-12-30', '2024-12-31'] };
  // 30 and 31 December are holidays, so the search crosses into January 2025.
  expect(isoDay(getFirstDayOfMonthToDatePicker(holidays, new Date(2024, 11, 29, 23)))).toBe('2025-01-01T00:00:00.000Z');
  expect(isoDay(getLastDateOfGivenYearToDatePicker(2))).toBe('2026-12-31T00:00:00.000Z');
  expect(isoDay(getActiveDateToDatePicker(new Date(2024, 4, 15, 23)))).toBe('2024-05-15T00:00:00.000Z');
});

test.each([
  ['2024-05-15T00:00:00Z', false],
  ['2024-05-16T00:00:00Z', true],
  ['2023-12-31T00:00:00Z', false],
])('%s comes after today: %s', (date, isAfter) => {
  expect(isAfterDate(date)).toBe(isAfter);
});

test('today is the phone’s, also while universal time is a day behind', () => {
  // 23:30 in universal time on the 15th, with a local day of 16 as in a zone further east. The
  // 16th is then today and not after it.
  jest.setSystemTime(Date.UTC(2024, 4, 15, 23, 30));
  jest.spyOn(Date.prototype, 'getDate').mockReturnValue(16);
  expect(isAfterDate('2024-05-16T00:00:00Z')).toBe(false);
});
