import type { Day } from '../days.ts';

export const DAY = 86_400_000;

/** A day as the service writes it. */
export const dayText = (day: Day): string => new Date(day * DAY).toISOString();

/** A minute of a day, by the clock on the wall; never one to come. */
export const timeOf = (day: Day, minute: number): number => Math.min(new Date(1970, 0, 1 + day, 0, minute).getTime(), Date.now());
