import { getUTCDate, isDateBeforeToday, isDateBetween, isSameDate } from './calendarDays.ts';

test.each([
  ['2024-07-01T00:00:00.0000000Z', new Date(2024, 6, 1, 0, 30), true],
  ['2024-07-01T00:00:00.0000000Z', 'Mon Jul 01 2024', true],
  ['2024-07-01T00:00:00', new Date(2024, 6, 1, 23, 30), true],
  ['2024-07-01', '2024-07-02', false],
  ['', '', false],
])('%s and %s are the same day: %s', (one, other, isSame) => {
  expect(isSameDate(one, other)).toBe(isSame);
});

test.each([
  ['2024-07-01', true],
  [new Date(2024, 6, 7, 23, 30), true],
  ['2024-06-30', false],
  ['2024-07-08', false],
  ['', false],
])('%s is a day of the week from 1 to 7 July 2024: %s', (date, isBetween) => {
  expect(isDateBetween(date, '2024-07-01T00:00:00.0000000Z', '2024-07-07T00:00:00.0000000Z')).toBe(isBetween);
});

test('today is not before today, at any hour', () => {
  const today = new Date();
  const at = (day: number, hour: number) => new Date(today.getFullYear(), today.getMonth(), day, hour, 30);
  expect([at(today.getDate(), 0), at(today.getDate(), 23), at(today.getDate() - 1, 23)].map(isDateBeforeToday)).toEqual([
    false,
    false,
    true,
  ]);
  expect(getUTCDate(new Date(2024, 0, 5, 23, 30)).toISOString()).toBe('2024-01-05T00:00:00.000Z');
});
