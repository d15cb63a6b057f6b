import { INVESTMENT_AND_SAVINGS_ID, NON_EXPENSES_CATEGORIES } from '#constants/categoryIds.ts';
import { CategoryGroup } from '#enums/CategoryGroup.ts';
import type { PersonalizedCategory } from '#state/categories/types.ts';

const groupOf = (categoryId: string): CategoryGroup => {
  if (!NON_EXPENSES_CATEGORIES.includes(categoryId)) return CategoryGroup.Expenses;
  return categoryId === INVESTMENT_AND_SAVINGS_ID ? CategoryGroup.InvestmentsAndSavings : CategoryGroup.Income;
};

/** Whether a category, the bank's or the customer's own, belongs to the group. */
export const isInGroup = (
  categoryId: string,
  group: CategoryGroup,
  customCategoriesData: Readonly<Record<string, PersonalizedCategory>>,
): boolean => (customCategoriesData[categoryId]?.categoryGroup ?? groupOf(categoryId)) === group;
