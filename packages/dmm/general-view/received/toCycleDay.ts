import { getUTCDate } from '@vantor/core/utilities';

/** Where a day of the month lies in a cycle, which may begin in one month and end in the next. */
export const toCycleDay = (day: number, cycleStart: string, cycleEnd: string): Date => {
  const start = getUTCDate(cycleStart);
  const month = day < start.getUTCDate() ? getUTCDate(cycleEnd) : start;
  return new Date(Date.UTC(month.getUTCFullYear(), month.getUTCMonth(), day));
};
