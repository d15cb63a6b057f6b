export const BudgetType = {
  /** The budget of the whole cycle. */
  GLOBAL: 'Global',
  CATEGORY: 'Category',
} as const;
export type BudgetType = (typeof BudgetType)[keyof typeof BudgetType];
