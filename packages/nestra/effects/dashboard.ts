import { isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import { call, describeFailure, type Worker } from '@vantor/core/effects';
import type { Action } from 'redux';
import { all, call as run, put, race, take } from 'redux-saga/effects';
import type { PicturedVault } from '#images/getVaultImageCache.ts';
import { VaultImageHelper } from '#images/VaultImageHelper.ts';
import { NestraService } from '#service/NestraService.ts';
import { getCustomImagesAccount } from '#state/customImages.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { select } from './select.ts';

function* showImage(accountId: number, vault: PicturedVault): Worker {
  const image = yield* call(VaultImageHelper.feedVaultWithImage, vault);
  if (image) yield put(NestraActions.getVaultImageSuccess({ accountId, image }));
}

/** Vaults are named after their categories. */
function* untilCategoriesAreKnown(): Worker {
  while (!(yield* select(({ appState }) => appState.nestra.categories)))
    yield take(NestraActions.getCategoriesImagesNamesSuggestionsSuccess);
}

/** Shows the vaults, and answers those whose own picture the device doesn't have. */
function* showVaults(accountId: number): Worker<PicturedVault[]> {
  const dashboard = yield* call(NestraService.getDashboardOperation, { accountId });
  const known = yield* select(({ appState }) => getCustomImagesAccount(accountId, appState.nestra.customImages));
  const vaultsWithImages = yield* call(VaultImageHelper.findKeptImages, dashboard.vaults, known);
  yield* untilCategoriesAreKnown();
  yield put(NestraActions.getDashboardSuccess({ accountId, dashboard, vaultsWithImages }));
  const kept = new Set(vaultsWithImages.map(({ vaultId }) => vaultId));
  return dashboard.vaults.filter(({ id }) => !kept.has(id));
}

const { updateAccountIdSelected, updateVaultIdSelected, getInitOperationRequest, updateVaultDetails, updateVaultsOrder } = NestraActions;
const isMove = isAnyOf(updateAccountIdSelected, updateVaultIdSelected, getInitOperationRequest);

/** Ends when the customer chooses another account, goes on with a vault of the one that is still selected, or starts again. */
function* untilLeft(accountId: number): Worker {
  let selectedId: number | undefined;
  do {
    yield take(isMove);
    selectedId = yield* select(({ appState }) => appState.nestra.accountSelectedId);
  } while (selectedId === accountId);
}

const isChange = isAnyOf(updateVaultDetails, updateVaultsOrder);
const isChangeIn = (accountId: number) => (action: Action) => isChange(action) && action.payload.accountId === accountId;

/** The answer selects its account: a customer who has gone on with another one keeps that. What was read before a change is read again. */
export function* handleGetDashboardOperation({ payload: { accountId } }: PayloadAction<{ accountId: number }>): Worker {
  try {
    let outcome: { vaults?: PicturedVault[]; change?: Action };
    do {
      outcome = (yield race({
        vaults: run(showVaults, accountId),
        change: take(isChangeIn(accountId)),
        isLeft: run(untilLeft, accountId),
      })) as typeof outcome;
    } while (outcome.change);
    yield all((outcome.vaults ?? []).map((vault) => run(showImage, accountId, vault)));
  } catch (error) {
    console.log('Error fetching the dashboard', describeFailure(error));
    yield put(NestraActions.getDashboardFailure());
  }
}
