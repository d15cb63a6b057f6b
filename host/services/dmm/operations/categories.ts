import { fields, type Operations, ServiceError } from '../../operation.ts';
import { categoryDefinitions, customOf, personalizedCategories } from '../categories.ts';
import { changeMovements } from '../changeMovements.ts';
import { accept, refusal } from '../commands.ts';
import type { CategoryDefinitionsReply, CategoryGroup } from '../contracts.ts';
import { changeBudgets } from '../Customer.ts';
import { UNCATEGORISED } from '../data/categories.ts';
import { iconGroups } from '../data/customCategories.ts';
import type { Glyph } from '../../glyphs.ts';
import { glyphPicture } from '../pictures.ts';
import { sideEffect } from '../sideEffects.ts';
import { changes, type Data, reads, starts, text, type Visit } from '../visit.ts';

const MOST_CATEGORIES = 10;

const isGroup = (value: string): value is CategoryGroup => ['Expenses', 'Income', 'InvestmentsAndSavings'].includes(value);
const icons: ReadonlySet<string> = new Set(iconGroups.flat());
const isIcon = (value: string): value is Glyph => icons.has(value);

const readFields = (category: Data) => {
  const { name, iconId, categoryGroup } = fields(category, { name: 'text', iconId: 'text', categoryGroup: 'text' });
  if (isIcon(iconId) && isGroup(categoryGroup)) return { name, iconId, categoryGroup };
  throw new ServiceError('INVALID_CATEGORY', 'There is no such icon or group');
};

/** Whether the customer can't call a category so: it needs a name, and one that no other has. */
const isNameRefused = ({ customer }: Visit, name: string, id?: string): boolean => {
  const isSame = (other: string) => other.trim().toLowerCase() === name.trim().toLowerCase();
  return isSame('') || customer.customCategories.some((category) => category.id !== id && isSame(category.name));
};

const readKnownId = ({ customer }: Visit, source: Data) => {
  const id = text(source, 'id');
  if (customOf(customer, id)) return id;
  throw new ServiceError('UNKNOWN_CATEGORY', 'The customer has no such category');
};

export const categoriesReply = ({ customer, language }: Visit): CategoryDefinitionsReply => ({
  categoryDefinitions: categoryDefinitions(language),
  personalizedCategories: personalizedCategories(customer),
  hasUsedPersonalizedCategories: customer.flags.hasUsedCustomCategories,
  maxPersonalizedCategories: MOST_CATEGORIES,
});

export const categoryOperations: Operations = {
  GetCanonicalCategories: reads(({ language }) => ({ categoryDefinitions: categoryDefinitions(language) })),

  GetPersonalizedCategories: reads((visit) => {
    const {
      personalizedCategories: personalizedCategory,
      hasUsedPersonalizedCategories,
      maxPersonalizedCategories,
    } = categoriesReply(visit);
    return { personalizedCategory, hasUsedPersonalizedCategories, maxPersonalizedCategories };
  }),

  GetPersonalizedCategoriesLibrary: reads(() => ({
    icons: iconGroups.flatMap((group, index) =>
      group.map((iconId) => ({ iconId, iconBase64: glyphPicture(iconId), groupId: String(index + 1) })),
    ),
  })),

  GetPersonalizedCategoryByName: reads(({ customer, data }) => {
    const name = text(data, 'name');
    const category = personalizedCategories(customer).find((candidate) => candidate.name === name);
    return category ? { personalizedCategory: category } : {};
  }),

  CreatePersonalizedCategory: starts((visit) => {
    const { customer, data } = visit;
    const category = readFields(fields(data, { category: 'record' }).category);
    if (isNameRefused(visit, category.name) || customer.customCategories.length >= MOST_CATEGORIES) return refusal;
    return accept(visit, () => {
      customer.customCategories.push({ id: `own-${crypto.randomUUID()}`, ...category });
      return { sideEffectOperations: [sideEffect('GetPersonalizedCategoryByName', { name: category.name })] };
    });
  }),

  UpdatePersonalizedCategory: starts((visit) => {
    const { customer, data } = visit;
    const { categoryToBeUpdated } = fields(data, { categoryToBeUpdated: 'record' });
    const updated = { id: readKnownId(visit, categoryToBeUpdated), ...readFields(categoryToBeUpdated) };
    if (isNameRefused(visit, updated.name, updated.id)) return refusal;
    return accept(visit, () => {
      customer.customCategories = customer.customCategories.map((category) => (category.id === updated.id ? updated : category));
      return { sideEffectOperations: [sideEffect('GetPersonalizedCategoryByName', { name: updated.name })] };
    });
  }),

  /** Its transactions have no category then, and it has no budget. */
  DeletePersonalizedCategory: starts((visit) => {
    const { customer } = visit;
    const removedId = readKnownId(visit, visit.data);
    return accept(visit, () => {
      const ids = new Set(customer.movements.filter(({ categoryId }) => categoryId === removedId).map(({ id }) => id));
      customer.customCategories = customer.customCategories.filter(({ id }) => id !== removedId);
      changeBudgets(customer, (budget) => ({
        ...budget,
        categoryBudgets: budget.categoryBudgets?.filter(({ categoryId }) => categoryId !== removedId),
        budgetWidgetOrder: budget.budgetWidgetOrder?.filter(({ categoryId }) => categoryId !== removedId),
      }));
      const { sideEffectOperations } = changeMovements(customer, ids, () => ({ categoryId: UNCATEGORISED }));
      return { sideEffectOperations: [...sideEffectOperations, sideEffect('GetBudget')] };
    });
  }),

  SetHasUsedPersonalizedCategories: changes(({ customer }) => {
    customer.flags.hasUsedCustomCategories = true;
  }),
};
