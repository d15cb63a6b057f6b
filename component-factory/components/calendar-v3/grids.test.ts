/*
 * Checks the grids that months, spans and sources turn into, under the pt-BR locale that is set
 * before the tests run. The cases look at whole weeks, at blanks around the days, and at dates
 * that don't exist.
 */
import { applyDateLocale, type CalendarDateString, getUniqueMonth } from '@component-factory/base/dates';
import { createDays, createMonth, createWeek } from './core/index.ts';
import { createData } from './utils/index.ts';

beforeAll(() => applyDateLocale('pt-BR'));

// The first number is the place of day one in the flattened grid. 1 September 2024 is a Sunday,
// the last column of a week that begins on Monday, so six blanks come before it.
test.each<[string, CalendarDateString, number, number]>([
  ['a month that begins on Monday', '10-04-2024', 0, 30],
  ['one that begins on Sunday', '01-09-2024', 6, 30],
  ['a leap February', '29-02-2024', 3, 29],
])('%s fills whole weeks', (_, date, blanksBefore, days) => {
  const grid = createMonth(date);
  expect(grid.every((week) => week.length === 7)).toBe(true);
  expect(grid.flat().indexOf(`01-${getUniqueMonth(date)}`)).toBe(blanksBefore);
  expect(grid.flat().filter(Boolean)).toHaveLength(days);
});

test('days from one to another stand under their weekdays, also where the clocks change', () => {
  // 10 July 2024 is a Wednesday, so it stands third, and one day still fills a whole week.
  expect(createDays('10-07-2024', '10-07-2024')).toEqual([
    [undefined, undefined, '10-07-2024', undefined, undefined, undefined, undefined],
  ]);
  // In a zone that skips midnight, the last day begins 23 hours after the first.
  const weeks = createDays('25-03-2024', '07-04-2024');
  expect(weeks.map((week) => [week[0], week[6]])).toEqual([
    ['25-03-2024', '31-03-2024'],
    ['01-04-2024', '07-04-2024'],
  ]);
  expect(createWeek('31-03-2024')).toEqual(weeks[0]);
});

test('a source shows a span, or the month of the one day that it has', () => {
  expect(createData(['31-03-2024', '01-04-2024']).flat().filter(Boolean)).toEqual(['31-03-2024', '01-04-2024']);
  // toBe asks for the very same grid, not merely an equal one: the lone day counts from either
  // place in the pair.
  expect(createData([undefined, '15-03-2024'])).toBe(createData(['15-03-2024']));
  // 31 February doesn't exist and falls away, which leaves one day and thus its month.
  expect(createData(['15-03-2024', '31-02-2024'])).toBe(createData(['15-03-2024']));
});

test('a text that is no date is told in the message', () => {
  expect(() => createMonth('31-02-2024')).toThrow('createMonth: Provided date is invalid. | Received: 31-02-2024');
  expect(() => createDays('01-01-2024', '32-01-2024')).toThrow(
    'createDays: Provided dates are invalid. | Received: 01-01-2024; 32-01-2024',
  );
});
