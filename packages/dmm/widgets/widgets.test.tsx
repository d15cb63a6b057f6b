/*
 * Tests the dashboard's widgets and some of their hooks against states built by running actions
 * through stateAfter. Most tests render a widget, press it and compare where it leads; others read
 * a hook's result directly. A further group checks that a failed widget sends the right request
 * again. The wrapper from inFlow supplies the state and the navigation, so no test needs the whole
 * dashboard.
 */
import { inAurelle, inSolenne } from '@component-factory/components/testing';
import { configureStore, type UnknownAction } from '@reduxjs/toolkit';
import { fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { INVESTMENT_AND_SAVINGS_ID } from '#constants/categoryIds.ts';
import { BudgetsWidget } from '#budgets/widget/BudgetsWidget.tsx';
import { CategoryGroup } from '#enums/CategoryGroup.ts';
import type { DmmTarget } from '#navigation/DmmParamList.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMActions } from '#state/actions.ts';
import type { CategoryAggregate } from '#state/cycles/types.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { inFlow } from '#testing/inFlow.tsx';
import { aCycle, dashboardLoaded, stateAfter } from '#testing/stateAfter.ts';
import { useGetTextBlockAmountSize } from './amounts/useGetTextBlockAmountSize.ts';
import { Categorization } from './categorization/Categorization.tsx';
import { Performance } from './performance/Performance.tsx';
import { SavedInvested } from './saved-invested/SavedInvested.tsx';
import { useSavedInvestedData } from './saved-invested/useSavedInvestedData.ts';
import { SchedulePayments } from './schedule-payments/SchedulePayments.tsx';
import { useSchedulePayments } from './schedule-payments/useSchedulePayments.ts';
import { SpendingTop } from './spending-top/SpendingTop.tsx';
import { Subscriptions } from './subscriptions/Subscriptions.tsx';

const { accounts, base, budgets, payments, subscriptions, transactions } = DMMActions;

// A text asked for with returnObjects must be a list, so the mock gives an empty one there and the
// key in other cases.
jest.mock('react-i18next', () => ({
  useTranslation: () => ({ t: (key: string, options?: { returnObjects?: boolean }) => (options?.returnObjects ? [] : key) }),
}));

/**
 * One category of the customer's own is an expense and the other belongs to savings, so the tests
 * can tell whether the group counts and not just the id. The amounts belong to the cycle called
 * now.
 */
const withCategories = (categories: CategoryAggregate[]) =>
  dashboardLoaded({
    categoryDefinitions: {
      personalizedCategories: [
        { id: 'tea', name: 'Tea', categoryGroup: CategoryGroup.Expenses, iconId: '', iconBase64: '' },
        { id: 'fund', name: 'Fund', categoryGroup: CategoryGroup.InvestmentsAndSavings, iconId: '', iconBase64: '' },
      ],
    },
    cyclesAggregates: { categoriesWithExpenses: [], cyclesAggregate: [{ cycleId: 'now', cycleMonth: 3, categories }] },
  });

/**
 * Returns the arguments of the first navigation, or undefined if the press led nowhere. The
 * parameter starts with a capital because JSX would take a lower-case name for a built-in element.
 */
const press = async (Widget: ComponentType, state: DmmRootState) => {
  const navigate = jest.fn<void, DmmTarget>();
  await render(<Widget />, { wrapper: inFlow({ state, navigation: { navigate } }) });
  // The first button found is taken to be the card itself, so this helper doesn't suit a card with
  // another button before it.
  await fireEvent.press(screen.getAllByRole('button')[0]!);
  return navigate.mock.calls[0];
};

// Each row holds a name, the widget, the action that makes it fail and the request expected after
// the retry. Some requests also carry the cycle, and the one for budgets carries nothing.
test.each<[string, ComponentType, UnknownAction, object]>([
  [
    'uncategorised transactions',
    Categorization,
    transactions.getUncategorizedTransactionsByCycleFailure(),
    transactions.getUncategorizedTransactionsByCycleRequest({ cycleIds: ['now'], filterAccountIds: ['a'] }),
  ],
  [
    'payments',
    SchedulePayments,
    payments.fetchUpcomingPaymentsFailure(),
    payments.fetchUpcomingPaymentsRequest({ filterAccountIds: ['a'] }),
  ],
  [
    'subscriptions',
    Subscriptions,
    subscriptions.fetchSubscriptionsFailure(),
    subscriptions.fetchSubscriptionsRequest({ filterAccountIds: ['a'] }),
  ],
  ['performance', Performance, base.fetchPerformanceFailure(), base.fetchPerformanceRequest({ cycleId: 'now', filterAccountIds: ['a'] })],
  ['budgets', BudgetsWidget, budgets.getBudgetFailure(), budgets.getBudgetRequest()],
])('%s that didn’t come are asked for again, for the same accounts', async (_, Widget, failure, request) => {
  // The filter is set to account a before the failure, so the expected filterAccountIds can come
  // from nowhere but the state.
  const state = stateAfter([dashboardLoaded(), accounts.changeAccountsFilteredSelected(['a']), failure]);
  const actions: UnknownAction[] = [];
  // This reducer notes every action and returns the same state, so the widget stays in its failed
  // state and no reducer reacts to the request.
  const store = configureStore({
    reducer: (_state, action) => {
      actions.push(action);
      return state;
    },
  });
  // The inner Provider is the nearest one to the widget, so its dispatches reach the recording
  // store and not the one from inFlow.
  await render(
    <Provider store={store}>
      <Widget />
    </Provider>,
    { wrapper: inFlow({ state }) },
  );
  await fireEvent.press(screen.getByRole('button', { name: 'DMM.tags.toasts.retryButton' }));
  // The store also records actions of its own, such as the one Redux sends on creation, so just
  // the last action is compared.
  expect(actions.at(-1)).toEqual(request);
});

/**
 * The current cycle has nothing left to categorise, two earlier ones do and one is done, which
 * gives the cases below their different targets.
 */
const counts = [
  { cycleId: 'now', count: 0 },
  { cycleId: 'before', count: 2 },
  { cycleId: 'long ago', count: 3 },
  { cycleId: 'done', count: 0 },
];
const categorize = (...cycleIds: string[]) => [
  DMMPaths.DMM_ASSIGN_CATEGORY,
  { cycleIds, isCaroussel: true, shouldGoToConclusionAfterCategorization: true },
];

// For the current cycle the counts add up over the cycles, 0 + 2 + 3 + 0 = 5, and the target names
// just the two that have something left. A closed cycle counts for itself: 3 leads to its own
// transactions, and 0 leads to the empty page.
test.each([
  ['the current cycle, once it is done', 'now', '5', categorize('before', 'long ago')],
  ['a closed cycle', 'long ago', '3', categorize('long ago')],
  ['a closed cycle that is done', 'done', '0', [DMMPaths.DMM_CATEGORIZATION_EMPTY_STATE]],
])('%s leads to what is without a category', async (_, cycleId, count, target) => {
  const state = stateAfter([
    dashboardLoaded(),
    base.updateSelectedCycleId({ cycleId }),
    transactions.getUncategorizedTransactionsByCycleSuccess(counts),
  ]);
  expect(await press(Categorization, state)).toEqual(target);
  screen.getByText(count);
});

test('the categories that most was spent on have bars, savings and income have none', async () => {
  // The entries of 500 would outweigh the others by far, so counting one of them by mistake would
  // change every percentage.
  const categories = [
    { id: '21', spentAmount: 500 },
    { id: '9', spentAmount: 100 },
    { id: INVESTMENT_AND_SAVINGS_ID, spentAmount: 500 },
    { id: 'fund', spentAmount: 500 },
    { id: '10', spentAmount: 0 },
    { id: 'tea', spentAmount: 25 },
    { id: '11', spentAmount: 50 },
    { id: '12', spentAmount: 25 },
  ];
  expect(await press(SpendingTop, stateAfter([withCategories(categories)]))).toEqual([DMMPaths.DMM_SPENDING_TOP_DETAIL]);
  // Without the three entries of 500 the total is 200. So 100 is 50%, 25 is 12.5% and shown as
  // 13%, and 50 is 25%. The order is that of the bars on the screen, not from large to small, and
  // one of the two categories with 25 has no bar.
  expect(screen.getAllByText(/%$/).map(({ children }) => children[0])).toEqual(['50%', '13%', '25%']);

  // With no categories at all the card leads to the empty page instead.
  expect(await press(SpendingTop, stateAfter([withCategories([])]))).toEqual([DMMPaths.DMM_SPENDING_TOP_EMPTY_STATE]);
});

test('payments count until the current cycle ends, whichever is selected', async () => {
  // The index serves as the id, which keeps two payments on the same day apart.
  const toPayment = ([dueDate, amount]: readonly [string, number], index: number) => ({
    paymentId: `${index}`,
    dueDate,
    amount,
    isForecast: false,
    description: '',
  });
  const upcomingPayments = (
    [
      ['2024-04-01', -10],
      ['2024-04-01', -5],
      ['2024-04-04', -1.5],
      ['2024-04-05', -90],
    ] as const
  ).map(toPayment);
  // An earlier cycle is selected on purpose: the result must still be reckoned up to the end of
  // the current one. The upcomingAmount of 0 differs from the expected total, so that total has to
  // come from the payments.
  const state = stateAfter([
    dashboardLoaded(),
    base.updateSelectedCycleId({ cycleId: 'before' }),
    payments.fetchUpcomingPaymentsSuccess({
      upcomingAmount: 0,
      upcomingPayments,
      hasAtLeastOneUpcomingPaymentError: false,
      hasSeenForecastPaymentDetailDisclaimer: true,
    }),
  ]);
  const { result } = await renderHook(() => useSchedulePayments(), { wrapper: inFlow({ state }) });
  // The first three payments fall within the cycle: 10 + 5 + 1.5 = 16.5. The 90 comes after its
  // end and is left out. The next payment joins the two of the earliest day, so it has 2 debits
  // and an amount of -15.
  expect(result.current).toEqual({ totalAmount: -16.5, next: { date: '2024-04-01', debits: 2, amount: -15 } });
});

test('payments of which not all could be read aren’t told to be none', async () => {
  // The sole payment lies outside the current cycle, so there is nothing to count in either case
  // and the error flag alone makes the difference.
  const upcomingPayments = [{ paymentId: 'a', dueDate: '2024-04-05', amount: -90, isForecast: false, description: '' }]; // of the next cycle
  const answer = { upcomingAmount: -90, upcomingPayments, hasSeenForecastPaymentDetailDisclaimer: true };
  const showWith = (hasAtLeastOneUpcomingPaymentError: boolean) => {
    const reply = payments.fetchUpcomingPaymentsSuccess({ ...answer, hasAtLeastOneUpcomingPaymentError });
    return press(SchedulePayments, stateAfter([dashboardLoaded(), reply]));
  };
  // Each call renders anew, and screen then refers to the latest render, so the two results don't
  // mix.
  await showWith(true);
  expect(screen.queryByText(/schedulePayments.emptyText/)).toBeNull();
  await showWith(false);
  screen.getByText(/schedulePayments.emptyText/);
});

test('the history of savings goes back a year, also before the first cycle', async () => {
  // The months run backwards over the turn of the year, from the current cycle in February to
  // December.
  const cycles = [2, 1, 12].map((cycleMonth) => Object.assign(aCycle(`month ${cycleMonth}`), { cycleMonth }));
  const [currentCycle, ...previousCycles] = cycles;
  const categories = [
    { id: INVESTMENT_AND_SAVINGS_ID, spentAmount: 20 },
    { id: '9', spentAmount: 70 },
  ];
  const state = stateAfter([
    dashboardLoaded({
      contextCycles: { currentCycle: currentCycle!, previousCycles },
      cyclesAggregates: {
        categoriesWithExpenses: [],
        cyclesAggregate: cycles.map(({ cycleId, cycleMonth }) => ({ cycleId, cycleMonth, categories })),
      },
    }),
  ]);
  const { result } = await renderHook(() => useSavedInvestedData(), { wrapper: inFlow({ state }) });
  const { data, maxAmount } = result.current;
  // Twelve months end with the current one, so the row starts at 3, goes on to 12 and continues
  // with 1 and 2.
  expect(data.map(({ month }) => month)).toEqual([3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 1, 2]);
  // The three known cycles give 20 each and the nine months before them 0. The 70 of the other
  // category isn't counted, which the maximum of 20 confirms too.
  expect(data.map(({ amount }) => amount)).toEqual([0, 0, 0, 0, 0, 0, 0, 0, 0, 20, 20, 20]);
  expect(maxAmount).toBe(20);
});

test('who saves from another account than the dashboard’s is no beginner', async () => {
  const aggregate = { cycleId: 'now', cycleMonth: 3 };
  // The same cycle appears twice: with savings here, for all accounts, and without categories
  // below, for the dashboard.
  const saved = [{ ...aggregate, categories: [{ id: INVESTMENT_AND_SAVINGS_ID, spentAmount: 20 }] }];
  const nothing = { cyclesAggregate: [aggregate], categoriesWithExpenses: [] };
  const state = stateAfter([dashboardLoaded({ cyclesAggregates: nothing })]);
  // This state builds on the previous one, so the dashboard's own figures stay empty. What is
  // added is the filter on account a and the figures of all accounts.
  const limited = stateAfter(
    [accounts.changeAccountsFilteredSelected(['a']), budgets.getFiguresOfAllAccountsSuccess({ cyclesAggregate: saved })],
    state,
  );
  // The same empty figures lead to the empty page without a filter, and to the detail page once
  // the figures of all accounts show savings.
  expect(await press(SavedInvested, state)).toEqual([DMMPaths.DMM_SAVED_INVESTED_EMPTY_STATE]);
  expect(await press(SavedInvested, limited)).toEqual([DMMPaths.DMM_SAVED_INVESTED_DETAIL]);
});

// The three sizes belong to the three amounts below, in that order. The middle amount gets a
// smaller size under the first brand and keeps the size small under the second; the longest is
// below small in all four cases.
test.each([
  ['the first brand', inAurelle, { small: ['small', 'xSmall', 'xxSmall'], large: ['small', 'xSmall', 'xSmall'] }],
  ['the second brand', inSolenne, { small: ['small', 'small', 'xSmall'], large: ['small', 'small', 'xxSmall'] }],
] as const)('long amounts of %s are smaller', async (_, wrapper, sizes) => {
  const sizesOf = async (key: keyof typeof sizes) => {
    const { result } = await renderHook(() => useGetTextBlockAmountSize({ key }), { wrapper });
    // The negative amount with a decimal covers the sign, and the other two grow in length from
    // five to seven digits before the decimal point.
    return [-1234.4, 99_999.5, 1_234_567].map(result.current.valueSize);
  };
  expect({ small: await sizesOf('small'), large: await sizesOf('large') }).toEqual(sizes);
});
