import { CategoryGroup } from '#enums/CategoryGroup.ts';

/** In the order in which they are shown. */
export const categoryGroups = [CategoryGroup.Income, CategoryGroup.Expenses, CategoryGroup.InvestmentsAndSavings] as const;

/** The keys of the groups' titles. */
export const CategoriesGroupsTitles = {
  [CategoryGroup.Income]: 'DMM.dashboard.filteredAccounts.income',
  [CategoryGroup.Expenses]: 'DMM.dashboard.filteredAccounts.expenses',
  [CategoryGroup.InvestmentsAndSavings]: 'DMM.dashboard.filteredAccounts.investmentsAndSavings',
} as const satisfies Record<CategoryGroup, string>;
