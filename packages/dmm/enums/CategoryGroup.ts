export const CategoryGroup = {
  Expenses: 'Expenses',
  Income: 'Income',
  InvestmentsAndSavings: 'InvestmentsAndSavings',
} as const;
export type CategoryGroup = (typeof CategoryGroup)[keyof typeof CategoryGroup];
