import dayjs from 'dayjs';

/**
 * The day that a date names, as "2024-03-01"; nothing for no date.
 * A service's text says its day itself, wherever the phone is; any other date falls on a day by the phone's clock.
 */
const toCalendarDay = (date: string | Date): string | undefined => {
  if (typeof date === 'string' && /^\d{4}-\d\d-\d\d/.test(date)) return date.slice(0, 10);
  const day = dayjs(date);
  return day.isValid() ? day.format('YYYY-MM-DD') : undefined;
};

/** Midnight, in UTC, of the day that a date names. */
export const getUTCDate = (date: string | Date): Date => new Date(`${toCalendarDay(date)}T00:00:00Z`);

export const isSameDate = (one: string | Date, other: string | Date): boolean => {
  const day = toCalendarDay(one);
  return day !== undefined && day === toCalendarDay(other);
};

export const isDateBeforeToday = (date: string | Date): boolean => getUTCDate(date) < getUTCDate(new Date());
