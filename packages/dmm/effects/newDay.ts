import type { Worker } from '@vantor/core/effects';
import { isInBackground, listenForReturns } from '@vantor/core/reads';
import { delay, put, race, take } from 'redux-saga/effects';
import { GetDmmAction } from '#enums/GetDmmAction.ts';
import { selectAppEntireState } from '#state/base/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getDmmRequest } from '#state/globalActions.ts';
import { select } from './select.ts';

const today = () => new Date().toDateString();

const selectIsOfAnotherDay = (state: DmmRootState) => {
  const { action, askedOn = today() } = selectAppEntireState(state);
  return action === GetDmmAction.DASHBOARD && askedOn !== today();
};

/** Asks for the dashboard anew when the day has changed since it was asked for: another cycle may have begun. */
export function* renewDashboardOnNewDay(): Worker {
  if (yield* select(selectIsOfAnotherDay)) yield put(getDmmRequest({ showLoading: true }));
}

const getTimeUntilMidnight = () => new Date().setHours(24, 0, 0, 0) - Date.now();

/** Looks for a new day at midnight, and whenever the customer comes back to the application. */
export function* watchDays(): Worker {
  const returns = listenForReturns();
  try {
    for (;;) {
      yield race([delay(getTimeUntilMidnight()), take(returns)]);
      if (!isInBackground()) yield* renewDashboardOnNewDay();
    }
  } finally {
    returns.close();
  }
}
