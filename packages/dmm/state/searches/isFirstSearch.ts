import { areArraysEqualIgnoringOrder, areFiltersEqual } from '#filters/areFiltersEqual.ts';
import type { SearchTransactionsEntry } from './types.ts';

/** Whether a list's current search asks for the same as its first one. */
export const isFirstSearch = ({ cycleIds, filters, initial }: SearchTransactionsEntry): boolean =>
  areArraysEqualIgnoringOrder(cycleIds, initial.cycleIds) && areFiltersEqual(filters, initial.filters);
