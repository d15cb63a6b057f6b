import { date, id, known, knownBy, listOf, rawId, record } from '@vantor/core/answers';
import { given } from '@vantor/core/utilities';
import * as v from 'valibot';
import { BudgetType } from '#constants/BudgetType.ts';
import { CategoryDesign } from '#enums/CategoryDesign.ts';
import { CategoryGroup } from '#enums/CategoryGroup.ts';
import { CategoryType } from '#enums/CategoryType.ts';
import { flag, number, otherId, text } from './fields.ts';

const iconPaths = { fullPathIcon: text, relativePathIcon: text };

const definition = record({
  /** In digits, unlike that of a custom category. */
  id,
  name: v.string(),
  categoryDesign: v.fallback(v.enum(CategoryDesign), CategoryDesign.Nocategory),
  isCanBeUsedForReCategorization: flag,
  ...iconPaths,
});
/** A category of the bank's. */
export type CategoryDefinition = v.InferOutput<typeof definition>;

const customCategory = record({
  id,
  name: v.string(),
  categoryGroup: v.enum(CategoryGroup),
  iconId: rawId,
  iconBase64: v.string(),
  ...iconPaths,
});
export type ReceivedCategory = v.InferOutput<typeof customCategory>;

const limits = { hasUsedPersonalizedCategories: flag, maxPersonalizedCategories: number };
const definitions = v.optional(listOf(definition));
const customCategories = v.optional(listOf(customCategory));

export const categoryDefinitions = record({ categoryDefinitions: definitions, personalizedCategories: customCategories, ...limits });
export type CategoryDefinitionsReply = v.InferOutput<typeof categoryDefinitions>;
export const canonicalCategoriesReply = record({ categoryDefinitions: definitions });
export type GetCanonicalCategoriesResponse = v.InferOutput<typeof canonicalCategoriesReply>;
export const personalizedCategoriesReply = record({ personalizedCategory: customCategories, ...limits });
export type GetPersonalizedCategoriesResponse = v.InferOutput<typeof personalizedCategoriesReply>;

const icon = record({ iconId: rawId, iconBase64: v.string(), groupId: otherId });
export type PersonalizedCategoryIcon = v.InferOutput<typeof icon>;
export const iconsReply = record({ icons: v.optional(listOf(icon)) });

export const categoryByNameReply = record({
  data: v.optional(record({ personalizedCategory: v.optional(record({ id: v.optional(id) })) })),
});

const tag = record({ id, name: v.string() });
export type DmmTag = v.InferOutput<typeof tag>;
export const tagsReply = record({ hasUsedTags: given(v.boolean(), false), tags: listOf(tag) });

// A budget is changed as a whole: one that can't be read whole isn't shown as if it were.
const categoryBudget = record({
  categoryId: id,
  amount: v.optional(v.number()),
  isActive: flag,
  categoryType: known(CategoryType),
});
export type CategoryBudget = v.InferOutput<typeof categoryBudget>;

/** Of a card in the dashboard's widget; without a category id for the budget of the whole cycle. */
const orderEntry = record({ budgetType: v.enum(BudgetType), categoryId: v.optional(id, '') });
export type BudgetWidgetOrderEntry = v.InferOutput<typeof orderEntry>;

const budget = record({
  cycleId: id,
  /** Of the whole cycle. The service may write "none" as 0. */
  generalBudget: v.optional(
    v.pipe(
      v.number(),
      v.transform((amount) => amount || undefined),
    ),
  ),
  categoryBudgets: v.optional(v.array(categoryBudget)),
  budgetWidgetOrder: given(listOf(orderEntry, knownBy('budgetType', BudgetType))),
  /** Read from the current budget only. */
  budgetEndDate: given(date),
});
/** The budget of one cycle. */
export type DmmBudget = v.InferOutput<typeof budget>;

export const budgetReply = record({
  payload: record({
    hasError: v.optional(v.boolean()),
    hasBudget: flag,
    currentBudget: v.optional(budget),
    budgets: v.optional(v.array(budget)),
    isToShowBudgetOnBoarding: flag,
    budgetExceededNotificationPercentage: number,
  }),
});
export type BudgetReply = v.InferOutput<typeof budgetReply>['payload'];
