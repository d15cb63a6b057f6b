import type { UnknownAction } from '@reduxjs/toolkit';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import type { DrawerHandle } from '@vantor/core/screen-kit';
import { createRef } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { BudgetType } from '#constants/BudgetType.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMActions } from '#state/actions.ts';
import type { BudgetWidgetOrderEntry } from '#state/budgets/types.ts';
import { inFlow } from '#testing/inFlow.tsx';
import { dashboardLoaded, stateAfter } from '#testing/stateAfter.ts';
import { CreateBudgetDrawer } from './create/CreateBudgetDrawer.tsx';
import { BudgetsWidget } from './widget/BudgetsWidget.tsx';
import { useBudgetCards } from './widget/useBudgetCards.ts';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key }) }));

const spent = [
  { id: '9', spentAmount: 50 },
  { id: '11', spentAmount: 7 },
  { id: '18', spentAmount: 300 },
];
const nothingOwed = DMMActions.payments.fetchUpcomingPaymentsSuccess({
  upcomingAmount: 0,
  upcomingPayments: [],
  hasAtLeastOneUpcomingPaymentError: false,
  hasSeenForecastPaymentDetailDisclaimer: true,
});
const customer = dashboardLoaded({
  cyclesAggregates: {
    categoriesWithExpenses: [],
    cyclesAggregate: [{ cycleId: 'now', cycleMonth: 3, spentAmount: 357, categories: spent }],
  },
});
const categoryBudgets = [
  { categoryId: '9', amount: 200 },
  { categoryId: '11', amount: 30 },
];
const GROCERIES = { categoryId: '9', budgetAmount: 200, spentAmount: 50, upcomingAmount: 0 };
const CAFES = { categoryId: '11', budgetAmount: 30, spentAmount: 7, upcomingAmount: 0 };

test.each<[string, { generalBudget?: number; budgetWidgetOrder?: BudgetWidgetOrderEntry[] }, object[]]>([
  ['without an order, the whole first', {}, [{ categoryId: '', budgetAmount: 230, spentAmount: 57, upcomingAmount: 0 }, GROCERIES, CAFES]],
  [
    'with an empty order and a budget of the whole cycle',
    { generalBudget: 900, budgetWidgetOrder: [] },
    [{ categoryId: '', budgetAmount: 900, spentAmount: 357, upcomingAmount: 0 }, GROCERIES, CAFES],
  ],
  [
    'in the customer’s order, five at most',
    { budgetWidgetOrder: ['11', '9', '11', '9', '11', '9'].map((categoryId) => ({ budgetType: BudgetType.CATEGORY, categoryId })) },
    [CAFES, GROCERIES, CAFES, GROCERIES, CAFES],
  ],
])('budgets %s', async (_, budget, cards) => {
  const state = stateAfter([
    customer,
    nothingOwed,
    DMMActions.budgets.getBudgetSuccess({ budgets: [{ cycleId: 'now', categoryBudgets, ...budget }] }),
  ]);
  const { result } = await renderHook(() => useBudgetCards(), { wrapper: inFlow({ state }) });
  expect(result.current).toEqual(cards);
});

const ofOneAccount = DMMActions.accounts.changeAccountsFilteredSelected(['a']);
const ofAllKnown = [
  DMMActions.budgets.getFiguresOfAllAccountsSuccess({ cyclesAggregate: [{ cycleId: 'now', cycleMonth: 3, spentAmount: 950 }] }),
  DMMActions.payments.fetchPaymentsOfAllAccountsSuccess(nothingOwed.payload),
];
const TEXTS = 'DMM.dashboard.generalView.activity.widgets';

test.each<[string, UnknownAction[], string | undefined]>([
  ['the payments are on their way', [], undefined],
  ['they are known', [nothingOwed], `${TEXTS}.budgets.titleDefault`],
  ['they didn’t come', [DMMActions.payments.fetchUpcomingPaymentsFailure()], 'DMM.dashboard.generalView.cardsArea.spent'],
  ['the dashboard shows one account', [nothingOwed, ofOneAccount, ...ofAllKnown], `${TEXTS}.budgets.titleSurpassed`],
  ['the other accounts are on their way', [nothingOwed, ofOneAccount], undefined],
  [
    'the other accounts didn’t come',
    [nothingOwed, ofOneAccount, DMMActions.budgets.getFiguresOfAllAccountsFailure()],
    `${TEXTS}.names.budgets`,
  ],
])('the card of a budget when %s', async (_, actions, title) => {
  const budget = DMMActions.budgets.getBudgetSuccess({ budgets: [{ cycleId: 'now', generalBudget: 900 }] });
  await render(<BudgetsWidget />, { wrapper: inFlow({ state: stateAfter([customer, budget, ...actions]) }) });
  expect(screen.queryAllByText(/./)[0]?.props.children).toBe(title);
});

test('the page for a new budget opens once the drawer has gone', async () => {
  jest.useFakeTimers();
  const openAboveDashboard = jest.fn();
  const drawer = createRef<DrawerHandle>();
  await render(
    <GestureHandlerRootView>
      <CreateBudgetDrawer drawerRef={drawer} removeIntermediateRoutesOnNavigate />
    </GestureHandlerRootView>,
    { wrapper: inFlow({ state: stateAfter([]), navigation: { openAboveDashboard } }) },
  );
  const pass = () => act(() => jest.advanceTimersByTimeAsync(1500));
  const open = async () => {
    await act(async () => drawer.current?.show());
    const content = screen.getByText('DMM.budgets.createBudget.title').parent?.parent?.parent;
    await fireEvent(content!, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 390, height: 300 } } });
    await pass();
  };
  await open();
  await act(async () => drawer.current?.hide());
  await pass();
  expect(openAboveDashboard).not.toHaveBeenCalled();

  await open();
  await fireEvent.press(screen.getByText('DMM.budgets.createBudget.byCategory.title'));
  expect(openAboveDashboard).not.toHaveBeenCalled();
  await pass();
  expect(openAboveDashboard.mock.calls).toEqual([[DMMPaths.DMM_CREATE_BUDGET_BY_CATEGORY]]);
  jest.useRealTimers();
});
