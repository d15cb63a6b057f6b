import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { getSelectedCycleId } from '#state/base/selectors.ts';
import { selectBudgetedCategoriesTotalSpentAmountForCycleId, selectCategoriesBudgetsForSelectedCycleId } from '#state/budgets/selectors.ts';
import { getSpentAmount } from '#state/categories/getSpentAmount.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { NONE } from '#state/none.ts';
import { selectBudgetAggregate, selectOwedAmount } from '../figures/selectors.ts';
import { useTotalBudgetAmount } from '../figures/useTotalBudgetAmount.ts';
import { selectShownBudgetIds, WHOLE_BUDGET } from './budgetOrder.ts';

export interface BudgetCard {
  /** Empty for the whole budget. */
  categoryId: string;
  budgetAmount: number;
  spentAmount: number;
  /** Absent while it isn't known. */
  upcomingAmount?: number;
}

const useWholeBudget = (cycleId: string): BudgetCard => {
  const { totalBudgetAmount, isGeneralBudgetCreated } = useTotalBudgetAmount();
  const spent = useSelector(selectBudgetAggregate)?.spentAmount ?? 0;
  const upcomingAmount = useSelector(selectOwedAmount);
  const ofCategories = useSelector((state: DmmRootState) => selectBudgetedCategoriesTotalSpentAmountForCycleId(state, { cycleId }));
  const spentAmount = isGeneralBudgetCreated ? spent : ofCategories;
  const upcoming = isGeneralBudgetCreated ? upcomingAmount : 0;
  return useMemo(
    () => ({ categoryId: WHOLE_BUDGET, budgetAmount: totalBudgetAmount, spentAmount, upcomingAmount: upcoming }),
    [totalBudgetAmount, spentAmount, upcoming],
  );
};

/** The selected cycle's budgets as their card shows them. */
export const useBudgetCards = (): BudgetCard[] => {
  const cycleId = useSelector(getSelectedCycleId);
  const budgets = useSelector(selectCategoriesBudgetsForSelectedCycleId) ?? NONE;
  const shownIds = useSelector(selectShownBudgetIds);
  const cycle = useSelector(selectBudgetAggregate);
  const whole = useWholeBudget(cycleId);
  return useMemo(() => {
    const toCard = (categoryId: string): BudgetCard => {
      if (categoryId === WHOLE_BUDGET) return whole;
      const budgetAmount = budgets.find((budget) => budget.categoryId === categoryId)?.amount ?? 0;
      return { categoryId, budgetAmount, spentAmount: getSpentAmount(cycle, categoryId), upcomingAmount: 0 };
    };
    return shownIds.map(toCard);
  }, [budgets, shownIds, cycle, whole]);
};
