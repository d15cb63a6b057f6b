import { CategoryGroup } from '#enums/CategoryGroup.ts';

/** The keys of the groups' titles, in the order in which the groups are shown. */
export const CategoriesGroupsTitles = {
  [CategoryGroup.Income]: 'DMM.dashboard.filteredAccounts.income',
  [CategoryGroup.Expenses]: 'DMM.dashboard.filteredAccounts.expenses',
  [CategoryGroup.InvestmentsAndSavings]: 'DMM.dashboard.filteredAccounts.investmentsAndSavings',
} as const satisfies Record<CategoryGroup, string>;
