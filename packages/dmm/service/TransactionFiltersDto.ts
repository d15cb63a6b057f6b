import type { CategoryGroup } from '#enums/CategoryGroup.ts';
import type { TransactionFilters } from '#state/searches/types.ts';

/** A search's filters as the service takes them. */
export interface TransactionFiltersDto {
  cycleIds?: string[];
  accountIds?: string[];
  description?: string;
  minAmount?: number;
  maxAmount?: number;
  startDate?: string;
  endDate?: string;
  categoryIds?: string[];
  tagIds?: string[];
  categoryGroup?: CategoryGroup;
}

export const convertTransactionFiltersToDto = (cycleIds?: string[], filters: TransactionFilters = {}): TransactionFiltersDto => ({
  cycleIds,
  accountIds: filters.accountIds,
  description: filters.searchText,
  minAmount: filters.amount?.min,
  maxAmount: filters.amount?.max,
  startDate: filters.dates?.startDate || undefined,
  endDate: filters.dates?.endDate || undefined,
  categoryIds: filters.categoryIds,
  tagIds: filters.tagIds,
  categoryGroup: filters.categoryGroup,
});
