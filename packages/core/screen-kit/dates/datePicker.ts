import { toCalendarDay } from '@component-factory/base/dates';
import { isDateBeforeToday, isSameDate } from '#utilities/calendarDays.ts';
import { isWeekend } from '#utilities/workDays.ts';

/** What a date picker leaves out. */
export type DatePickerRules = {
  disableDatesBefore?: boolean;
  disableWeekends?: boolean;
  disableHolidays?: boolean;
  bankHolidaysDates?: readonly (string | Date)[];
};

const isHoliday = (day: Date, { disableHolidays, bankHolidaysDates = [] }: DatePickerRules) =>
  Boolean(disableHolidays) && bankHolidaysDates.some((holiday) => isSameDate(holiday, day));
const isInCurrentMonth = (day: Date) => {
  const today = toCalendarDay(new Date());
  return day.getUTCMonth() === today.getUTCMonth() && day.getUTCFullYear() === today.getUTCFullYear();
};

/** Tells of a day whether it can't be chosen. Of the past days one may stay open: a date that was chosen before. */
export const disableDatesToDatePicker =
  (rules: DatePickerRules = {}, keptDate?: string | Date) =>
  (date: string | Date): boolean => {
    const day = toCalendarDay(date);
    if (rules.disableWeekends && isWeekend(day)) return true;
    if (isDateBeforeToday(day)) {
      if (isInCurrentMonth(day)) return true;
      if (rules.disableDatesBefore && !(keptDate && isSameDate(keptDate, day))) return true;
    }
    return isHoliday(day, rules);
  };

/** The month that a picker opens with: that of the first day after the start date which can be chosen. */
export const getFirstDayOfMonthToDatePicker = (rules: DatePickerRules = {}, start: string | Date = new Date()): Date => {
  const day = new Date(toCalendarDay(start));
  do day.setUTCDate(day.getUTCDate() + 1);
  while ((rules.disableWeekends && isWeekend(day)) || isHoliday(day, rules));
  day.setUTCDate(1);
  return day;
};

/** The last day of the year that is so many years from now. */
export const getLastDateOfGivenYearToDatePicker = (years = 1): Date => new Date(Date.UTC(new Date().getFullYear() + years, 11, 31));

export const getActiveDateToDatePicker = (date?: string | Date): Date | undefined => (date ? toCalendarDay(date) : undefined);
