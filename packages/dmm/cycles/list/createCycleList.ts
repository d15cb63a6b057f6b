import { orderBy } from 'es-toolkit';
import type { ContextCycle, ContextCycleInfo, NextCycle } from '#state/cycles/types.ts';
import { type CycleListRow, FlashCycleItemType } from './CycleListRow.ts';
import { getCycleYear } from './getCycleYear.ts';

export interface CycleListOptions {
  /** Offers the cycle that comes next, too, and gives the list its titles. */
  showFutureCycles: boolean;
  showYears: boolean;
  excludeCycles: readonly string[];
}

type Source = CycleListOptions & Pick<ContextCycleInfo, 'contextCycles' | 'nextCycle'> & { currentCycleId: string };

const DECEMBER = 12;

const isKnown = (cycle: NextCycle): cycle is ContextCycle => cycle.cycleId !== undefined;

const toYearRow = (cycle: ContextCycle): CycleListRow => ({ type: FlashCycleItemType.YEAR, data: String(getCycleYear(cycle)) });

/** The rows of a list of cycles, the newest first. */
export const createCycleList = (source: Source, titles: { future: string; other: string }): CycleListRow[] => {
  const { contextCycles, nextCycle, currentCycleId, showFutureCycles, showYears, excludeCycles } = source;
  const { CYCLE_TITLE, CYCLE, CYCLE_CURRENT } = FlashCycleItemType;
  const isOffered = ({ cycleId }: ContextCycle) => !excludeCycles.includes(cycleId);
  const cycles = orderBy(Object.values(contextCycles.data).filter(isOffered), [({ startDate }) => Date.parse(startDate)], ['desc']);

  const rows: CycleListRow[] = [];
  if (showFutureCycles && isKnown(nextCycle) && isOffered(nextCycle)) {
    rows.push({ type: CYCLE_TITLE, data: titles.future });
    if (showYears) rows.push(toYearRow(nextCycle));
    rows.push({ type: CYCLE, data: nextCycle });
  }
  if (showFutureCycles && cycles.length > 0) rows.push({ type: CYCLE_TITLE, data: titles.other });
  for (const cycle of cycles) {
    if (showYears && cycle.cycleMonth === DECEMBER) rows.push(toYearRow(cycle));
    rows.push({ type: cycle.cycleId === currentCycleId ? CYCLE_CURRENT : CYCLE, data: cycle });
  }
  return rows;
};
