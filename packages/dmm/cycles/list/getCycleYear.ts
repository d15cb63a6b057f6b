import { getUTCDate } from '@vantor/core/utilities';
import type { ContextCycle } from '#state/cycles/types.ts';
import { startsInYearBefore } from './startsInYearBefore.ts';

/** The year of the month that a cycle stands for. */
export const getCycleYear = (cycle: Pick<ContextCycle, 'cycleMonth' | 'startDate'>): number =>
  getUTCDate(cycle.startDate).getUTCFullYear() + (startsInYearBefore(cycle) ? 1 : 0);
