import type { UnknownAction } from '@reduxjs/toolkit';
import { RequestState } from '#constants/RequestState.ts';
import { GetDmmAction } from '#enums/GetDmmAction.ts';
import { WidgetType } from '#enums/WidgetType.ts';
import { aDashboard } from '#testing/stateAfter.ts';
import { DMMActions } from './actions.ts';
import { DMMState } from './DMMState.ts';
import { DMMReducer } from './reducer.ts';

const dashboard = aDashboard({
  widgets: { userWidgets: [WidgetType.Budgets, 'unknown' as WidgetType] },
  maximumNumberOfTags: 10,
});

it('starts with the initial state of its slices', () => {
  expect(DMMReducer(undefined, { type: 'start' })).toEqual(DMMState);
  expect(Object.keys(DMMActions)).toHaveLength(Object.keys(DMMState).length + 1);
  expect(DMMActions.accounts.getAccountsRequest.type).toBe('@@business-app/dmm/accounts/getAccountsRequest');
});

it('takes a dashboard reply into every slice', () => {
  const state = DMMReducer(undefined, DMMActions.global.getDmmSuccess({ payload: dashboard }));
  expect(state.cycles.contextCycleInfo.contextCycles.ids).toEqual(['now', 'before']);
  expect(state.base).toMatchObject({ currentCycleId: 'now', selectedCycleId: 'now', isForecastActive: true });
  expect(state.widgets).toEqual({ userWidgets: [WidgetType.Budgets], availableWidgets: [] });
  expect(state.tags.maximumNumberOfTags).toBe(10);
});

it.each([GetDmmAction.SETUP_ACCOUNT, GetDmmAction.DASHBOARD_LOCKED])('leaves the dashboard as it is on %s', (action) => {
  const before = DMMReducer(undefined, DMMActions.global.getDmmSuccess({ payload: dashboard }));
  const after = DMMReducer(before, DMMActions.global.getDmmSuccess({ payload: { ...dashboard, action } }));
  for (const slice of ['cycles', 'categories', 'tags', 'transactions', 'widgets'] as const) expect(after[slice]).toBe(before[slice]);
  expect(after.base.action).toBe(action);
});

const { categories, payments, transactions } = DMMActions;
const transactionRequest = transactions.fetchUserTransactionByIdRequest({ transactionPlacementIds: [] });

it.each<[string, UnknownAction[], (state: DMMState) => RequestState]>([
  [
    "the bank's categories",
    [categories.fetchCanonicalCategoriesRequest(), categories.fetchCanonicalCategoriesFailure()],
    (state) => state.categories.statusGetCanonicalCategories,
  ],
  [
    "the customer's categories",
    [categories.fetchPersonalizedCategoriesRequest(), categories.fetchPersonalizedCategoriesFailure()],
    (state) => state.categories.statusGetPersonalizedCategories,
  ],
  [
    'the forecast of a payday',
    [payments.fetchPaymentDayCyclesForecastRequest(), payments.fetchPaymentDayCyclesForecastFailure()],
    (state) => state.payments.paymentDayCyclesForecast.requestState,
  ],
  [
    'one transaction',
    [transactionRequest, transactions.fetchUserTransactionByIdFailure()],
    (state) => state.transactions.statusGetUserTransactionsById,
  ],
])('ends the wait for %s when it cannot be read', (_, [request, failure], getStatus) => {
  const waiting = DMMReducer(undefined, request!);
  expect([getStatus(waiting), getStatus(DMMReducer(waiting, failure!))]).toEqual([RequestState.LOADING, RequestState.ERROR]);
});
