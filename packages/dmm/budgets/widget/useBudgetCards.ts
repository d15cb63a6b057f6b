import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { BudgetType } from '#constants/BudgetType.ts';
import { BUDGETS_WIDGETS_MAX_ITEMS } from '#constants/limits.ts';
import { getSelectedCycleId } from '#state/base/selectors.ts';
import {
  selectBudgetedCategoriesTotalSpentAmountForCycleId,
  selectBudgetWidgetOrderForCycleId,
  selectCategoriesBudgetsForSelectedCycleId,
} from '#state/budgets/selectors.ts';
import type { BudgetWidgetOrderEntry, CategoryBudget } from '#state/budgets/types.ts';
import { getSpentAmount } from '#state/categories/getSpentAmount.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { NONE } from '#state/none.ts';
import { selectBudgetAggregate, selectOwedAmount } from '../figures/selectors.ts';
import { useTotalBudgetAmount } from '../figures/useTotalBudgetAmount.ts';

export interface BudgetCard {
  /** Empty for the whole budget. */
  categoryId: string;
  budgetAmount: number;
  spentAmount: number;
  /** Absent while it isn't known. */
  upcomingAmount?: number;
}

const WHOLE: BudgetWidgetOrderEntry = { budgetType: BudgetType.GLOBAL, categoryId: '' };

const usualOrder = (budgets: CategoryBudget[]): BudgetWidgetOrderEntry[] => [
  WHOLE,
  ...budgets.map(({ categoryId }) => ({ budgetType: BudgetType.CATEGORY, categoryId })),
];

const useWholeBudget = (cycleId: string): BudgetCard => {
  const { totalBudgetAmount, isGeneralBudgetCreated } = useTotalBudgetAmount();
  const spent = useSelector(selectBudgetAggregate)?.spentAmount ?? 0;
  const upcomingAmount = useSelector(selectOwedAmount);
  const ofCategories = useSelector((state: DmmRootState) => selectBudgetedCategoriesTotalSpentAmountForCycleId(state, { cycleId }));
  const spentAmount = isGeneralBudgetCreated ? spent : ofCategories;
  const upcoming = isGeneralBudgetCreated ? upcomingAmount : 0;
  return useMemo(
    () => ({ categoryId: '', budgetAmount: totalBudgetAmount, spentAmount, upcomingAmount: upcoming }),
    [totalBudgetAmount, spentAmount, upcoming],
  );
};

/** The selected cycle's budgets in the order that the customer chose; without one, the whole budget comes first. */
export const useBudgetCards = (): BudgetCard[] => {
  const cycleId = useSelector(getSelectedCycleId);
  const budgets = useSelector(selectCategoriesBudgetsForSelectedCycleId) ?? NONE;
  const order = useSelector(selectBudgetWidgetOrderForCycleId);
  const cycle = useSelector(selectBudgetAggregate);
  const whole = useWholeBudget(cycleId);
  return useMemo(() => {
    const toCard = ({ budgetType, categoryId }: BudgetWidgetOrderEntry): BudgetCard => {
      if (budgetType === BudgetType.GLOBAL) return whole;
      const budgetAmount = budgets.find((budget) => budget.categoryId === categoryId)?.amount ?? 0;
      return { categoryId, budgetAmount, spentAmount: getSpentAmount(cycle, categoryId), upcomingAmount: 0 };
    };
    return (order?.length ? order : usualOrder(budgets)).slice(0, BUDGETS_WIDGETS_MAX_ITEMS).map(toCard);
  }, [budgets, order, cycle, whole]);
};
