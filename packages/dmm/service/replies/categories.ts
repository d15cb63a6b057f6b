import type { BudgetReply, BudgetWidgetOrderEntry, CategoryBudget, DmmBudget } from '#state/budgets/types.ts';
import type {
  CategoryDefinition,
  CategoryDefinitionsReply,
  GetCanonicalCategoriesResponse,
  GetPersonalizedCategoriesResponse,
  PersonalizedCategory,
} from '#state/categories/types.ts';
import type { DmmTag } from '#state/tags/types.ts';
import { id, list, optional, payloadOf, record } from '../readers.ts';

const definitions = optional(list(record<CategoryDefinition>({ id })));
const customCategories = optional(list(record<PersonalizedCategory>({ id })));

export const categoryDefinitions = record<CategoryDefinitionsReply>({
  categoryDefinitions: definitions,
  personalizedCategories: customCategories,
});
export const canonicalCategoriesReply = record<GetCanonicalCategoriesResponse>({ categoryDefinitions: definitions });
export const personalizedCategoriesReply = record<GetPersonalizedCategoriesResponse>({ personalizedCategory: customCategories });

export interface PersonalizedCategoryIcon {
  iconId: string;
  iconBase64: string;
  groupId?: string;
}

export const iconsReply = record<{ icons?: PersonalizedCategoryIcon[] }>({
  icons: optional(list(record<PersonalizedCategoryIcon>({}))),
});

interface CategoryByName {
  personalizedCategory?: { id?: string };
}

export const categoryByNameReply = record<{ data?: CategoryByName }>({
  data: optional(record<CategoryByName>({ personalizedCategory: optional(record<{ id?: string }>({ id: optional(id) })) })),
});

export interface TagsReply {
  hasUsedTags: boolean;
  tags: DmmTag[];
}
export const tagsReply = record<TagsReply>({ tags: list(record<DmmTag>({ id })) });

const budget = record<DmmBudget>({
  cycleId: id,
  categoryBudgets: optional(list(record<CategoryBudget>({ categoryId: id }))),
  budgetWidgetOrder: optional(list(record<BudgetWidgetOrderEntry>({ categoryId: id }))),
});
export const budgetReply = payloadOf(record<BudgetReply>({ currentBudget: optional(budget), budgets: optional(list(budget)) }));
