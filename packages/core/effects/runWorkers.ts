import { type Channel, channel } from 'redux-saga';
import { all, type Effect, getContext, put, setContext, takeEvery } from 'redux-saga/effects';
import { describeFailure, type Worker } from './worker.ts';

type Detached = { run: () => Worker };

const CONTEXT = 'detachedWorkers';

function* runDetached({ run }: Detached): Worker {
  try {
    yield* run();
  } catch (error) {
    console.log('catch error detached worker ', describeFailure(error));
  }
}

/** The root of a flow's workers: cancelling it ends all that they have started. */
export function* runWorkers(watchers: Effect[]): Worker {
  const detached = channel<Detached>();
  yield setContext({ [CONTEXT]: detached });
  yield all([takeEvery(detached, runDetached), ...watchers]);
}

/** Starts a worker that goes on when its caller ends or is replaced, but not when the flow's root does. */
export function* detach<Args extends unknown[]>(worker: (...args: Args) => Worker, ...args: Args): Worker {
  const detached = (yield getContext(CONTEXT)) as Channel<Detached>;
  yield put(detached, { run: () => worker(...args) });
}
