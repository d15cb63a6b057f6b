import type { CategoryBudget } from '#state/budgets/types.ts';

/** Sets a category's budget; an amount of 0 takes it away. */
export const updateCategoryBudgets = (budgets: CategoryBudget[], categoryId: string, amount: number): CategoryBudget[] => {
  if (amount === 0) return budgets.filter((budget) => budget.categoryId !== categoryId);
  const isKnown = budgets.some((budget) => budget.categoryId === categoryId);
  const updated = budgets.map((budget) => ({
    categoryId: budget.categoryId,
    amount: budget.categoryId === categoryId ? amount : budget.amount,
    isActive: budget.isActive,
  }));
  return isKnown ? updated : [...updated, { categoryId, amount }];
};
