import { WidgetType } from '#enums/WidgetType.ts';
import { DMMActions } from '../actions.ts';
import { dashboardLoaded, stateAfter } from '../stateAfter.ts';
import { getAvailableWidgets, getUserWidgets, selectAvailableWidgetsWithoutBanWidgets } from './selectors.ts';

const { addWidget, removeWidget, updateUserWidgetsSuccess, updateWidgetOrder } = DMMActions.widgets;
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

  const savedBefore = updateUserWidgetsSuccess({ selectedWidgetIds: [BanWidget, Budgets], availableWidgetIds: [Subscriptions] });
  expect(getUserWidgets(stateAfter([savedBefore], closed))).toEqual([Budgets]);
});
