import type { TransactionFilters } from './types.ts';

type CompleteFilters = { [Field in keyof Required<TransactionFilters>]: TransactionFilters[Field] };

/** Names every field. A search goes on with the filters that a request doesn't name, so that only a named one can be cleared. */
export const completeFilters = (filters: TransactionFilters): CompleteFilters => ({
  cycleIds: filters.cycleIds,
  accountIds: filters.accountIds,
  categoryIds: filters.categoryIds,
  searchText: filters.searchText,
  amount: filters.amount,
  dates: filters.dates,
  tagIds: filters.tagIds,
  categoryGroup: filters.categoryGroup,
  limit: filters.limit,
});
