import { sumBy } from 'es-toolkit';
import { useCallback, useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { getCurrentCategoryBudgets } from '#state/budgets/selectors.ts';
import { updateCategoryBudgets } from './updateCategoryBudgets.ts';

/** The budgets of the current cycle's categories, with the changes that the customer makes on a screen. */
export const useCategoriesBudgetState = () => {
  const stored = useSelector(getCurrentCategoryBudgets);
  const [changes, setChanges] = useState<ReadonlyMap<string, number>>(() => new Map());
  const updateBudgetCategory = useCallback(
    (categoryId: string, amount: number) => setChanges((previous) => new Map(previous).set(categoryId, amount)),
    [],
  );
  const categoriesWithBudgets = useMemo(
    () => [...changes].reduce((budgets, [categoryId, amount]) => updateCategoryBudgets(budgets, categoryId, amount), stored),
    [changes, stored],
  );
  const categoriesBudgetTotal = useMemo(() => sumBy(categoriesWithBudgets, ({ amount = 0 }) => amount), [categoriesWithBudgets]);
  return { categoriesWithBudgets, updateBudgetCategory, categoriesBudgetTotal };
};
