import { type CalendarDateString, daysBetween, parseDateString } from '@component-factory/base/dates';

const FIRST = new Date(0);

/** Grows by one from day to day. */
export const dayNumber = (date: CalendarDateString): number => {
  const { d, m, y } = parseDateString(date);
  return daysBetween(FIRST, new Date(Date.UTC(Number(y), Number(m) - 1, Number(d))));
};
