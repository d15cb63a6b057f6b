const DAY = 86_400_000;
const MIDNIGHT_ELSEWHERE = /^(\d{4}-\d\d-\d\d)T00:00(?::00(?:\.0+)?)?[+-]\d\d:?\d\d$/;

/**
 * Midnight, in UTC, of the day that a service has written as such: as an instant at 00:00, in UTC or in a time zone that it names. It is the
 * same day everywhere.
 */
export const readWrittenDay = (date: string | Date): Date | undefined => {
  const instant = new Date(date);
  if (instant.getTime() % DAY === 0) return instant;
  const written = typeof date === 'string' && MIDNIGHT_ELSEWHERE.exec(date)?.[1];
  return written ? new Date(written) : undefined;
};

/** Midnight, in UTC, of the day that a date means, by the phone's clock if it has a time; an invalid date for none. */
export const toCalendarDay = (date: string | Date): Date => {
  const day = readWrittenDay(date);
  if (day) return day;
  const instant = new Date(date);
  return new Date(Date.UTC(instant.getFullYear(), instant.getMonth(), instant.getDate()));
};

/** How many days the second date lies after the first, whatever the time on either. */
export const daysBetween = (first: string | Date, second: string | Date): number =>
  (toCalendarDay(second).getTime() - toCalendarDay(first).getTime()) / DAY;

/** So many days later, as midnight in UTC. */
export const addDays = (date: string | Date, count: number): Date => {
  const day = toCalendarDay(date);
  day.setUTCDate(day.getUTCDate() + count);
  return day;
};
