import { getUTCDate } from '@vantor/core/utilities';

const DAY = 86_400_000;

/** With today and the last day; 0 once that has passed. */
export const countDaysLeft = (lastDay: string): number =>
  Math.max(0, (getUTCDate(lastDay).getTime() - getUTCDate(new Date()).getTime()) / DAY + 1);
