import type { Worker } from '@vantor/core/effects';
import { InterfaceActions } from '@vantor/core/state';
import { put } from 'redux-saga/effects';

/** Keeps the global loader up while the worker runs, however it ends. */
export const withLoading = <A>(worker: (action: A) => Worker) =>
  function* (action: A): Worker {
    yield put(InterfaceActions.showLoading());
    try {
      yield* worker(action);
    } finally {
      yield put(InterfaceActions.hideLoading());
    }
  };
