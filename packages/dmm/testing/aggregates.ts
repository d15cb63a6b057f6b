import { addDays } from '@component-factory/base/dates';
import type { DayAggregate } from '#state/graphs/types.ts';

/** The day that lies so many days from today, as the service writes it. */
export const dayFromToday = (days: number): string => addDays(new Date(), days).toISOString();

/** The days of a cycle, the newest first; each costs as many euros as its place from 1 on. */
export const daysOf = (cycleId: string, first: number, last: number, fields: Partial<DayAggregate> = {}): DayAggregate[] =>
  Array.from({ length: last - first + 1 }, (_, index) => ({
    cycleId,
    date: dayFromToday(last - index),
    spentAmount: index + 1,
    incomeAmount: 0,
    ...fields,
  }));
