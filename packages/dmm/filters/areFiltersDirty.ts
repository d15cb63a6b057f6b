import type { TransactionFilters } from '#state/searches/types.ts';

/** A search for less would find nearly everything. */
const SHORTEST_SEARCH = 2;

/** Whether the filters narrow a search. */
export const areFiltersDirty = ({
  cycleIds,
  accountIds,
  categoryIds,
  tagIds,
  searchText = '',
  amount: { min = 0, max = 0 } = {},
  dates,
  categoryGroup,
}: TransactionFilters = {}): boolean =>
  [cycleIds, accountIds, categoryIds, tagIds].some((ids) => ids?.length) ||
  searchText.length >= SHORTEST_SEARCH ||
  min > 0 ||
  max > 0 ||
  Boolean(dates?.startDate || dates?.endDate || categoryGroup);
