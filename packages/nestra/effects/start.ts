import type { PayloadAction } from '@reduxjs/toolkit';
import { call } from '@vantor/core/effects';
import { readOrEndFlow } from '@vantor/core/reads';
import { AccountImageHelper } from '@vantor/core/screen-kit/images';
import { put } from 'redux-saga/effects';
import { NestraService } from '#service/NestraService.ts';
import { hasDashboard } from '#state/hasDashboard.ts';
import { type InitRequest, NestraActions } from '#state/nestraSlice.ts';
import { withLoading } from './withLoading.ts';

export const handleGetInitOperation = withLoading(
  readOrEndFlow({
    *read({ payload: { accountId } }: PayloadAction<InitRequest>) {
      const initOperation = yield* call(NestraService.getInitOperation);
      const accounts = initOperation.accountsInformation.map(({ account }) => ({ id: account.id }));
      if (accounts.length === 0 && initOperation.blockingReasons.length === 0) throw new Error('The customer has no accounts');
      // The dashboard needs them first; they come beside the pictures.
      if (hasDashboard(initOperation)) yield put(NestraActions.getCategoriesImagesNamesSuggestionsRequest());
      const [images, lostChanges] = yield* call(() =>
        Promise.all([AccountImageHelper.feedAccountsWithImages(accounts), NestraService.getLostChanges()]),
      );
      yield put(NestraActions.getInitOperationSuccess({ accountId, initOperation, images }));
      // Told before the first page reads its vaults: the bank may still be at work on what an earlier launch has sent.
      for (const lost of lostChanges) yield put(NestraActions.noteOutcomeUnknown({ accountId: lost.accountId }));
    },
    failure: () => NestraActions.getInitOperationFailure(),
    message: 'Error starting the savings vaults',
  }),
);
