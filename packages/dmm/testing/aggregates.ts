import type { DayAggregate } from '#state/graphs/types.ts';

const DAY = 86_400_000;

/** The day that lies so many days from today, as the service writes it. */
export const dayFromToday = (days: number): string => {
  const now = new Date();
  return new Date(Date.UTC(now.getFullYear(), now.getMonth(), now.getDate()) + days * DAY).toISOString();
};

/** The days of a cycle, the newest first; each costs as many euros as its place from 1 on. */
export const daysOf = (cycleId: string, first: number, last: number, fields: Partial<DayAggregate> = {}): DayAggregate[] =>
  Array.from({ length: last - first + 1 }, (_, index) => ({
    cycleId,
    date: dayFromToday(last - index),
    spentAmount: index + 1,
    incomeAmount: 0,
    ...fields,
  }));
