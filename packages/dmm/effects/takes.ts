import { isAnyOf } from '@reduxjs/toolkit';
import { guarded, type Matcher, type Worker } from '@vantor/core/effects';
import { restartOn, until } from '@vantor/core/reads';
import type { Task } from 'redux-saga';
import { cancel, fork, take } from 'redux-saga/effects';
import type { DMMActions } from '#state/actions.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { clearAfterFilteringAccounts, commandEnded, getDmmRequest } from '#state/globalActions.ts';
import { select } from './select.ts';

/** For figures that belong to the dashboard as it is loaded: when it is loaded again, an answer that still comes is dropped. */
export const untilReload = until(isAnyOf(getDmmRequest, clearAfterFilteringAccounts));

/** For figures of the accounts that the dashboard is limited to: an answer that comes once others are chosen is dropped. */
export const untilFiltered = until(clearAfterFilteringAccounts.match);

/** Starts again whenever a command ends meanwhile: an answer on its way may not know what that has changed. */
export const untilUpToDate = restartOn(commandEnded.match);

type SearchAction = ReturnType<typeof DMMActions.transactions.getSearchTransactionsRequest>;

/** The current results or the list's first ones still wait for the search's answer. */
export const isAwaited =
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
