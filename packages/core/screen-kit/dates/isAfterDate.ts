import { toCalendarDay } from '@component-factory/base/dates';

/** Whether a date's day comes after today. */
export const isAfterDate = (date: string | Date): boolean => toCalendarDay(date) > toCalendarDay(new Date());
