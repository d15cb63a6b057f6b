/*
 * Lists twelve months for each year between two dates and marks those in the range. Months are
 * compared by countMonths, so the day has no effect: from 30 November, all of November can be
 * chosen.
 */
import { range } from 'es-toolkit';
import { countMonths, dayOfMonth, type MonthOfYear, monthOf } from './months.ts';
import { getMonthName } from './names.ts';

export type MonthOption = MonthOfYear & { monthName: string; enabled: boolean };
/** The twelve months of each year. */
export type YearMonthRange = Readonly<Record<number, readonly MonthOption[]>>;

/** The years from one date to another; months outside can't be chosen. */
export const yearMonthRange = ({ from, to, locale }: { from: Date; to: Date; locale?: string }): YearMonthRange => {
  const [first, last] = [monthOf(from), monthOf(to)];
  // Month names don't depend on the year, so one set serves all years.
  const names = range(12).map((month) => getMonthName({ date: dayOfMonth({ year: first.year, month }), type: 'short', locale }));
  const monthsOfYear = (year: number) =>
    names.map((monthName, month) => {
      const count = countMonths({ year, month });
      return { year, month, monthName, enabled: countMonths(first) <= count && count <= countMonths(last) };
    });
  // range leaves out its end, hence the + 1. If the last year comes before the first, start and
  // end are equal and no years result.
  const years = range(first.year, Math.max(first.year, last.year + 1));
  return Object.fromEntries(years.map((year) => [year, monthsOfYear(year)]));
};
