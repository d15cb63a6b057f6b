import { DMMSagas } from '@vantor/dmm/effects';
import { all, type AllEffect, fork, type ForkEffect } from 'redux-saga/effects';

/** The flows' effect workers run side by side; an unhandled failure of one ends them all. */
export function* rootSaga(): Generator<AllEffect<ForkEffect>> {
  yield all([fork(DMMSagas)]);
}
