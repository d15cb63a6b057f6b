import { getUTCDate } from '@vantor/core/utilities';

const dayInMonthOf = (date: Date, day: number) => new Date(Date.UTC(date.getUTCFullYear(), date.getUTCMonth(), day));

/** Where a day of the month lies in a cycle, which may begin in one month and end in the next. */
export const toCycleDay = (day: number, cycleStart: string, cycleEnd: string): Date => {
  const start = getUTCDate(cycleStart);
  const first = dayInMonthOf(start, day);
  // The first month may have no such day: a cycle from 28 February to 30 March.
  const isInFirstMonth = first >= start && first.getUTCMonth() === start.getUTCMonth();
  return isInFirstMonth ? first : dayInMonthOf(getUTCDate(cycleEnd), day);
};
