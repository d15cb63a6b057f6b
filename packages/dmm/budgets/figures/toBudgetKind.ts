/** What a budget limits, as the analytics name its pages: everything, some categories, or both. */
export type BudgetKind = 'GeneralBudget' | 'BudgetByCategory' | 'Budget';

export const toBudgetKind = (hasGeneralBudget: boolean, hasCategoryBudgets: boolean): BudgetKind => {
  if (hasGeneralBudget === hasCategoryBudgets) return 'Budget';
  return hasGeneralBudget ? 'GeneralBudget' : 'BudgetByCategory';
};
