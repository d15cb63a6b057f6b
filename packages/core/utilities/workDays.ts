import { toCalendarDay } from '@component-factory/base/dates';
import { isSameDate } from './calendarDays.ts';

const SUNDAY = 0;
const SATURDAY = 6;

/** Of a calendar day. */
export const isWeekend = (day: Date): boolean => [SATURDAY, SUNDAY].includes(day.getUTCDay());

/** The first day from a date on, itself included, on which the bank works. */
export const getNextWorkDayDate = (date: string | Date, bankHolidays: readonly (string | Date)[] = []): Date => {
  const day = new Date(toCalendarDay(date));
  while (isWeekend(day) || bankHolidays.some((holiday) => isSameDate(holiday, day))) day.setUTCDate(day.getUTCDate() + 1);
  return day;
};
