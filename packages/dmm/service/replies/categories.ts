import { id, known, knownBy, listOf, record } from '@vantor/core/answers';
import * as v from 'valibot';
import { BudgetType } from '#constants/BudgetType.ts';
import { CategoryDesign } from '#enums/CategoryDesign.ts';
import { CategoryGroup } from '#enums/CategoryGroup.ts';
import { CategoryType } from '#enums/CategoryType.ts';

const iconPaths = { fullPathIcon: v.optional(v.string()), relativePathIcon: v.optional(v.string()) };

const definition = record({
  /** In digits, unlike that of a custom category. */
  id,
  name: v.string(),
  categoryDesign: v.fallback(v.enum(CategoryDesign), CategoryDesign.Nocategory),
  isCanBeUsedForReCategorization: v.optional(v.boolean()),
  ...iconPaths,
});
/** A category of the bank's. */
export type CategoryDefinition = v.InferOutput<typeof definition>;

const customCategory = record({
  id,
  name: v.string(),
  categoryGroup: v.enum(CategoryGroup),
  iconId: id,
  iconBase64: v.string(),
  ...iconPaths,
});
export type ReceivedCategory = v.InferOutput<typeof customCategory>;

const limits = { hasUsedPersonalizedCategories: v.optional(v.boolean()), maxPersonalizedCategories: v.optional(v.number()) };
const definitions = v.optional(listOf(definition));
const customCategories = v.optional(listOf(customCategory));

export const categoryDefinitions = record({ categoryDefinitions: definitions, personalizedCategories: customCategories, ...limits });
export type CategoryDefinitionsReply = v.InferOutput<typeof categoryDefinitions>;
export const canonicalCategoriesReply = record({ categoryDefinitions: definitions });
export type GetCanonicalCategoriesResponse = v.InferOutput<typeof canonicalCategoriesReply>;
export const personalizedCategoriesReply = record({ personalizedCategory: customCategories, ...limits });
export type GetPersonalizedCategoriesResponse = v.InferOutput<typeof personalizedCategoriesReply>;

const icon = record({ iconId: id, iconBase64: v.string(), groupId: v.optional(id) });
export type PersonalizedCategoryIcon = v.InferOutput<typeof icon>;
export const iconsReply = record({ icons: v.optional(listOf(icon)) });

export const categoryByNameReply = record({
  data: v.optional(record({ personalizedCategory: v.optional(record({ id: v.optional(id) })) })),
});

const tag = record({ id, name: v.string() });
export type DmmTag = v.InferOutput<typeof tag>;
export const tagsReply = record({ hasUsedTags: v.boolean(), tags: listOf(tag) });

const categoryBudget = record({
  categoryId: id,
  amount: v.optional(v.number()),
  isActive: v.optional(v.boolean()),
  categoryType: known(CategoryType),
});
export type CategoryBudget = v.InferOutput<typeof categoryBudget>;

/** Of a card in the dashboard's widget; without a category id for the budget of the whole cycle. */
const orderEntry = record({ budgetType: v.enum(BudgetType), categoryId: v.optional(id, '') });
export type BudgetWidgetOrderEntry = v.InferOutput<typeof orderEntry>;

const budget = record({
  cycleId: id,
  /** Of the whole cycle; absent or 0 for none. */
  generalBudget: v.optional(v.number()),
  categoryBudgets: v.optional(listOf(categoryBudget)),
  budgetWidgetOrder: v.optional(listOf(orderEntry, knownBy('budgetType', BudgetType))),
  /** Read from the current budget only. */
  budgetEndDate: v.optional(v.string()),
});
/** The budget of one cycle. */
export type DmmBudget = v.InferOutput<typeof budget>;

export const budgetReply = record({
  payload: record({
    hasError: v.optional(v.boolean()),
    hasBudget: v.optional(v.boolean()),
    currentBudget: v.optional(budget),
    budgets: v.optional(listOf(budget)),
    isToShowBudgetOnBoarding: v.optional(v.boolean()),
    budgetExceededNotificationPercentage: v.optional(v.number()),
  }),
});
export type BudgetReply = v.InferOutput<typeof budgetReply>['payload'];
