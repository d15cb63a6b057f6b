import type { PayloadAction } from '@reduxjs/toolkit';
import { call, detach, type Worker } from '@vantor/core/effects';
import { createPersistentReader, readOrEndFlow, untilRead } from '@vantor/core/reads';
import { put } from 'redux-saga/effects';
import { ExcludedOperationsEnum } from '#enums/ExcludedOperationsEnum.ts';
import { GetDmmAction } from '#enums/GetDmmAction.ts';
import { OperationEnum } from '#enums/OperationEnum.ts';
import { WidgetType } from '#enums/WidgetType.ts';
import { addAccountImages } from '#service/addAccountImages.ts';
import { DMMService } from '#service/DMMService.ts';
import type { AccountsReply, DmmOpenBankingAccount, GetAccountsResponse } from '#state/accounts/types.ts';
import { getAccountsFilteredSelected } from '#state/accounts/selectors.ts';
import { DMMActions } from '#state/actions.ts';
import { getAction, selectHasFeature } from '#state/base/selectors.ts';
import type { GetDmmResponse } from '#state/GetDmmResponse.ts';
import { isQuiet } from '#state/quietly.ts';
import { runSideEffectOperations } from './sideEffects.ts';
import { select } from './select.ts';

type DmmRequest = ReturnType<typeof DMMActions.global.getDmmRequest>;

const { accounts, base, global } = DMMActions;

const withoutBudgets = (widgets?: WidgetType[]) => widgets?.filter((widget) => widget !== WidgetType.Budgets);

/** Leaves out what the user's profile excludes. */
const adaptToProfile = (payload: GetDmmResponse['payload'], hasBudgets: boolean): GetDmmResponse['payload'] => {
  if (payload.action !== GetDmmAction.DASHBOARD || !payload.widgets || hasBudgets) return payload;
  const { userWidgets, availableWidgets } = payload.widgets;
  return { ...payload, widgets: { userWidgets: withoutBudgets(userWidgets), availableWidgets: withoutBudgets(availableWidgets) } };
};

/** The names and logos of the other banks are read once. */
function* requestMissingBanks(openBankingAccounts: DmmOpenBankingAccount[] = []): Worker {
  const banks = yield* select(({ appState }) => appState.dmm.accounts.openBankingAccounts.extraBankData);
  if (openBankingAccounts.length > 0 && !banks) yield put(accounts.getOpenBankingBanksRequest());
}

function* loadDashboard(request: DmmRequest): Worker {
  const { payload } = request;
  const filterAccountIds = payload.filterAccountIds ?? (yield* select(getAccountsFilteredSelected));
  const reply = yield* call(DMMService.getDMM, { isRefreshing: payload.showLoading, filterAccountIds });
  const dashboard = adaptToProfile(reply.payload, yield* select(selectHasFeature(ExcludedOperationsEnum.BUDGETS)));
  const pictured = yield* call(addAccountImages, dashboard.accounts);
  yield* requestMissingBanks(pictured.openBankingAccounts);
  yield put(global.getDmmSuccess({ ...reply, payload: { ...dashboard, accounts: pictured } }));

  const operations = reply.sideEffectOperations?.filter(
    ({ operation }) => !pictured.accounts || operation !== OperationEnum.GetAccountsOperation,
  );
  if (operations) yield* detach(runSideEffectOperations, operations, isQuiet(request));
}

const loading = { read: loadDashboard, failure: () => base.getDmmFailure(), message: 'Error fetching getUserData' };
const openDashboard = readOrEndFlow(loading);
const reloadDashboard = untilRead(loading);

export function* handleGetDmm(request: DmmRequest): Worker {
  yield* ((yield* select(getAction)) ? reloadDashboard : openDashboard)(request);
}

export const handleGetAccounts = untilRead({
  *read() {
    const reply = yield* call(DMMService.getAccounts);
    yield* requestMissingBanks(reply.payload.openBankingAccounts);
    const payload: AccountsReply = yield* call(addAccountImages, reply.payload);
    yield put(accounts.getAccountsSuccess({ payload }));
  },
  failure: () => accounts.getAccountsFailure(),
  message: 'catch error accounts ',
});

/** The account pages store accounts that they have read themselves. */
export function* handleGetAccountsSuccess({ payload }: PayloadAction<GetAccountsResponse>): Worker {
  yield* requestMissingBanks(payload.payload.openBankingAccounts);
}

export const handleGetOpenBankingBanks = createPersistentReader({
  read: DMMService.getOpenBankingBanks,
  success: ({ payload }) => accounts.getOpenBankingBanksSuccess({ openBankingBanks: payload.openBankingBanks }),
  failure: () => accounts.getOpenBankingBanksFailure(),
  message: 'Error fetching getOpenBankingBanks',
});
