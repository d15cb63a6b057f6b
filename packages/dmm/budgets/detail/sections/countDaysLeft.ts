import { daysBetween } from '@component-factory/base/dates';

/** With today and the last day; 0 once that has passed. */
export const countDaysLeft = (lastDay: string): number => Math.max(0, daysBetween(new Date(), lastDay) + 1);
