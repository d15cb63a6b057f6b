import { useSyncedState } from '@component-factory/base';
import { useSelector } from 'react-redux';
import { selectGeneralBudgetForSelectedCycleId, selectTotalAmountOfCategoriesBudgets } from '#state/budgets/selectors.ts';

/** The selected cycle's budget: that of the whole cycle, else what its categories' budgets come to. A screen may try another amount. */
export const useTotalBudgetAmount = () => {
  const generalBudget = useSelector(selectGeneralBudgetForSelectedCycleId);
  const categoriesTotal = useSelector(selectTotalAmountOfCategoriesBudgets);
  const [totalBudgetAmount, updateTotalBudgetAmount] = useSyncedState(generalBudget || categoriesTotal);
  return { totalBudgetAmount, updateTotalBudgetAmount, isGeneralBudgetCreated: Boolean(generalBudget) };
};
