import { all, type AllEffect, fork, type ForkEffect } from 'redux-saga/effects';
import { flows } from '../flows/flows.ts';

/** The flows' effect workers run side by side; an unhandled failure of one ends them all. */
export function* rootSaga(): Generator<AllEffect<ForkEffect>> {
  yield all(Object.values(flows).map(({ effects }) => fork(effects)));
}
