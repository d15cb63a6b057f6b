/*
 * Tests the activity area against states built by running real actions through a helper. One table
 * checks which widgets the hook lets through in current and closed cycles. The other tests render
 * components over a store that records actions but never changes its state, so they assert on what
 * was dispatched, where navigation went and what is on screen.
 */
import { configureStore, type UnknownAction } from '@reduxjs/toolkit';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { ModalContextProvider } from '@vantor/core/screen-kit';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { WidgetType } from '#enums/WidgetType.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMService } from '#service/DMMService.ts';
import { DMMActions } from '#state/actions.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { inFlow } from '#testing/inFlow.tsx';
import { dashboardLoaded, stateAfter } from '#testing/stateAfter.ts';
import { BanWidget } from './BanWidget.tsx';
import { useShownWidgets } from './useShownWidgets.ts';
import { Widgets } from './Widgets.tsx';

// Translation returns the key itself, so the tests look for keys on the screen.
jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key }) }));
afterEach(() => jest.restoreAllMocks());

const { BanWidget: Ban, SchedulePayments, SpendingTop, Budgets } = WidgetType;
const { accounts, base, budgets, global, payments, subscriptions, transactions, widgets } = DMMActions;

/**
 * Two cycles, of which the tests treat the first as the current one and the other as closed.
 */
const cyclesAggregates = {
  categoriesWithExpenses: [],
  cyclesAggregate: ['now', 'before'].map((cycleId) => ({ cycleId, cycleMonth: 3 })),
};
const withWidgets = (userWidgets: WidgetType[], availableWidgets: WidgetType[] = []) =>
  dashboardLoaded({ cyclesAggregates, widgets: { userWidgets, availableWidgets } });
const inClosedCycle = base.updateSelectedCycleId({ cycleId: 'before' });
/**
 * The budget belongs to the closed cycle. A general budget of 0 with no categories stands for an
 * empty one.
 */
const budgetOf = (generalBudget: number, categoryIds: string[] = []) =>
  budgets.getBudgetSuccess({
    budgets: [{ cycleId: 'before', generalBudget, categoryBudgets: categoryIds.map((categoryId) => ({ categoryId, amount: 5 })) }],
  });

// Each row starts from the same three widgets and differs only in the actions that follow, so the
// expected list shows the effect of cycle and budget alone.
test.each([
  ['all in the current cycle', [], [SchedulePayments, Budgets, SpendingTop]],
  ['no coming payments nor missing budgets in a closed one', [inClosedCycle], [SpendingTop]],
  ['a closed cycle’s whole budget', [inClosedCycle, budgetOf(100)], [Budgets, SpendingTop]],
  ['a closed cycle’s budget for a category', [inClosedCycle, budgetOf(0, ['9'])], [Budgets, SpendingTop]],
  ['no empty budget of a closed cycle', [inClosedCycle, budgetOf(0)], [SpendingTop]],
])('the customer’s widgets: %s', async (_, actions, shown) => {
  const state = stateAfter([withWidgets([SchedulePayments, Budgets, SpendingTop]), ...actions]);
  const { result } = await renderHook(() => useShownWidgets(), { wrapper: inFlow({ state }) });
  expect(result.current.widgets).toEqual(shown);
});

/**
 * Renders an element over a fixed state and returns what was dispatched and the navigation mock.
 * Pass canOpen to play a flow in which pages can't be opened.
 */
const draw = async (element: ReactElement, state: DmmRootState, canOpen = () => true) => {
  const actions: UnknownAction[] = [];
  const navigate = jest.fn();
  const store = configureStore({
    // Returning the same state for every action keeps the screen as it was set up; a test that
    // needs another state has to build it beforehand.
    reducer: (_state, action) => {
      actions.push(action);
      return state;
    },
  });
  await render(
    <Provider store={store}>
      <ModalContextProvider>{element}</ModalContextProvider>
    </Provider>,
    { wrapper: inFlow({ state, navigation: { navigate, canOpen } }) },
  );
  // Forgets the store's own first action and those from mounting. The array is emptied in place
  // because the reducer keeps pushing to this very one.
  actions.length = 0;
  return { actions, navigate };
};

const TEXTS = 'DMM.dashboard.generalView.activity';
const area = <Widgets isVisible isWalkthrough />;

test('widgets that didn’t come are asked for again, with what they show and for the same accounts', async () => {
  // Both lists are empty and nothing is loading, which is what brings up the error and its retry.
  const { actions } = await draw(area, stateAfter([withWidgets([]), accounts.changeAccountsFilteredSelected(['a'])]));
  expect(screen.queryByText(`${TEXTS}.edit`)).toBeNull();
  await fireEvent.press(screen.getByRole('button', { name: 'DMM.tags.toasts.retryButton' }));
  const filter = { filterAccountIds: ['a'] };
  // The comparison covers the order too, so moving a dispatch in the retry breaks this test.
  expect(actions).toEqual([
    subscriptions.fetchSubscriptionsRequest(filter),
    payments.fetchUpcomingPaymentsRequest(filter),
    base.fetchPerformanceRequest({ cycleId: 'now', ...filter }),
    transactions.getUncategorizedTransactionsByCycleRequest({ cycleIds: ['now'], ...filter }),
    global.getDmmRequest({ showLoading: true, ...filter }),
  ]);
});

// In the first row the service did send a widget to add, so the lists count as known. In the
// second the only chosen widget is one that closed cycles don't show.
test.each([
  ['a customer who has chosen none', withWidgets([], [SpendingTop]), [], `${TEXTS}.widgets.emptyState.button`],
  ['a closed cycle that none speaks of', withWidgets([SchedulePayments]), [inClosedCycle], `${TEXTS}.widgets.emptyState.closedCycle`],
])('%s sees why there are no widgets', async (_, loaded, actions, text) => {
  await draw(area, stateAfter([loaded, ...actions]));
  expect(screen.getByText(text)).toBeOnTheScreen();
});

const button = () => fireEvent.press(screen.getByText(`${TEXTS}.widgets.banWidget.button`));

test('without a page to choose them nobody is invited to', async () => {
  await draw(area, stateAfter([withWidgets([], [SpendingTop])]), () => false);
  expect(screen.getByText(`${TEXTS}.widgets.emptyState.closedCycle`)).toBeOnTheScreen();
  // The budgets card is drawn even so, but with its text for having no budget.
  await draw(area, stateAfter([withWidgets([Budgets]), budgets.getBudgetSuccess({})]), () => false);
  expect(screen.getByText(`${TEXTS}.widgets.budgets.emptyText`)).toBeOnTheScreen();
});

test('the invitation comes at the second try, leads to the settings and goes', async () => {
  const invitation = { widgetId: 'w', title: 'Add your accounts', redirect: 'AddAccountsToContext' };
  // The first call fails and later ones succeed, so the card starts with the error and needs one
  // retry.
  jest.spyOn(DMMService, 'getBanWidget').mockRejectedValueOnce([]).mockResolvedValue(invitation);
  // The service refuses the closing as well, to show that the card is removed from the store all
  // the same.
  const close = jest.spyOn(DMMService, 'closeBanWidget').mockRejectedValue([]);
  const { actions, navigate } = await draw(<BanWidget />, stateAfter([withWidgets([Ban])]));
  // Wrapped in an asynchronous act so that the promise settles and the invitation is drawn before
  // the next press.
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'DMM.tags.toasts.retryButton' })));
  await button();
  expect(navigate).toHaveBeenCalledWith(DMMPaths.DMM_SETTINGS_ACCOUNTS);
  await fireEvent.press(screen.getByRole('button', { name: 'Fechar' }));
  expect(actions).toEqual([widgets.removeWidget(Ban)]);
  expect(close).toHaveBeenCalledWith({ banWidgetId: 'w' });
});
