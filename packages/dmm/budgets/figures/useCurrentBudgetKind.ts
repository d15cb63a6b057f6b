import { useSelector } from 'react-redux';
import { getCurrentCategoryBudgets, getGeneralBudget } from '#state/budgets/selectors.ts';
import { toBudgetKind } from './toBudgetKind.ts';

/** Of the current cycle's budget. */
export const useCurrentBudgetKind = () => {
  const hasGeneralBudget = Boolean(useSelector(getGeneralBudget));
  const hasCategoryBudgets = useSelector(getCurrentCategoryBudgets).length > 0;
  return toBudgetKind(hasGeneralBudget, hasCategoryBudgets);
};
