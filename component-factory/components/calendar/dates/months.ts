import { toCalendarDay } from '@component-factory/base/dates';
import type { CalendarMonth } from '../types.ts';

export type MonthOfYear = Pick<CalendarMonth, 'year' | 'month'>;

export const monthOf = (date: Date): MonthOfYear => {
  const day = toCalendarDay(date);
  return { year: day.getUTCFullYear(), month: day.getUTCMonth() };
};

/** Grows by one from month to month. */
export const countMonths = ({ year, month }: MonthOfYear): number => 12 * year + month;

export const sameMonthYear = (one?: Date, other?: Date): boolean =>
  one !== undefined && other !== undefined && countMonths(monthOf(one)) === countMonths(monthOf(other));

/** A day of a month; days beyond its end run into the next. */
export const dayOfMonth = ({ year, month }: MonthOfYear, day = 1): Date => new Date(Date.UTC(year, month, day));

export const getFirstDateOfMonth = (date: Date): Date => dayOfMonth(monthOf(date));
export const getLastDateOfMonth = (date: Date): Date => {
  const { year, month } = monthOf(date);
  return dayOfMonth({ year, month: month + 1 }, 0);
};

/** Where the later month is too short, the day runs over into the next. */
export const addMonths = (date: Date, count = 1): Date => {
  const { year, month } = monthOf(date);
  return dayOfMonth({ year, month: month + count }, toCalendarDay(date).getUTCDate());
};
export const subMonths = (date: Date, count = 1): Date => addMonths(date, -count);

/** The place of a date's month; of the last one for other dates of its year, else of the first. */
export const getIndexByDate = (months: readonly MonthOfYear[], date?: Date): number => {
  if (!date) return 0;
  const { year, month } = monthOf(date);
  const index = months.findIndex((page) => page.year === year && page.month === month);
  if (index >= 0) return index;
  return months.at(-1)?.year === year ? months.length - 1 : 0;
};
