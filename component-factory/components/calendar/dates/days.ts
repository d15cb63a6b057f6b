import { addDays, type CalendarDateString, daysBetween, toCalendarDay, WEEK_LENGTH } from '@component-factory/base/dates';

export const today = (): Date => new Date();

/** The same for all moments of a day. */
export const dayTime = (date: Date): number => toCalendarDay(date).getTime();

/** All days from one to another, both included. */
export const listDays = (from: Date, to: Date): Date[] =>
  Array.from({ length: daysBetween(from, to) + 1 }, (_, index) => addDays(from, index));

/** Monday is 0. */
export const weekdayColumn = (date: Date): number => (toCalendarDay(date).getUTCDay() + WEEK_LENGTH - 1) % WEEK_LENGTH;

export const toDateString = (date: Date): CalendarDateString =>
  toCalendarDay(date).toISOString().slice(0, 10).split('-').toReversed().join('-') as CalendarDateString;
