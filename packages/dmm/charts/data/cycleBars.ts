import { isDateBetween } from '@vantor/core/utilities';
import type { ChartPoint } from '../types.ts';

/** A week between two cycles counts for the newer one. */
export const cycleOf = ({ extraData }: ChartPoint): string | undefined => extraData?.impactedCycles?.at(-1)?.cycleId ?? extraData?.cycleId;

const isToday = ({ date, extraData }: ChartPoint) => date !== undefined && isDateBetween(new Date(), date, extraData?.endDate ?? date);

/** The bar to open with at the right edge: today's, or a later one while the cycle is so young that others would be in view. */
export const findInitialIndex = (bars: readonly ChartPoint[], cycleId: string, barsInView: number): number => {
  const today = bars.findIndex(isToday);
  const firstOfCycle = bars.findLastIndex((bar) => cycleOf(bar) === cycleId);
  return Math.max(Math.min(today, firstOfCycle - barsInView + 1), 0);
};
