import { type CalendarDateString, DesignSystemDate, getUniqueMonth, parseDateString, toCalendarDay } from '@component-factory/base/dates';

/** The day that a date means, as "DD-MM-YYYY". */
export const formatDateToDayMonthYear = (date: Date): CalendarDateString =>
  toCalendarDay(date).toISOString().slice(0, 10).split('-').reverse().join('-') as CalendarDateString;

/** An invalid date counts as none. */
export const validDate = (date?: Date): Date | undefined => (date && !Number.isNaN(date.getTime()) ? date : undefined);

export const dayOrToday = (date?: Date): CalendarDateString => formatDateToDayMonthYear(validDate(date) ?? new Date());

/** Midnight, in UTC, of a day. */
export const parseToDate = (day: CalendarDateString): Date => {
  const { d, m, y } = parseDateString(day);
  return new Date(`${y}-${m}-${d}`);
};

export const firstOfMonth = (day: CalendarDateString): CalendarDateString => `01-${getUniqueMonth(day)}`;

/** The first day of each month from that of one day to that of another. */
export const getCyclesBetweenDates = (from: CalendarDateString, to: CalendarDateString): CalendarDateString[] => {
  const first = DesignSystemDate(firstOfMonth(from));
  const count = DesignSystemDate(firstOfMonth(to)).diff(first, 'month') + 1;
  return Array.from({ length: Math.max(0, count) }, (_, index) => first.add(index, 'month').f());
};
