import { useSelector } from 'react-redux';
import { selectCategoryNameByIds } from '#state/categories/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import type { TransactionFilters } from '#state/searches/types.ts';

/** The filters that a page was opened with, without the categories that the customer has deleted since. */
export const useRemainingFilters = (filters?: TransactionFilters): TransactionFilters | undefined => {
  const names = useSelector((state: DmmRootState) => selectCategoryNameByIds(state, filters?.categoryIds));
  if (!filters?.categoryIds || names.every(Boolean)) return filters;
  return { ...filters, categoryIds: filters.categoryIds.filter((_, index) => names[index]) };
};
