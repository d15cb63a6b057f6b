import { applyDateLocale, DesignSystemDate, dateIsGreater, sameDate } from './DesignSystemDate.ts';
import { type CalendarDateString, getUniqueMonth, parseDateString } from './dateTexts.ts';
import { monthGrid } from './useMonth.ts';

beforeEach(() => applyDateLocale('pt-BR'));

test.each([
  ['29-02-2024', true],
  ['31-04-2024', false],
  ['2024-02-29', false],
  ['', false],
  [{ d: '1', m: '2', y: '2024' }, true],
  [{ d: '30', m: '02', y: '2024' }, false],
])('%j is a day: %s', (value, isValid) => expect(DesignSystemDate(value).isValid()).toBe(isValid));

test('a month key is equal for all days of a month and reads back as a day of it', () => {
  expect(getUniqueMonth('05-03-2024')).toBe(getUniqueMonth('31-03-2024'));
  expect(DesignSystemDate(getUniqueMonth('31-03-2024')).f()).toBe('01-03-2024');
});

test('names follow the language, and weeks begin on Monday in both', () => {
  const day = () => DesignSystemDate('10-07-2024');
  expect([day().format('MMMM'), day().localAwareWeekdaysShort()[0]]).toEqual(['julho', 'seg']);
  applyDateLocale('en-US');
  expect([day().format('MMMM'), day().localAwareWeekdaysShort()[0]]).toEqual(['July', 'Mon']);
  expect(day().firstDayOfWeek().f()).toBe('08-07-2024');
});

test('dates are compared by day and kept within a range', () => {
  const [early, late] = [DesignSystemDate('01-01-2024'), DesignSystemDate('31-01-2024')];
  expect(sameDate('01-01-2024', new Date(2024, 0, 1, 23))).toBe(true);
  expect([sameDate(early, undefined), dateIsGreater(late, early), dateIsGreater(early, null)]).toEqual([false, true, false]);
  expect(dateIsGreater(new Date(2024, 0, 1, 23), early)).toBe(false);
  expect(DesignSystemDate('15-02-2024').clamp(early, late)).toBe(late);
});

test.each<[CalendarDateString, CalendarDateString, CalendarDateString, number]>([
  ['01-01-2024', '01-01-2024', '04-02-2024', 5],
  ['15-12-2024', '25-11-2024', '05-01-2025', 6],
  ['10-02-2021', '01-02-2021', '28-02-2021', 4],
])('the weeks of %s reach from %s to %s', (day, first, last, weeks) => {
  const grid = monthGrid(DesignSystemDate(day), true) ?? [];
  expect([grid[0]?.[0], grid.at(-1)?.[6]]).toEqual([first, last].map(parseDateString));
  expect(grid.map((week) => week.length)).toEqual(Array.from({ length: weeks }, () => 7));
});

test('without filling, the neighbouring days are empty; an invalid date has no grid', () => {
  expect(monthGrid(DesignSystemDate('01-10-2024'), false)?.[0]?.slice(0, 2)).toEqual([undefined, { d: '01', m: '10', y: '2024' }]);
  expect(monthGrid(DesignSystemDate('31-02-2024'), true)).toBeUndefined();
});
