import { areArraysEqualIgnoringOrder, areFiltersEqual } from '#filters/areFiltersEqual.ts';
import type { SearchTransactionsEntry } from './types.ts';

type Question = Pick<SearchTransactionsEntry, 'cycleIds' | 'filters'>;

export const isSameSearch = (one: Question, other: Question): boolean =>
  areArraysEqualIgnoringOrder(one.cycleIds, other.cycleIds) && areFiltersEqual(one.filters, other.filters);

/** Whether a list's current search asks for the same as its first one. */
export const isFirstSearch = (search: SearchTransactionsEntry): boolean => isSameSearch(search, search.initial);
