import type { PayloadAction } from '@reduxjs/toolkit';
import { call, describeFailure, raceWithTimeout, type Worker } from '@vantor/core/effects';
import { ErrorHub, ErrorTopic } from '@vantor/core/errors';
import { AccountImageHelper } from '@vantor/core/screen-kit/images';
import { put, take } from 'redux-saga/effects';
import { NestraService } from '#service/NestraService.ts';
import { hasDashboard } from '#state/hasDashboard.ts';
import { type InitRequest, NestraActions } from '#state/nestraSlice.ts';
import { select } from './select.ts';
import { withLoading } from './withLoading.ts';

/** More than a page takes to open. */
const PAGE_LIMIT = 1000;

/** The dashboard's first request goes out before the loader of this one ends, so that nothing blinks between the two. */
function* waitForDashboard(): Worker {
  const { initialInformation, categories } = yield* select(({ appState }) => appState.nestra);
  if (initialInformation && hasDashboard(initialInformation) && !categories)
    yield* raceWithTimeout(take(NestraActions.getCategoriesImagesNamesSuggestionsRequest.match), PAGE_LIMIT);
}

/** Without an answer there is nothing to show: whatever the reason, the flow ends. */
export const handleGetInitOperation = withLoading(function* ({ payload: { accountId } }: PayloadAction<InitRequest>): Worker {
  try {
    const initOperation = yield* call(NestraService.getInitOperation);
    const accounts = initOperation.accountsInformation.map(({ account }) => ({ id: account.id }));
    if (accounts.length === 0 && initOperation.blockingReasons.length === 0) throw new Error('The customer has no accounts');
    const images = yield* call(AccountImageHelper.feedAccountsWithImages, accounts);
    yield put(NestraActions.getInitOperationSuccess({ accountId, initOperation, images }));
  } catch (error) {
    const failure = describeFailure(error);
    console.log('Error starting the savings vaults', failure);
    ErrorHub.postError(ErrorTopic.FATAL, failure, error);
    yield put(NestraActions.getInitOperationFailure());
    return;
  }
  yield* waitForDashboard();
});
