import type { PayloadAction } from '@reduxjs/toolkit';
import { call, describeFailure, type Worker } from '@vantor/core/effects';
import { ErrorHub, ErrorTopic } from '@vantor/core/errors';
import { AccountImageHelper } from '@vantor/core/screen-kit/images';
import { put } from 'redux-saga/effects';
import { NestraService } from '#service/NestraService.ts';
import { hasDashboard } from '#state/hasDashboard.ts';
import { type InitRequest, NestraActions } from '#state/nestraSlice.ts';
import { withLoading } from './withLoading.ts';

/** Without an answer there is nothing to show: whatever the reason, the flow ends. */
export const handleGetInitOperation = withLoading(function* ({ payload: { accountId } }: PayloadAction<InitRequest>): Worker {
  try {
    const initOperation = yield* call(NestraService.getInitOperation);
    const accounts = initOperation.accountsInformation.map(({ account }) => ({ id: account.id }));
    if (accounts.length === 0 && initOperation.blockingReasons.length === 0) throw new Error('The customer has no accounts');
    // The dashboard needs them first; they come beside the pictures.
    if (hasDashboard(initOperation)) yield put(NestraActions.getCategoriesImagesNamesSuggestionsRequest());
    const images = yield* call(AccountImageHelper.feedAccountsWithImages, accounts);
    yield put(NestraActions.getInitOperationSuccess({ accountId, initOperation, images }));
  } catch (error) {
    const failure = describeFailure(error);
    console.log('Error starting the savings vaults', failure);
    ErrorHub.postError(ErrorTopic.FATAL, failure, error);
    yield put(NestraActions.getInitOperationFailure());
  }
});
