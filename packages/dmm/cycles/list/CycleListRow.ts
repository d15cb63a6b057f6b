import type { ContextCycle } from '#state/cycles/types.ts';

export const FlashCycleItemType = { CYCLE_TITLE: 'title', YEAR: 'year', CYCLE: 'cycle', CYCLE_CURRENT: 'current-cycle' } as const;
export type FlashCycleItemType = (typeof FlashCycleItemType)[keyof typeof FlashCycleItemType];

const { CYCLE, CYCLE_CURRENT } = FlashCycleItemType;

interface CycleRow {
  type: typeof CYCLE | typeof CYCLE_CURRENT;
  data: ContextCycle;
}

/** Heads the cycles below it. */
interface TextRow {
  type: Exclude<FlashCycleItemType, CycleRow['type']>;
  data: string;
}

export type CycleListRow = CycleRow | TextRow;

export const isCurrentCycle = ({ type }: CycleListRow): boolean => type === CYCLE_CURRENT;
export const isCycle = (row: CycleListRow): row is CycleRow => row.type === CYCLE || isCurrentCycle(row);
