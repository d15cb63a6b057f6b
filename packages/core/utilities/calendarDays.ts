import { toCalendarDay } from '@component-factory/base/dates';

/** Midnight, in UTC, of the day that a date means. */
export const getUTCDate = toCalendarDay;

export const isSameDate = (one: string | Date, other: string | Date): boolean =>
  toCalendarDay(one).getTime() === toCalendarDay(other).getTime();

export const isDateBeforeToday = (date: string | Date): boolean => toCalendarDay(date) < toCalendarDay(new Date());

/** The first and the last day count as between. */
export const isDateBetween = (date: string | Date, first: string | Date, last: string | Date): boolean =>
  toCalendarDay(first) <= toCalendarDay(date) && toCalendarDay(date) <= toCalendarDay(last);
