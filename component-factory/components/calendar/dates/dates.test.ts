/*
 * Checks the date arithmetic beneath the calendars: month pages, periods in whole weeks, steps
 * between months, names and the years to choose from. Grids are written as strings, so an expected
 * week reads as it would on screen.
 */
import { generateDates } from './generateDates.ts';
import { dateOf, getMonth, getPeriod } from './getPeriod.ts';
import { addMonths, getIndexByDate, subMonths } from './months.ts';
import { getMonthName, getMonthYear, weekDays } from './names.ts';
import { yearMonthRange } from './yearMonthRange.ts';

/**
 * The Z makes this midnight UTC, the form in which dayOfMonth builds its days, so results can be
 * compared with toEqual.
 */
const day = (text: string) => new Date(`${text}T00:00Z`);
/** The days of a grid, "-" for an empty place and "(3)" for a disabled day. */
const write = (cells: ReturnType<typeof getPeriod>) =>
  cells
    .map((cell) => {
      // Read in UTC, since getDate could give the day before in zones west of Greenwich.
      const number = cell && dateOf(cell).getUTCDate();
      return cell && 'status' in cell && cell.status === 'disabled' ? `(${number})` : (number ?? '-');
    })
    .join(' ');

test('the pages of a range hold only its days, and the first begins with their week', () => {
  const [march, april, may, ...others] = generateDates(day('2024-03-15'), day('2024-05-10'));
  expect(others).toEqual([]);
  // 15 March 2024 is a Friday, so four places stay empty before it, and the two weeks ahead of
  // that one are cut off.
  expect(write(march?.calendar ?? [])).toBe('- - - - 15 16 17 18 19 20 21 22 23 24 25 26 27 28 29 30 31');
  expect(april?.calendar.filter(Boolean)).toHaveLength(30);
  // Two empty places before Wednesday 1 May and ten days make 12 cells; 23 more reach the least
  // height of 35.
  expect(write(may?.calendar ?? [])).toMatch(/^- - 1 2 .* 10( -){23}$/);
});

// February 2021 fills exactly four weeks from Monday on, yet is padded to 35 cells. 31 December
// 2023 is a Sunday, so its page keeps just one week.
test.each([
  ['a short February still has five weeks', '2021-02-01', '2021-02-28', [35]],
  ['the year turns', '2023-12-31', '2024-01-01', [7, 35]],
  ['no day lies between', '2024-03-15', '2024-03-14', []],
])('%s', (_, start, end, lengths) => {
  expect(generateDates(day(start), day(end)).map(({ calendar }) => calendar.length)).toEqual(lengths);
});

test('a moment counts for its whole day, and stays as it was', () => {
  // Built from local parts, unlike the other dates here: the late evening must still count as 15
  // March.
  const moment = new Date(2024, 2, 15, 22, 30);
  const time = moment.getTime();
  expect(generateDates(moment, moment)[0]?.calendar.find(Boolean)).toEqual({ date: day('2024-03-15'), status: 'default' });
  expect(moment.getTime()).toBe(time);
});

// 1 May 2024 is a Wednesday, so 29 and 30 April lead its week; the cap of 7 cuts the long period
// after 5 May.
test.each<[string, Parameters<typeof getPeriod>, string]>([
  ['whole weeks', [day('2024-04-01'), day('2024-04-07')], '1 2 3 4 5 6 7'],
  ['a day alone', [day('2024-03-31'), day('2024-03-31')], '- - - - - - 31'],
  ['neighbours', [day('2024-05-01'), day('2024-05-02'), true], '(29) (30) 1 2 (3) (4) (5)'],
  ['a cap', [day('2024-05-01'), day('2024-06-30'), true, 7], '(29) (30) 1 2 3 4 5'],
])('a period: %s', (_, period, cells) => expect(write(getPeriod(...period))).toBe(cells));

// A limit in another month, such as 1 August for June, neither shortens the month nor clears its
// flag.
test.each<[string, Date | undefined, Date | undefined, string, [boolean, boolean]]>([
  ['alone', undefined, undefined, '1 30', [true, true]],
  ['with its beginning', day('2024-06-09'), day('2024-08-01'), '9 30', [false, true]],
  ['with its end', day('2024-01-01'), day('2024-06-20'), '1 20', [true, false]],
  ['with both', day('2024-06-09'), day('2024-06-20'), '9 20', [false, false]],
])('a month %s', (_, from, to, ends, [previousEnabled, nextEnabled]) => {
  const month = getMonth(day('2024-06-15'), from, to);
  const days = month.days.filter((cell) => cell !== undefined);
  expect(write([days[0], days.at(-1)])).toBe(ends);
  expect(month).toMatchObject({ previousEnabled, nextEnabled });
});

test('days that a month lacks run over into the next', () => {
  // 31 February 2023 is three days past the 28th, hence 3 March.
  expect(addMonths(day('2023-01-31'))).toEqual(day('2023-03-03'));
  expect(subMonths(day('2024-01-15'), 2)).toEqual(day('2023-11-15'));
});

// The pages are numbered 0 to 3. July 2025 has none but shares the last page's year; 2026 falls
// back to the first.
test.each<[string | undefined, number]>([
  [undefined, 0],
  ['2025-01-20', 2],
  ['2025-07-01', 3],
  ['2026-01-01', 0],
])('among the months from November to February, %s is at %i', (date, index) => {
  const months = generateDates(day('2024-11-05'), day('2025-02-03'));
  expect(getIndexByDate(months, date ? day(date) : undefined)).toBe(index);
  expect(getIndexByDate([], day('2025-01-20'))).toBe(0);
});

test('names are those of the language, from Monday on; only short ones are cut', () => {
  expect(weekDays({ locale: 'pt-BR', charLength: 3 })).toEqual(['seg', 'ter', 'qua', 'qui', 'sex', 'sáb', 'dom']);
  expect(weekDays({ locale: 'en-US', type: 'long', charLength: 1 })[0]).toBe('Monday');
  expect([getMonthName({}), getMonthName({ date: day('2024-09-01'), type: 'short', locale: 'en-GB' })]).toEqual(['', 'Sep']);
  expect(getMonthYear({ currentYear: 2024, currentMonth: 2, locale: 'en-US' })).toBe('March 2024');
});

test('only the months between two dates can be chosen', () => {
  const enabled = (from: string, to: string) =>
    Object.entries(yearMonthRange({ from: day(from), to: day(to) })).map(
      ([year, months]) => `${year}: ${months.flatMap((option) => (option.enabled ? [option.month] : [])).join(' ')}`,
    );
  // Months count from 0 here: 10 and 11 are November and December.
  expect(enabled('2023-11-30', '2025-02-01')).toEqual(['2023: 10 11', '2024: 0 1 2 3 4 5 6 7 8 9 10 11', '2025: 0 1']);
  expect(enabled('2024-06-10', '2024-06-20')).toEqual(['2024: 5']);
  expect(enabled('2025-01-01', '2023-01-01')).toEqual([]);
});
