import { isAnyOf } from '@reduxjs/toolkit';
import { call, type Worker } from '@vantor/core/effects';
import { readOrEndFlow, restartOn, untilRead } from '@vantor/core/reads';
import type { Action } from 'redux';
import { all, call as run, put, race, take } from 'redux-saga/effects';
import type { PicturedVault } from '#images/getVaultImageCache.ts';
import { VaultImageHelper } from '#images/VaultImageHelper.ts';
import { NestraService } from '#service/NestraService.ts';
import { getAccountById } from '#state/accounts.ts';
import { getCustomImagesAccount } from '#state/customImages.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { select } from './select.ts';

type DashboardRequest = ReturnType<typeof NestraActions.getDashboardRequest>;

/** Vaults are named after their categories. */
function* untilCategoriesAreKnown(): Worker {
  while (!(yield* select(({ appState }) => appState.nestra.categories)))
    yield take(NestraActions.getCategoriesImagesNamesSuggestionsSuccess);
}

function* selectKeptImages(accountId: number) {
  return yield* select(({ appState }) => getCustomImagesAccount(accountId, appState.nestra.customImages));
}

function* showVaults({ payload: { accountId } }: DashboardRequest): Worker {
  const dashboard = yield* call(NestraService.getDashboardOperation, { accountId });
  const vaultsWithImages = yield* call(VaultImageHelper.findKeptImages, dashboard.vaults, yield* selectKeptImages(accountId));
  yield* untilCategoriesAreKnown();
  yield put(NestraActions.getDashboardSuccess({ accountId, dashboard, vaultsWithImages }));
}

/** The pictures on their way, each with its vault. */
const awaited = new Set<string>();

function* showImage(accountId: number, vault: PicturedVault): Worker {
  const picture = `${vault.id} ${vault.imageId}`;
  if (awaited.has(picture)) return;
  awaited.add(picture);
  try {
    const image = yield* call(VaultImageHelper.feedVaultWithImage, vault);
    if (image) yield put(NestraActions.getVaultImageSuccess({ accountId, image }));
  } finally {
    awaited.delete(picture);
  }
}

/** Those vaults' own pictures that the device doesn't have. */
function* showMissingImages(accountId: number, vaults: readonly PicturedVault[]): Worker {
  const kept = yield* selectKeptImages(accountId);
  const isMissing = ({ id, imageId }: PicturedVault) => !kept.some((image) => image.vaultId === id && image.imageId === imageId);
  yield all(vaults.filter(isMissing).map((vault) => run(showImage, accountId, vault)));
}

/** Another device may have given the vault another picture. */
export const handleUpdateVaultDetails = ({ payload }: ReturnType<typeof NestraActions.updateVaultDetails>): Worker =>
  showMissingImages(payload.accountId, [payload.vault]);

const { updateAccountIdSelected, updateVaultIdSelected, getInitOperationRequest } = NestraActions;
const isMove = isAnyOf(updateAccountIdSelected, updateVaultIdSelected, getInitOperationRequest);

/** Ends when the customer chooses another account, goes on with a vault of the one that is still selected, or starts again. */
function* untilLeft(accountId: number): Worker<true> {
  let selectedId: number | undefined;
  do {
    yield take(isMove);
    selectedId = yield* select(({ appState }) => appState.nestra.accountSelectedId);
  } while (selectedId === accountId);
  return true;
}

const reading = { read: showVaults, failure: () => NestraActions.getDashboardFailure(), message: 'Error fetching the dashboard' };
const openDashboard = readOrEndFlow(reading);
const renewDashboard = untilRead(reading);

const { getVaultRequest, noteVaultClosed, noteOutcomeUnknown, updateVaultsOrder } = NestraActions;
const isChange = isAnyOf(getVaultRequest, noteVaultClosed, noteOutcomeUnknown, updateVaultsOrder);
const isChangeInAccount = (event: Action, { payload }: DashboardRequest) =>
  isChange(event) && event.payload.accountId === payload.accountId;

const readDashboard = restartOn(isChangeInAccount)(function* (request: DashboardRequest): Worker {
  const hasOne = (yield* select(({ appState }) => appState.nestra.balance)) !== undefined;
  yield* (hasOne ? renewDashboard : openDashboard)(request);
});

/** The answer selects its account: a customer who has gone on with another one keeps that. */
export function* handleGetDashboardOperation(request: DashboardRequest): Worker {
  const { accountId } = request.payload;
  const [, isLeft] = (yield race([run(readDashboard, request), run(untilLeft, accountId)])) as unknown[];
  if (isLeft) return;
  yield* showMissingImages(accountId, yield* select(({ appState }) => getAccountById(appState.nestra.accounts, accountId)?.vaults ?? []));
}
