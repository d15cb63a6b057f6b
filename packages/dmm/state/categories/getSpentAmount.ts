import type { CycleAggregate } from '../cycles/types.ts';

/** What a cycle's totals count for a category; 0 without them. */
export const getSpentAmount = (aggregate: CycleAggregate | undefined, categoryId: string): number =>
  aggregate?.categories?.find(({ id }) => id === categoryId)?.spentAmount ?? 0;
