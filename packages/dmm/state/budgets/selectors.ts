import { createSelector } from '@reduxjs/toolkit';
import { sumBy } from 'es-toolkit';
import { CategoryGroup } from '#enums/CategoryGroup.ts';
import { getAccountsFilteredSelected } from '../accounts/selectors.ts';
import { getSelectedCycleId } from '../base/selectors.ts';
import { getSpentAmount } from '../categories/getSpentAmount.ts';
import { getCategoriesDefinitions, getCustomCategories } from '../categories/selectors.ts';
import { getCyclesAggregate } from '../cycles/selectors.ts';
import type { CategoryAggregate } from '../cycles/types.ts';
import type { DmmRootState } from '../DmmRootState.ts';
import { getMonths12Average, getMonths12Categories } from '../graphs/selectors.ts';
import { NONE } from '../none.ts';
import { getUpcomingPayments, selectPaymentsEntireState } from '../payments/selectors.ts';
import type { KnownPayments } from '../payments/types.ts';
import { perArgument } from '../perArgument.ts';
import type { CategoryBudget, DmmBudget } from './types.ts';

export const selectBudgetsEntireState = ({ appState }: DmmRootState) => appState.dmm.budgets;
export const getCurrentBudget = (state: DmmRootState) => selectBudgetsEntireState(state).currentBudget;
/** Of the current cycle, as the two that follow. */
export const getGeneralBudget = (state: DmmRootState) => getCurrentBudget(state)?.generalBudget;
export const getCurrentCategoryBudgets = (state: DmmRootState): CategoryBudget[] => getCurrentBudget(state)?.categoryBudgets ?? NONE;
export const getCurrentEndDate = (state: DmmRootState) => getCurrentBudget(state)?.budgetEndDate;
/** A budget a cycle; absent until they are known. */
export const getAllBudgets = (state: DmmRootState) => selectBudgetsEntireState(state).budgets;
export const getBudgetExceededNotificationPercentage = (state: DmmRootState) =>
  selectBudgetsEntireState(state).budgetExceededNotificationPercentage ?? 0;
export const getIsToShowCoachMark = (state: DmmRootState) => selectBudgetsEntireState(state).isToShowCoachMark;
export const getHasUsedBudgets = (state: DmmRootState) => selectBudgetsEntireState(state).hasUsedBudgets;
export const getRequestState = (state: DmmRootState) => selectBudgetsEntireState(state).requestState;

export const getAreAccountsLimited = (state: DmmRootState) => getAccountsFilteredSelected(state).length > 0;
const getFiguresOfAll = (state: DmmRootState) => selectBudgetsEntireState(state).ofAllAccounts;
/** Of all accounts, also while the dashboard is limited to some. */
export const getBudgetAggregates = (state: DmmRootState) =>
  getAreAccountsLimited(state) ? getFiguresOfAll(state).cyclesAggregate : getCyclesAggregate(state);

/** The payments to come, of all accounts likewise. */
export const selectPaymentsOfAll = (state: DmmRootState): KnownPayments =>
  getAreAccountsLimited(state) ? selectPaymentsEntireState(state).ofAllAccounts : getUpcomingPayments(state);

const getMonthsOfAll = (state: DmmRootState) => getFiguresOfAll(state).twelveMonths?.monthsGraphAggregate;
/** What all accounts spent in a cycle, on average of twelve; 0 until it is known. */
export const selectAverageSpending = (state: DmmRootState): number =>
  getAreAccountsLimited(state) ? (getMonthsOfAll(state)?.average ?? 0) : getMonths12Average(state);
const getAverageCategories = (state: DmmRootState): CategoryAggregate[] =>
  getAreAccountsLimited(state) ? (getMonthsOfAll(state)?.categories ?? NONE) : getMonths12Categories(state);

/** Null while no cycle is named or no budgets are known; nothing for a cycle without a budget. */
const findBudget = (state: DmmRootState, cycleId: string): DmmBudget | null | undefined => {
  const budgets = getAllBudgets(state);
  return cycleId && budgets ? budgets.find((budget) => budget.cycleId === cycleId) : null;
};
const findSelectedBudget = (state: DmmRootState) => findBudget(state, getSelectedCycleId(state));

export const selectCategoriesBudgetsForCycleId = (state: DmmRootState, { cycleId }: { cycleId: string }) =>
  findBudget(state, cycleId)?.categoryBudgets ?? null;

export const selectCategoriesBudgetsForSelectedCycleId = (state: DmmRootState) => findSelectedBudget(state)?.categoryBudgets ?? null;
export const selectHasCategoriesBudgetsForSelectedCycleId = (state: DmmRootState) =>
  Boolean(selectCategoriesBudgetsForSelectedCycleId(state)?.length);
export const selectGeneralBudgetForSelectedCycleId = (state: DmmRootState) => {
  const budget = findSelectedBudget(state);
  return budget === null ? null : budget?.generalBudget;
};
/** Of the selected cycle. */
export const selectBudgetWidgetOrderForCycleId = (state: DmmRootState) => findSelectedBudget(state)?.budgetWidgetOrder ?? null;
/** Of the selected cycle. */
export const selectTotalAmountOfCategoriesBudgets = createSelector([selectCategoriesBudgetsForSelectedCycleId], (budgets) =>
  sumBy(budgets ?? NONE, ({ amount = 0 }) => amount),
);

/** Nothing for a category without a budget, null for no category. */
export const selectCategoriesOfCurrentBudget = (state: DmmRootState, { categoryId }: { categoryId: string }) =>
  categoryId ? getCurrentCategoryBudgets(state).find((budget) => budget.categoryId === categoryId) : null;

const getSelectedAggregate = (state: DmmRootState) => getBudgetAggregates(state).data[getSelectedCycleId(state)];

export const selectCategorySpentAmountBySelectedCycle = (state: DmmRootState, { categoryId }: { categoryId: string }) =>
  getSpentAmount(getSelectedAggregate(state), categoryId);

export const selectCategoriesSpentAmountBySelectedCycle = perArgument(({ categoriesIds }: { categoriesIds: readonly string[] }) =>
  createSelector([getSelectedAggregate], (aggregate) =>
    sumBy(aggregate?.categories ?? NONE, ({ id, spentAmount = 0 }) => (categoriesIds.includes(id) ? spentAmount : 0)),
  ),
);

/** What the categories that have a budget in a cycle spent in it. */
export const selectBudgetedCategoriesTotalSpentAmountForCycleId = perArgument((cycle: { cycleId: string }) =>
  createSelector(
    [(state: DmmRootState) => selectCategoriesBudgetsForCycleId(state, cycle), (state) => getBudgetAggregates(state).data[cycle.cycleId]],
    (budgets, aggregate) => sumBy(budgets ?? NONE, ({ categoryId }) => getSpentAmount(aggregate, categoryId)),
  ),
);

export interface BudgetsWithNames {
  categoriesBudgetsForCycleId?: CategoryBudget[] | null;
  /** A name for each budget, in the same order. */
  categoryNames: readonly (string | undefined)[];
}

/** The largest first, equal ones by name. */
export const selectSortedCategoriesWithBudget = perArgument(({ categoriesBudgetsForCycleId, categoryNames }: BudgetsWithNames) => {
  const sorted = (categoriesBudgetsForCycleId ?? NONE)
    .map((budget: CategoryBudget, index) => ({ budget, amount: budget.amount ?? 0, name: categoryNames[index] ?? '' }))
    .toSorted((one, other) => other.amount - one.amount || one.name.localeCompare(other.name))
    .map(({ budget }) => budget);
  return () => sorted;
});

export interface BudgetCandidatesChoice {
  categoriesBudgetsForCycleId?: CategoryBudget[] | null;
  /** Of the bank's own categories only. */
  categoriesIdsToExclude: readonly string[];
}

/** The categories that can have a budget, each with its average of twelve months: those with the largest budgets first. */
export const selectSortedAllCategoriesWithOrWithoutBudget = perArgument((choice: BudgetCandidatesChoice) => {
  const amounts = new Map((choice.categoriesBudgetsForCycleId ?? []).map(({ categoryId, amount }) => [categoryId, amount]));

  return createSelector(
    [getCategoriesDefinitions, getCustomCategories, getAverageCategories],
    (definitions, customCategories, categories) => {
      const averages = new Map(categories.map(({ id, average }) => [id, average]));
      const candidates = [
        ...Object.values(definitions.data).filter(({ id }) => !choice.categoriesIdsToExclude.includes(id)),
        ...Object.values(customCategories.data).filter(
          ({ categoryGroup, isUnconfirmed }) => categoryGroup === CategoryGroup.Expenses && !isUnconfirmed,
        ),
      ];
      return candidates
        .map(({ id, name }) => ({ id, name, average: averages.get(id) ?? 0 }))
        .toSorted(
          (one, other) =>
            (amounts.get(other.id) ?? 0) - (amounts.get(one.id) ?? 0) || other.average - one.average || one.name.localeCompare(other.name),
        );
    },
  );
});
