import { getUTCDate } from '@vantor/core/utilities';
import type { ContextCycle } from '#state/cycles/types.ts';

const JANUARY = 1;

/** Whether the cycle is a January's that begins in December. */
export const startsInYearBefore = ({ cycleMonth, startDate }: Pick<ContextCycle, 'cycleMonth' | 'startDate'>): boolean =>
  cycleMonth === JANUARY && getUTCDate(startDate).getUTCMonth() === 11;
