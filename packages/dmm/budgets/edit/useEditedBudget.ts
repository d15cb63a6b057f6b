import { isEqual, round } from 'es-toolkit';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { getCurrentCategoryBudgets, getGeneralBudget } from '#state/budgets/selectors.ts';
import type { CategoryBudget } from '#state/budgets/types.ts';
import { useCategoriesBudgetState } from '../figures/useCategoriesBudgetState.ts';

const toAmounts = (budgets: CategoryBudget[]) => Object.fromEntries(budgets.map(({ categoryId, amount }) => [categoryId, amount]));

/** The current cycle's budgets with the customer's changes: this is shown, and this is sent. */
export const useEditedBudget = () => {
  const storedAmount = useSelector(getGeneralBudget) || undefined;
  const storedCategories = useSelector(getCurrentCategoryBudgets);
  const { categoriesWithBudgets, updateBudgetCategory, categoriesBudgetTotal } = useCategoriesBudgetState();
  const [localBudget, setLocalBudget] = useState<number>();
  const generalBudget = localBudget ?? storedAmount;
  const isChanged = generalBudget !== storedAmount || !isEqual(toAmounts(categoriesWithBudgets), toAmounts(storedCategories));
  return {
    /** Absent while only categories have budgets. */
    generalBudget,
    setLocalBudget,
    categoriesWithBudgets,
    updateBudgetCategory,
    allocated: round(categoriesBudgetTotal, 2),
    canSave: isChanged && (generalBudget !== undefined || categoriesWithBudgets.length > 0),
  };
};
