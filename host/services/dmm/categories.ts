import type { CategoryDefinition, CategoryGroup, PersonalizedCategory } from './contracts.ts';
import type { Customer } from './Customer.ts';
import { canonicalCategories, OTHER_INCOME, SALARY, SAVINGS } from './data/categories.ts';
import type { CustomCategory } from './data/customCategories.ts';
import { glyphPicture } from './pictures.ts';
import type { Language } from '../words.ts';

const canonicalOf = (categoryId: string) => canonicalCategories[Number(categoryId) - 1];
export const customOf = ({ customCategories }: Customer, categoryId: string): CustomCategory | undefined =>
  customCategories.find(({ id }) => id === categoryId);

export const isCategory = (customer: Customer, categoryId: string): boolean =>
  Boolean(canonicalOf(categoryId) ?? customOf(customer, categoryId));

export const groupOf = (customer: Customer, categoryId: string): CategoryGroup => {
  if (categoryId === SALARY || categoryId === OTHER_INCOME) return 'Income';
  if (categoryId === SAVINGS) return 'InvestmentsAndSavings';
  return customOf(customer, categoryId)?.categoryGroup ?? 'Expenses';
};

export const categoryName = (customer: Customer, categoryId: string, language: Language): string =>
  canonicalOf(categoryId)?.[1][language] ?? customOf(customer, categoryId)?.name ?? '';

export const categoryDefinitions = (language: Language): CategoryDefinition[] =>
  canonicalCategories.map(([design, name], index) => ({
    id: String(index + 1),
    name: name[language],
    categoryDesign: design,
    isCanBeUsedForReCategorization: design !== 'unknown',
    fullPathIcon: glyphPicture(design),
    relativePathIcon: `categories/${design}.svg`,
  }));

export const personalizedCategories = ({ customCategories }: Customer): PersonalizedCategory[] =>
  customCategories.map((category) => ({ ...category, iconBase64: glyphPicture(category.iconId) }));
