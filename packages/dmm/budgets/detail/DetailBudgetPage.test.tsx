import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { settle } from '@vantor/core/testing';
import { useState } from 'react';
import { Text } from 'react-native';
import { CategoryDesign } from '#enums/CategoryDesign.ts';
import { CategoryGroup } from '#enums/CategoryGroup.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMActions } from '#state/actions.ts';
import { getSelectedCycleId } from '#state/base/selectors.ts';
import type { DmmBudget } from '#state/budgets/types.ts';
import { openPage } from '#testing/openPage.tsx';
import { aCycle, dashboardLoaded } from '#testing/stateAfter.ts';
import { DetailBudgetPage } from './DetailBudgetPage.tsx';
import { useExpensesCount } from './sections/useExpensesCount.ts';

const mockT = (key: string, values: object = {}) => [key.split('.').at(-1), ...Object.values(values)].join(' ');
jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: mockT, i18n: { language: 'pt' } }) }));

const DAY = 86_400_000;
/** Milliseconds after which a menu takes presses. */
const PRESSABLE = 400;
const groceries = { categoryId: '9', amount: 100 };
const cafes = { categoryId: '11', amount: 50 };
const tea = { categoryId: 'tea', amount: 50 };
const spent = [
  { id: '9', spentAmount: 130 },
  { id: '11', spentAmount: -20 },
  { id: '18', spentAmount: 90 },
];
const customer = dashboardLoaded({
  contextCycles: { currentCycle: aCycle('now'), previousCycles: [{ ...aCycle('before'), cycleMonth: 2 }] },
  categoryDefinitions: {
    categoryDefinitions: [
      { id: '9', name: 'Supermercado', categoryDesign: CategoryDesign.Home },
      { id: '11', name: 'Cafés', categoryDesign: CategoryDesign.Home },
      { id: '18', name: 'Saúde', categoryDesign: CategoryDesign.Home },
    ],
    personalizedCategories: [{ id: 'tea', name: 'Chá', categoryGroup: CategoryGroup.Expenses, iconId: '', iconBase64: '' }],
  },
  cyclesAggregates: {
    categoriesWithExpenses: [],
    cyclesAggregate: [
      { cycleId: 'now', cycleMonth: 3, spentAmount: 200, categories: spent },
      { cycleId: 'before', cycleMonth: 2, spentAmount: -30, categories: spent },
    ],
  },
});
const rent = DMMActions.payments.fetchUpcomingPaymentsSuccess({
  upcomingAmount: 100,
  upcomingPayments: [{ paymentId: 'rent', dueDate: '2024-04-01', amount: -100 } as never],
  hasAtLeastOneUpcomingPaymentError: false,
  hasSeenForecastPaymentDetailDisclaimer: true,
});
const used = DMMActions.budgets.setHasUsedBudgetFlagSuccess();

const open = (budget: Partial<DmmBudget>, cycleId?: string) => {
  const current = { ...budget, cycleId: 'now', budgetEndDate: new Date(Date.now() + 5 * DAY).toISOString() };
  const budgets = DMMActions.budgets.getBudgetSuccess({ currentBudget: current, budgets: [current, { ...budget, cycleId: 'before' }] });
  return openPage({
    route: DMMPaths.DMM_BUDGET_DETAIL,
    component: DetailBudgetPage,
    params: { cycleId },
    actions: [customer, used, budgets, rent],
  });
};
const isShown = (text: string) => screen.queryByText(text) !== null;
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

const sections = [
  'canSpend',
  'Supermercado',
  'other',
  'nUpcomingPayments 1',
  'budgetByCategory',
  'primaryButton',
  'link',
  'buttonOffCycle',
];
const overall = { generalBudget: 500 };

test.each<[string, Partial<DmmBudget>, string | undefined, string[]]>([
  ['for all', overall, undefined, ['canSpend', 'nUpcomingPayments 1', 'budgetByCategory']],
  ['for all, of a closed cycle', overall, 'before', ['buttonOffCycle']],
  ['for categories', { categoryBudgets: [groceries] }, undefined, ['Supermercado', 'primaryButton', 'link']],
  ['for both', { ...overall, categoryBudgets: [groceries] }, undefined, ['Supermercado', 'other', 'nUpcomingPayments 1', 'primaryButton']],
  [
    'for both that leaves nothing for others',
    { generalBudget: 100, categoryBudgets: [groceries] },
    undefined,
    ['Supermercado', 'nUpcomingPayments 1', 'primaryButton'],
  ],
  ['for both, of a closed cycle', { ...overall, categoryBudgets: [groceries] }, 'before', ['Supermercado', 'other', 'buttonOffCycle']],
])('a budget %s', async (_, budget, cycleId, shown) => {
  await open(budget, cycleId);
  expect(sections.filter((text) => screen.queryByText(new RegExp(`(^| )${text}$`)))).toEqual(shown);
});

test('an overall budget tells what is left of it once payments to come are known, and what was spent where none can be read', async () => {
  const { dispatch } = await open(overall);
  const told = () => ['youCanSpend', '33,33 canSpend', 'title'].map(isShown);
  expect(told()).toEqual([true, true, false]);
  await dispatch(DMMActions.global.clearAfterFilteringAccounts());
  expect(told()).toEqual([false, false, false]);
  await dispatch(DMMActions.payments.fetchUpcomingPaymentsFailure());
  expect(told()).toEqual([false, false, true]);
  expect(screen.getAllByText('hasSpent')).toHaveLength(2); // in the ring, and below it
});

test('the largest budget comes first, equal ones by name; what was paid back leaves no more than the budget', async () => {
  await open({ categoryBudgets: [tea, cafes, groceries] });
  const rows = screen.getAllByText(/suffixValue$/).map(({ props }) => props.children as unknown);
  expect(rows.filter((text) => typeof text === 'string')).toEqual([
    '130 / 100suffixValue',
    'spentBudget 30 suffixValue',
    '0 / 50suffixValue',
    'availableBudget 50 suffixValue',
    '0 / 50suffixValue',
    'availableBudget 50 suffixValue',
  ]);
  expect(screen.getAllByText(/^(Supermercado|Cafés|Chá)$/).map(({ props }) => props.children as unknown)).toEqual([
    'Supermercado',
    'Cafés',
    'Chá',
  ]);
});

test('what is left is shared out among the days that are left', async () => {
  await open(overall);
  expect(isShown('33,33 canSpend')).toBe(true); // (500 - 200 - 100) / 6
  expect(isShown('daysLeft 6')).toBe(true);
});

test('a cycle that has brought back more than it cost tells that as negative', async () => {
  await open(overall, 'before');
  expect(isShown('-30,00 suffixValue')).toBe(true);
});

test('other categories open their transactions, as long as there are any', async () => {
  const { navigate, dispatch } = await open({ ...overall, categoryBudgets: [groceries, tea] });
  await press(/other/);
  expect(navigate.mock.calls).toEqual([[DMMPaths.DMM_TRANSACTIONS_LIST, { filters: { categoryIds: ['11', '18'], cycleIds: ['now'] } }]]);
  const all = { cycleId: 'now', ...overall, categoryBudgets: ['9', '11', '18', 'tea'].map((categoryId) => ({ categoryId, amount: 5 })) };
  await dispatch(DMMActions.budgets.getBudgetSuccess({ currentBudget: all, budgets: [all] }));
  expect(isShown('other')).toBe(true);
  expect(screen.queryByRole('button', { name: /other/ })).toBeNull();
});

test('the page selects the cycle that it was opened for', async () => {
  const { store } = await open(overall, 'before');
  expect(getSelectedCycleId(store.getState())).toBe('before');
  expect(screen.queryByText(/^headerMonthly /)).toBeOnTheScreen();
});

test('a budget stays while it is read anew, and gives way to an invitation once it is deleted', async () => {
  const { dispatch } = await open(overall);
  await dispatch(DMMActions.budgets.getBudgetRequest());
  expect(isShown('hasSpent')).toBe(true);
  await dispatch(DMMActions.budgets.getBudgetSuccess({ budgets: [] }));
  expect(screen.getByRole('button', { name: 'emptyStateButton' })).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Mais opções' })).toBeNull();
});

test('budgets that can’t be read are asked for again', async () => {
  const { asked } = await openPage({
    route: DMMPaths.DMM_BUDGET_DETAIL,
    component: DetailBudgetPage,
    actions: [customer, rent, DMMActions.budgets.getBudgetFailure()],
    answers: { GetBudget: () => ({ data: { payload: { budgets: [{ cycleId: 'now', ...overall }] } } }) },
  });
  await press('retryButton');
  await waitFor(() => expect(isShown('hasSpent')).toBe(true));
  expect(asked('GetBudget')).toHaveLength(1);
});

const Count = () => {
  const [cycleId, setCycleId] = useState('before');
  return <Text onPress={() => setCycleId('now')}>{`${cycleId}: ${useExpensesCount(cycleId)}`}</Text>;
};

test('a late number of transactions isn’t taken for that of another cycle', async () => {
  const replies: ((reply: object) => void)[] = [];
  const answer = () => new Promise<object>((resolve) => replies.push(resolve));
  const counted = (transactionCount: number) => ({ data: { payload: { globalStatistics: { transactionAmount: 0, transactionCount } } } });
  const params = { route: DMMPaths.DMM_BUDGET_DETAIL, component: Count };
  await openPage({ ...params, actions: [customer], answers: { GetTransactionsStatistics: answer } });
  await waitFor(() => expect(replies).toHaveLength(1));
  await fireEvent.press(screen.getByText('before: undefined'));
  await waitFor(() => expect(replies).toHaveLength(2));
  replies[1]?.(counted(7));
  await waitFor(() => expect(isShown('now: 7')).toBe(true));
  replies[0]?.(counted(3));
  await act(() => settle());
  expect(isShown('now: 7')).toBe(true);
});

test.each<[string, Partial<DmmBudget>, string[], string, unknown[]]>([
  ['for all', overall, ['edit', 'allocate', 'delete'], 'allocate', [DMMPaths.DMM_EDIT_BUDGET_BY_CATEGORY, { distribute: true }]],
  ['for categories', { categoryBudgets: [groceries] }, ['edit', 'create', 'delete'], 'create', [DMMPaths.DMM_CREATE_GENERAL_BUDGET]],
  [
    'for both',
    { ...overall, categoryBudgets: [groceries] },
    ['edit', 'delete'],
    'edit',
    [DMMPaths.DMM_EDIT_BUDGET_BY_CATEGORY, { distribute: false }],
  ],
])('the menu of a budget %s', async (_, budget, offered, chosen, target) => {
  const { navigate } = await open(budget);
  await press('Mais opções');
  await waitFor(() => expect(isShown('delete')).toBe(true));
  expect(['edit', 'allocate', 'create', 'delete'].filter(isShown)).toEqual(offered);
  await act(() => settle(PRESSABLE));
  await fireEvent.press(screen.getByText(chosen));
  expect(navigate).not.toHaveBeenCalled();
  await waitFor(() => expect(navigate.mock.calls).toEqual([target]), { timeout: 4000 });
});
