import { sumBy } from 'es-toolkit';
import { useSelector } from 'react-redux';
import { NON_EXPENSES_CATEGORIES } from '#constants/categoryIds.ts';
import { selectCategoriesBudgetsForSelectedCycleId, selectCategoriesSpentAmountBySelectedCycle } from '#state/budgets/selectors.ts';
import { selectAllSortedCategoriesIds } from '#state/categories/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { NONE } from '#state/none.ts';
import { useTotalBudgetAmount } from '../../figures/useTotalBudgetAmount.ts';
import { OverviewCardCategory } from '../cards/OverviewCardCategory.tsx';

const EXPENSES = { excludedCategoriesIds: NON_EXPENSES_CATEGORIES, canonicalCategoriesFirst: false, excludeEntryCategories: true };

/** What the overall budget leaves for the categories without one of their own. */
export const UncategorizedCategoriesSection = () => {
  const { totalBudgetAmount } = useTotalBudgetAmount();
  const budgets = useSelector(selectCategoriesBudgetsForSelectedCycleId) ?? NONE;
  const expenses = useSelector((state: DmmRootState) => selectAllSortedCategoriesIds(state, EXPENSES));
  const categoryIds = expenses.filter((id) => !budgets.some(({ categoryId }) => categoryId === id));
  const spent = useSelector((state: DmmRootState) => selectCategoriesSpentAmountBySelectedCycle(state, { categoriesIds: categoryIds }));
  return (
    <OverviewCardCategory budget={totalBudgetAmount - sumBy(budgets, ({ amount = 0 }) => amount)} spent={spent} categoryIds={categoryIds} />
  );
};
