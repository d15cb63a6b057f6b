import { createSelector } from '@reduxjs/toolkit';
import { sumBy } from 'es-toolkit';
import {
  INCOME_ID,
  INVESTMENT_AND_SAVINGS_ID,
  NON_EXPENSES_CATEGORIES_AND_UNCATEGORIZED,
  UN_CATEGORIZED_ID,
} from '#constants/categoryIds.ts';
import { CategoryGroup } from '#enums/CategoryGroup.ts';
import { createListSelector } from '../createListSelector.ts';
import { getCyclesAggregate } from '../cycles/selectors.ts';
import type { DmmRootState } from '../DmmRootState.ts';
import { perArgument } from '../perArgument.ts';
import { getSpentAmount } from './getSpentAmount.ts';
import { sortCanonicalCategoriesFirst, sortCategoriesAlphabetically, type AnyCategory } from './sortCategories.ts';
import type { CategoriesState, CategoryDefinition, PersonalizedCategory } from './types.ts';

export const selectCategoriesEntireState = ({ appState }: DmmRootState) => appState.dmm.categories;
export const getCategoriesDefinitions = (state: DmmRootState) => selectCategoriesEntireState(state).categoriesDefinitions;
export const getCustomCategories = (state: DmmRootState) => selectCategoriesEntireState(state).customCategories;
export const getMaxPersonalizedCategories = (state: DmmRootState) => selectCategoriesEntireState(state).maxPersonalizedCategories;
export const getHasUsedPersonalizedCategories = (state: DmmRootState) => selectCategoriesEntireState(state).hasUsedPersonalizedCategories;
export const getIsOffPersonalizedCategories = (state: DmmRootState) => selectCategoriesEntireState(state).isOffPersonalizedCategories;
export const getCategoriesWithExpenses = (state: DmmRootState) => selectCategoriesEntireState(state).categoriesWithExpenses;

/** Of the bank's own categories only. */
export const selectCategoryById = (state: DmmRootState, { categoryId }: { categoryId: string }): CategoryDefinition | undefined =>
  getCategoriesDefinitions(state).data[categoryId];

export const selectCustomCategoryById = (state: DmmRootState, categoryId: string): PersonalizedCategory | undefined =>
  getCustomCategories(state).data[categoryId];

type Catalogues = Pick<CategoriesState, 'categoriesDefinitions' | 'customCategories'>;

const nameOf = ({ categoriesDefinitions, customCategories }: Catalogues, id?: string): string | undefined =>
  id ? categoriesDefinitions.data[id]?.name || customCategories.data[id]?.name : undefined;

export const selectCategoryName = (state: DmmRootState, categoryId?: string) => nameOf(selectCategoriesEntireState(state), categoryId);

export const selectCategoryNameByIds = perArgument((categoryIds: readonly string[] = []) =>
  createListSelector([selectCategoriesEntireState], (categories) => categoryIds.map((id) => nameOf(categories, id))),
);

export interface ExcludedCategories {
  excludedCategoriesIds?: readonly string[];
}

const idsOf = (categories: readonly AnyCategory[]) => categories.map(({ id }) => id);

/** By name. */
export const selectSortedCategoriesDefinitions = perArgument(({ excludedCategoriesIds = [] }: ExcludedCategories = {}) =>
  createSelector([getCategoriesDefinitions], ({ data }) => {
    const categoryDefinitionsSorted = Object.values(data)
      .filter(({ id }) => !excludedCategoriesIds.includes(id))
      .toSorted((one, other) => one.name.localeCompare(other.name));
    return { categoryDefinitionsSorted, categoryDefinitionsSortedIds: idsOf(categoryDefinitionsSorted) };
  }),
);
export const selectSortedCategoriesDefinitionsData = (state: DmmRootState, choice?: ExcludedCategories) =>
  selectSortedCategoriesDefinitions(state, choice).categoryDefinitionsSorted;
export const selectSortedCategoriesDefinitionsIds = (state: DmmRootState, choice?: ExcludedCategories) =>
  selectSortedCategoriesDefinitions(state, choice).categoryDefinitionsSortedIds;

const selectCatalogue = (state: DmmRootState) => selectSortedCategoriesDefinitionsData(state);

export interface AllCategoriesChoice extends ExcludedCategories {
  /** Otherwise all are in one order, by name. */
  canonicalCategoriesFirst?: boolean;
  /** Leaves out the customer's own income categories as well. */
  excludeEntryCategories?: boolean;
}

/** The bank's categories and the customer's own, without those for investments and savings. */
export const selectAllSortedCategories = perArgument((choice: AllCategoriesChoice) => {
  const { canonicalCategoriesFirst, excludedCategoriesIds = [], excludeEntryCategories } = choice;
  const excludedGroups: CategoryGroup[] = [CategoryGroup.InvestmentsAndSavings];
  if (excludeEntryCategories) excludedGroups.push(CategoryGroup.Income);

  return createSelector(
    [(state: DmmRootState) => selectSortedCategoriesDefinitionsData(state, { excludedCategoriesIds }), getCustomCategories],
    (definitions, customCategories) => {
      const own = Object.values(customCategories.data).filter(
        ({ id, categoryGroup }) => !excludedCategoriesIds.includes(id) && !excludedGroups.includes(categoryGroup),
      );
      const allCategoriesSorted = [...definitions, ...own].toSorted((one, other) =>
        canonicalCategoriesFirst
          ? sortCanonicalCategoriesFirst(one, other, customCategories)
          : sortCategoriesAlphabetically(one, other, customCategories, definitions),
      );
      return { allCategoriesSorted, allCategoriesSortedIds: idsOf(allCategoriesSorted) };
    },
  );
});
export const selectAllSortedCategoriesData = (state: DmmRootState, choice: AllCategoriesChoice) =>
  selectAllSortedCategories(state, choice).allCategoriesSorted;
export const selectAllSortedCategoriesIds = (state: DmmRootState, choice: AllCategoriesChoice) =>
  selectAllSortedCategories(state, choice).allCategoriesSortedIds;

const ownOfGroup = ({ data }: CategoriesState['customCategories'], group: CategoryGroup) =>
  Object.values(data).filter(({ categoryGroup }) => categoryGroup === group);

type Join = (definitions: CategoryDefinition[], customCategories: CategoriesState['customCategories']) => AnyCategory[];

/** The ids, by name, of the categories that `join` takes from both catalogues. */
const createIdsSelector = (join: Join) =>
  createListSelector([selectCatalogue, getCustomCategories], (definitions, customCategories) =>
    idsOf(
      join(definitions, customCategories).toSorted((one, other) => sortCategoriesAlphabetically(one, other, customCategories, definitions)),
    ),
  );

const selectIncomeIds = createIdsSelector((definitions, customCategories) => [
  ...definitions.filter(({ id }) => INCOME_ID.includes(id)),
  ...ownOfGroup(customCategories, CategoryGroup.Income),
]);
const selectExpensesIds = createIdsSelector((definitions, customCategories) => [
  ...ownOfGroup(customCategories, CategoryGroup.Expenses),
  ...definitions.filter(({ id }) => !NON_EXPENSES_CATEGORIES_AND_UNCATEGORIZED.includes(id)),
]);
const selectInvestmentsAndSavingsIds = createIdsSelector((definitions, customCategories) => [
  ...ownOfGroup(customCategories, CategoryGroup.InvestmentsAndSavings),
  ...definitions.filter(({ id }) => id === INVESTMENT_AND_SAVINGS_ID),
]);
export const selectSortedCustomCategoriesIds = createIdsSelector((_definitions, { data }) => Object.values(data));

export const selectAllIncomeSortedCategoriesIds = createSelector([selectIncomeIds], (allIncomeCategoriesSortedIds) => ({
  allIncomeCategoriesSortedIds,
}));
export const selectAllOutcomeSortedCategoriesIds = createSelector([selectExpensesIds], (allOutcomeCategoriesSortedIds) => ({
  allOutcomeCategoriesSortedIds,
}));
export const selectAllInvestmentsAndSavingsSortedCategoriesIds = createSelector(
  [selectInvestmentsAndSavingsIds],
  (allInvestmentsAndSavingsCategoriesSortedIds) => ({ allInvestmentsAndSavingsCategoriesSortedIds }),
);

/** In the order of the service. */
export const selectCategoriesForReCategorization = createListSelector([getCategoriesDefinitions], ({ ids, data }) =>
  ids.filter((id) => id !== UN_CATEGORIZED_ID && data[id]?.isCanBeUsedForReCategorization),
);

export interface SpentAmountChoice extends ExcludedCategories {
  cycleId: string;
  canonicalCategoriesToExcludeIds?: readonly string[];
  customCategoriesToExcludeIds?: readonly string[];
  /** Counts the customer's own categories of expenses only. */
  excludeCustomEntryCategories?: boolean;
}

/** What a cycle's totals count for all categories but those left out. */
export const selectTotalSpentAmountByCategoriesByCycleId = perArgument((choice: SpentAmountChoice) => {
  const { cycleId, excludedCategoriesIds = [], canonicalCategoriesToExcludeIds = [], customCategoriesToExcludeIds = [] } = choice;
  const canonicalIdsToExclude = new Set([...excludedCategoriesIds, ...canonicalCategoriesToExcludeIds]);

  return createSelector(
    [getCategoriesDefinitions, getCustomCategories, (state: DmmRootState) => getCyclesAggregate(state).data[cycleId]],
    (definitions, customCategories, aggregate) => {
      const own = choice.excludeCustomEntryCategories
        ? ownOfGroup(customCategories, CategoryGroup.Expenses)
        : Object.values(customCategories.data);
      const counted = [
        ...Object.values(definitions.data).filter(({ id }) => !canonicalIdsToExclude.has(id)),
        ...own.filter(({ id }) => !customCategoriesToExcludeIds.includes(id)),
      ];
      return sumBy(counted, ({ id }) => getSpentAmount(aggregate, id));
    },
  );
});
