import { type CalendarDateString, parseDateString } from '@component-factory/base/dates';

const DAY = 86_400_000;

/** Grows by one from day to day, also where the clocks change. */
export const dayNumber = (date: CalendarDateString): number => {
  const { d, m, y } = parseDateString(date);
  return Date.UTC(Number(y), Number(m) - 1, Number(d)) / DAY;
};
