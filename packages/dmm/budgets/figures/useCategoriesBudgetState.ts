import { useSyncedState } from '@component-factory/base';
import { sumBy } from 'es-toolkit';
import { useCallback, useMemo } from 'react';
import { useSelector } from 'react-redux';
import { selectCategoriesBudgetsForSelectedCycleId } from '#state/budgets/selectors.ts';
import type { CategoryBudget } from '#state/budgets/types.ts';
import { NONE } from '#state/none.ts';
import { updateCategoryBudgets } from './updateCategoryBudgets.ts';

/** The budgets of the selected cycle's categories, for a screen to change; new ones from the service take the place of its changes. */
export const useCategoriesBudgetState = () => {
  const stored = useSelector(selectCategoriesBudgetsForSelectedCycleId);
  const [categoriesWithBudgets, setBudgets] = useSyncedState<CategoryBudget[]>(stored ?? NONE);
  const updateBudgetCategory = useCallback(
    (categoryId: string, amount: number) => setBudgets((budgets) => updateCategoryBudgets(budgets, categoryId, amount)),
    [setBudgets],
  );
  const categoriesBudgetTotal = useMemo(() => sumBy(categoriesWithBudgets, ({ amount = 0 }) => amount), [categoriesWithBudgets]);
  return { categoriesWithBudgets, updateBudgetCategory, categoriesBudgetTotal };
};
