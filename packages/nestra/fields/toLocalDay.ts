import { type DesignDate, DesignSystemDate, toCalendarDay } from '@component-factory/base/dates';

/** The day that a date means, by the phone's clock: what calendars and texts show. */
export const toLocalDay = (date: string | Date): DesignDate => {
  const day = toCalendarDay(date);
  return DesignSystemDate(new Date(day.getUTCFullYear(), day.getUTCMonth(), day.getUTCDate()));
};
