import { CategoryGroup } from '#enums/CategoryGroup.ts';

/** The keys of what a category is called after its group, in the order in which they are offered. */
export const categoryTypes = {
  [CategoryGroup.Expenses]: 'DMM.customCategories.categoryTypeModal.outcome',
  [CategoryGroup.Income]: 'DMM.customCategories.categoryTypeModal.income',
  [CategoryGroup.InvestmentsAndSavings]: 'DMM.customCategories.categoryTypeModal.saving',
} as const satisfies Record<CategoryGroup, string>;
