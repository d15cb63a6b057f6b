import type { Action } from '@reduxjs/toolkit';
import type { Task } from 'redux-saga';
import { call, cancel, delay, type Effect, fork, race, take, takeEvery, takeLatest } from 'redux-saga/effects';
import type { DMMActions } from '#state/actions.ts';
import { clearAfterFilteringAccounts } from '#state/globalActions.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { describeFailure, select, type Worker } from './worker.ts';

type Matcher<A extends Action> = { match: (action: Action) => action is A };

/** A failure that a worker lets through would end every other worker. */
const guarded = <A extends Action>(worker: (action: A) => Worker) =>
  function* (action: A): Worker {
    try {
      yield* worker(action);
    } catch (error) {
      console.log(`catch error ${action.type} `, describeFailure(error));
    }
  };

export const every = <A extends Action>({ match }: Matcher<A>, worker: (action: A) => Worker) => takeEvery(match, guarded(worker));
export const latest = <A extends Action>({ match }: Matcher<A>, worker: (action: A) => Worker) => takeLatest(match, guarded(worker));

/** For figures of the chosen accounts: when others are chosen, an answer that still comes is dropped. */
export const ofChosenAccounts = <A>(worker: (action: A) => Worker) =>
  function* (action: A): Worker {
    yield race([call(worker, action), take(clearAfterFilteringAccounts.match)]);
  };

type SearchAction = ReturnType<typeof DMMActions.transactions.getSearchTransactionsRequest>;

/** The current results or the list's first ones still wait for the search's answer. */
const isAwaited =
  ({ payload, meta }: SearchAction) =>
  ({ appState }: DmmRootState) => {
    const search = appState.dmm.transactions.searchTransactions[payload.searchId];
    return [search?.requestId, search?.initial.requestId].includes(meta.requestId);
  };

/** Runs every search, and ends the one before as soon as nothing waits for its answer any more. */
export const takeLatestIfSame = (pattern: Matcher<SearchAction>, worker: (action: SearchAction) => Worker) =>
  fork(function* (): Worker {
    let older: { action: SearchAction; task: Task } | undefined;
    for (;;) {
      const action = (yield take(pattern.match)) as SearchAction;
      if (older && !(yield* select(isAwaited(older.action)))) yield cancel(older.task);
      older = { action, task: (yield fork(guarded(worker), action)) as Task };
    }
  });

/** The effect's result, or nothing when it takes longer. */
export function* raceWithTimeout<Result>(effect: Effect, milliseconds = 10_000): Worker<Result | undefined> {
  const { result } = (yield race({ result: effect, timeout: delay(milliseconds) })) as { result?: Result };
  return result;
}
