import { createSelector } from '@reduxjs/toolkit';
import { BudgetType } from '#constants/BudgetType.ts';
import { BUDGETS_WIDGETS_MAX_ITEMS } from '#constants/limits.ts';
import { selectBudgetWidgetOrderForCycleId, selectCategoriesBudgetsForSelectedCycleId } from '#state/budgets/selectors.ts';
import type { BudgetWidgetOrderEntry } from '#state/budgets/types.ts';
import { NONE } from '#state/none.ts';

/** Stands for the id of a category where the whole budget is meant. */
export const WHOLE_BUDGET = '';

export const toOrderEntry = (categoryId: string): BudgetWidgetOrderEntry => ({
  budgetType: categoryId === WHOLE_BUDGET ? BudgetType.GLOBAL : BudgetType.CATEGORY,
  categoryId,
});

/** The selected cycle's budgets by the ids of their categories, the whole first. */
export const selectBudgetIds = createSelector([selectCategoriesBudgetsForSelectedCycleId], (budgets) => [
  WHOLE_BUDGET,
  ...(budgets ?? NONE).map(({ categoryId }) => categoryId),
]);

/** Those that the budgets' card shows, in the order that the customer chose; without one, in the usual order. */
export const selectShownBudgetIds = createSelector([selectBudgetWidgetOrderForCycleId, selectBudgetIds], (order, ids) =>
  (order?.length ? order.map(({ budgetType, categoryId }) => (budgetType === BudgetType.GLOBAL ? WHOLE_BUDGET : categoryId)) : ids).slice(
    0,
    BUDGETS_WIDGETS_MAX_ITEMS,
  ),
);
