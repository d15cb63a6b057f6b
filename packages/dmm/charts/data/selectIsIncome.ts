import { DetailsViewMode } from '#enums/DetailsViewMode.ts';
import { selectAllIncomeSortedCategoriesIds, selectAllOutcomeSortedCategoriesIds } from '#state/categories/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';

/** Whether a chart shows what came in: a category says so itself, any other chart stands on a side of the details. */
export const selectIsIncome = (state: DmmRootState, side?: DetailsViewMode, categoryId?: string): boolean => {
  if (categoryId && selectAllIncomeSortedCategoriesIds(state).allIncomeCategoriesSortedIds.includes(categoryId)) return true;
  if (categoryId && selectAllOutcomeSortedCategoriesIds(state).allOutcomeCategoriesSortedIds.includes(categoryId)) return false;
  return side === DetailsViewMode.INCOME;
};
