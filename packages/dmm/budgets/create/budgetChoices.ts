import { DMMPaths } from '#navigation/DMMPaths.ts';

/** The ways to create a budget. */
export const budgetChoices = [
  { name: 'general', route: DMMPaths.DMM_CREATE_GENERAL_BUDGET, event: 'createGeneralBudget' },
  { name: 'byCategory', route: DMMPaths.DMM_CREATE_BUDGET_BY_CATEGORY, event: 'createCategoryBudget' },
] as const;
export type BudgetChoice = (typeof budgetChoices)[number];
