import type { PayloadAction } from '@reduxjs/toolkit';
import { call, describeFailure, type Worker } from '@vantor/core/effects';
import type { Action } from 'redux';
import { all, call as run, put, race, take } from 'redux-saga/effects';
import type { PicturedVault } from '#images/getVaultImageCache.ts';
import { VaultImageHelper } from '#images/VaultImageHelper.ts';
import { NestraService } from '#service/NestraService.ts';
import { getCustomImagesAccount } from '#state/customImages.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { select } from './select.ts';

type Request = PayloadAction<{ accountId: number }>;

function* showImage(accountId: number, vault: PicturedVault): Worker {
  const image = yield* call(VaultImageHelper.feedVaultWithImage, vault);
  if (image) yield put(NestraActions.getVaultImageSuccess({ accountId, image }));
}

/** The vaults show at once, and each picture that the device doesn't have follows as it comes. */
function* readDashboard({ payload: { accountId } }: Request): Worker {
  try {
    const dashboard = yield* call(NestraService.getDashboardOperation, { accountId });
    const known = yield* select(({ appState }) => getCustomImagesAccount(accountId, appState.nestra.customImages));
    const vaultsWithImages = yield* call(VaultImageHelper.findKeptImages, dashboard.vaults, known);
    yield put(NestraActions.getDashboardSuccess({ accountId, dashboard, vaultsWithImages }));
    const kept = new Set(vaultsWithImages.map(({ vaultId }) => vaultId));
    yield all(dashboard.vaults.filter(({ id }) => !kept.has(id)).map((vault) => run(showImage, accountId, vault)));
  } catch (error) {
    console.log('Error fetching the dashboard', describeFailure(error));
    yield put(NestraActions.getDashboardFailure());
  }
}

const isOtherAccount = (accountId: number) => (action: Action) =>
  NestraActions.updateAccountIdSelected.match(action) && action.payload !== accountId;

/** The answer selects its account: it is dropped when the customer has chosen another one by then. */
export function* handleGetDashboardOperation(action: Request): Worker {
  yield race([run(readDashboard, action), take(isOtherAccount(action.payload.accountId))]);
}
