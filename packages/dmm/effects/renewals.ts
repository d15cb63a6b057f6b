import type { Worker } from '@vantor/core/effects';
import { isInBackground, listenForReturns } from '@vantor/core/reads';
import { delay, put, race, take } from 'redux-saga/effects';
import { requestCycles } from '#charts/loading/graphRequests.ts';
import { GetDmmAction } from '#enums/GetDmmAction.ts';
import { getAccountsFilteredSelected } from '#state/accounts/selectors.ts';
import { DMMActions } from '#state/actions.ts';
import { getAction, selectAppEntireState } from '#state/base/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { selectGraphsEntireState } from '#state/graphs/selectors.ts';
import { quietly } from '#state/quietly.ts';
import { refreshAllSearches } from './searches.ts';
import { select } from './select.ts';

const { global, graphs } = DMMActions;

/** Milliseconds in which the customer may have paid for something, or changed something on another device. */
const LONG_ABSENCE = 300_000;

const requestDashboard = () => global.getDmmRequest({ showLoading: true });
const today = () => new Date().toDateString();

const selectIsOfAnotherDay = (state: DmmRootState) => {
  const { action, askedOn = today() } = selectAppEntireState(state);
  return action === GetDmmAction.DASHBOARD && askedOn !== today();
};

/** Asks for the dashboard anew if the day has changed since it was asked for, and tells so: another cycle may have begun. */
export function* renewOnNewDay(): Worker<boolean> {
  const isNewDay = yield* select(selectIsOfAnotherDay);
  if (isNewDay) yield put(requestDashboard());
  return isNewDay;
}

/** All that the charts have read of the cycles and of categories. */
const selectChartRequests = (state: DmmRootState) => {
  const { daysAggregateModelV2, daysAggregateByCategoryModelV2, multipleCycleAggregateByCategory } = selectGraphsEntireState(state);
  const filterAccountIds = getAccountsFilteredSelected(state);
  const charts = [[undefined, daysAggregateModelV2] as const, ...Object.entries(daysAggregateByCategoryModelV2.data)];
  return [
    ...charts
      .filter(([, { aggregatesOutput }]) => aggregatesOutput.length > 0)
      .map(([categoryId, { aggregatesOutput }]) => requestCycles(state, categoryId, { numberOfCyclesRequested: aggregatesOutput.length })),
    ...multipleCycleAggregateByCategory.ids.map((categoryId) =>
      graphs.getMultipleCyclesAggregateByCategoryRequest({ categoryId, filterAccountIds }),
    ),
  ];
};

/**
 * Reads anew the dashboard, with what its answer asks to be read, the searches, and the charts' cycles and categories: whatever else the
 * screens show belongs here. It stays there until the answers have come.
 */
export function* renewQuietly(): Worker {
  if ((yield* select(getAction)) !== GetDmmAction.DASHBOARD) return;
  yield put(quietly(requestDashboard()));
  yield* refreshAllSearches();
  for (const request of yield* select(selectChartRequests)) yield put(quietly(request));
}

const getTimeUntilMidnight = () => new Date().setHours(24, 0, 0, 0) - Date.now();

/** Looks for a new day at midnight, and for what is new whenever the customer comes back. */
export function* watchTime(): Worker {
  const returns = listenForReturns();
  try {
    for (;;) {
      const { awayFor = 0 } = (yield race({ awayFor: take(returns), midnight: delay(getTimeUntilMidnight()) })) as { awayFor?: number };
      if (isInBackground() || (yield* renewOnNewDay())) continue;
      if (awayFor >= LONG_ABSENCE) yield* renewQuietly();
    }
  } finally {
    returns.close();
  }
}
