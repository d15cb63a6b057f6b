import { BudgetType } from '#constants/BudgetType.ts';
import { CategoryGroup } from '#enums/CategoryGroup.ts';
import { dashboardLoaded, stateAfter } from '#testing/stateAfter.ts';
import { DMMActions } from '../actions.ts';
import { graphsInitialState } from '../graphs/graphsInitialState.ts';
import * as selectors from './selectors.ts';

const { accounts, base, budgets, categories, graphs } = DMMActions;
const budget = {
  cycleId: 'now',
  generalBudget: 900,
  categoryBudgets: [{ categoryId: '10' }, { categoryId: '9', amount: 200 }, { categoryId: 'tea', amount: 200 }],
};
const { sixMonthsGraph } = graphsInitialState.multipleCycleAggregate.multipleCycleAggregate;
const months = {
  ...sixMonthsGraph,
  monthsGraphAggregate: { ...sixMonthsGraph.monthsGraphAggregate, categories: [{ id: '18', average: 30 }] },
};

const state = stateAfter([
  dashboardLoaded({
    categoryDefinitions: {
      categoryDefinitions: ['9', '10', '11', '18', '21'].map((id) => ({ id, name: `Categoria ${id}`, categoryDesign: 'home' })),
      personalizedCategories: [
        { id: 'tea', name: 'Chá', categoryGroup: CategoryGroup.Expenses, iconId: '', iconBase64: '' },
        { id: 'rent', name: 'Rendas', categoryGroup: CategoryGroup.Income, iconId: '', iconBase64: '' },
      ],
    },
    cyclesAggregates: {
      categoriesWithExpenses: [],
      cyclesAggregate: [
        {
          cycleId: 'now',
          cycleMonth: 3,
          categories: [
            { id: '9', spentAmount: 50 },
            { id: '11', spentAmount: 7 },
          ],
        },
      ],
    },
  }),
  budgets.getBudgetSuccess({ currentBudget: budget, budgets: [budget] }),
  graphs.getMultipleCyclesAggregateSuccess({ sixMonthsGraph, twelveMonthsGraph: months, cyclesAggregates: [] }),
]);

it('reads the budgets of the selected cycle', () => {
  expect(selectors.selectGeneralBudgetForSelectedCycleId(state)).toBe(900);
  expect(selectors.selectTotalAmountOfCategoriesBudgets(state)).toBe(400);
  expect(selectors.selectCategoriesSpentAmountBySelectedCycle(state, { categoriesIds: ['9', '11', '18'] })).toBe(57);
  expect(selectors.selectBudgetedCategoriesTotalSpentAmountForCycleId(state, { cycleId: 'now' })).toBe(50);
});

it('proposes what all accounts spend on average, also while the dashboard is limited to some', () => {
  const ofAll = { ...sixMonthsGraph, monthsGraphAggregate: { ...sixMonthsGraph.monthsGraphAggregate, average: 2760 } };
  const limited = stateAfter([accounts.changeAccountsFilteredSelected(['a'])], state);
  expect(selectors.selectAverageSpending(limited)).toBe(0); // not known yet
  const known = stateAfter([budgets.getFiguresOfAllAccountsSuccess({ cyclesAggregate: [], twelveMonths: ofAll })], limited);
  expect(selectors.selectAverageSpending(known)).toBe(2760);
});

it('tells a cycle without a budget from no budgets at all', () => {
  const before = stateAfter([base.updateSelectedCycleId({ cycleId: 'before' })], state);
  expect(selectors.selectGeneralBudgetForSelectedCycleId(before)).toBeUndefined();
  expect(selectors.selectHasCategoriesBudgetsForSelectedCycleId(before)).toBe(false);
  expect(selectors.selectTotalAmountOfCategoriesBudgets(before)).toBe(0);
  expect(selectors.selectGeneralBudgetForSelectedCycleId(stateAfter([dashboardLoaded()]))).toBeNull();
});

it('sorts the budgets by amount, then by name', () => {
  const sorted = selectors.selectSortedCategoriesWithBudget(state, {
    categoriesBudgetsForCycleId: budget.categoryBudgets,
    categoryNames: ['Restaurantes', 'Supermercado', 'Chá'],
  });
  expect(sorted.map(({ categoryId }) => categoryId)).toEqual(['tea', '9', '10']);
});

it('offers the categories with a budget first, then those with the most expenses', () => {
  const unconfirmed = { id: 'command', name: 'Gatos', categoryGroup: CategoryGroup.Expenses, iconId: '', iconBase64: '' };
  const creating = stateAfter([categories.createPendingCustomCategory(unconfirmed)], state);
  const candidates = selectors.selectSortedAllCategoriesWithOrWithoutBudget(creating, {
    categoriesBudgetsForCycleId: [{ categoryId: 'tea', amount: 10 }],
    categoriesIdsToExclude: ['21'],
  });
  expect(candidates.map(({ id }) => id)).toEqual(['tea', '18', '10', '11', '9']);
  expect(candidates[1]).toEqual({ id: '18', name: 'Categoria 18', average: 30 });
});

it('shows the coach mark until the budgets have been used', () => {
  const reply = budgets.getBudgetSuccess({});
  expect(selectors.getIsToShowCoachMark(state)).toBe(true);
  expect(selectors.getIsToShowCoachMark(stateAfter([budgets.setHasUsedBudgetFlagSuccess(), reply], state))).toBe(false);
});

it('orders the cards of the current budget before the server does', () => {
  const budgetsOrder = [{ budgetType: BudgetType.GLOBAL, categoryId: '' }];
  const ordered = stateAfter([budgets.setBudgetsWidgetOrderRequest({ budgetsOrder })], state);
  expect(ordered.appState.dmm.budgets.currentBudget?.budgetWidgetOrder).toEqual(budgetsOrder);
  expect(selectors.selectBudgetWidgetOrderForCycleId(ordered)).toEqual(budgetsOrder);
});

it('takes the cards of categories whose budgets are taken away', () => {
  const ofCategory = (categoryId: string) => ({ budgetType: BudgetType.CATEGORY, categoryId });
  const whole = { budgetType: BudgetType.GLOBAL, categoryId: '' };
  const ordered = { ...budget, budgetWidgetOrder: [ofCategory('9'), whole, ofCategory('tea')] };
  const changed = stateAfter([
    budgets.getBudgetSuccess({ currentBudget: ordered, budgets: [ordered] }),
    budgets.expectBudget({ cycleId: 'now', categoryBudgets: [{ categoryId: 'tea', amount: 5 }] }),
    base.updateSelectedCycleId({ cycleId: 'now' }),
  ]);
  expect(selectors.selectBudgetWidgetOrderForCycleId(changed)).toEqual([whole, ofCategory('tea')]);
});
