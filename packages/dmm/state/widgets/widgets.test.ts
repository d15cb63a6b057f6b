import { WidgetType } from '#enums/WidgetType.ts';
import { dashboardLoaded, stateAfter } from '#testing/stateAfter.ts';
import { DMMActions } from '../actions.ts';
import { getDmmRequest } from '../globalActions.ts';
import { getAvailableWidgets, getUserWidgets, selectAvailableWidgetsWithoutBanWidgets } from './selectors.ts';

const { addWidget, removeWidget, updateUserWidgetsRequest, updateUserWidgetsSuccess, updateWidgetOrder } = DMMActions.widgets;
const { BanWidget, Budgets, Performance, Subscriptions } = WidgetType;
const loaded = stateAfter([
  dashboardLoaded({ widgets: { userWidgets: [BanWidget, Budgets], availableWidgets: [Performance, Subscriptions] } }),
]);

it("keeps the bank's message first, and hides it once it was closed", () => {
  const ordered = stateAfter([addWidget(Performance), updateWidgetOrder([Performance, Budgets])], loaded);
  expect(getUserWidgets(ordered)).toEqual([BanWidget, Performance, Budgets]);

  const closed = stateAfter([removeWidget(BanWidget), updateWidgetOrder([Budgets, Performance])], ordered);
  expect(getUserWidgets(closed)).toEqual([Budgets, Performance]);
  expect(getAvailableWidgets(closed)).toEqual([Subscriptions, BanWidget]);
  expect(selectAvailableWidgetsWithoutBanWidgets(closed)).toEqual([Subscriptions]);
});

it('keeps what the customer changes while their choice is saved', () => {
  const choice = { selectedWidgetIds: [BanWidget, Performance, Budgets], availableWidgetIds: [Subscriptions] };
  const save = updateUserWidgetsRequest(choice);
  const saved = updateUserWidgetsSuccess(choice);
  const changes = [removeWidget(BanWidget), addWidget(Subscriptions)];
  expect(getUserWidgets(stateAfter([save, ...changes, saved], loaded))).toEqual([Performance, Budgets, Subscriptions]);
  expect(getUserWidgets(stateAfter([...changes, save, saved], loaded))).toEqual([BanWidget, Performance, Budgets]);
});

it('keeps what the customer changed while the dashboard was read', () => {
  const widgets = { userWidgets: [Budgets, Performance], availableWidgets: [] };
  const choice = { selectedWidgetIds: [Performance], availableWidgetIds: [Budgets] };
  const ask = getDmmRequest({ showLoading: true });
  const answer = dashboardLoaded({ widgets });
  expect(getUserWidgets(stateAfter([ask, removeWidget(Budgets), answer], loaded))).toEqual([BanWidget]);
  expect(getUserWidgets(stateAfter([ask, updateUserWidgetsRequest(choice), updateUserWidgetsSuccess(choice), answer], loaded))).toEqual([
    Performance,
  ]);
  expect(getUserWidgets(stateAfter([updateUserWidgetsRequest(choice), ask, updateUserWidgetsSuccess(choice), answer], loaded))).toEqual([
    Performance,
  ]);
  expect(getUserWidgets(stateAfter([removeWidget(Budgets), ask, answer], loaded))).toEqual([BanWidget]);
  expect(getUserWidgets(stateAfter([removeWidget(BanWidget), ask, answer], loaded))).toEqual(widgets.userWidgets);
});
