import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { RequestState } from '#constants/RequestState.ts';
import { DmmOpenBankingAccountStatus } from '#enums/DmmOpenBankingAccountStatus.ts';
import { OpenBankingAccountsStatus } from '#enums/OpenBankingAccountsStatus.ts';
import { afterFailure } from '../afterFailure.ts';
import { getDmmSuccess } from '../globalActions.ts';
import { normalizeAccounts, normalizeOpenBankingBanks } from '../normalize.ts';
import { unchanged } from '../unchanged.ts';
import type { AccountsReply, AccountsState, GetAccountsResponse, OpenBankingBank } from './types.ts';

export const accountsInitialState: AccountsState = {
  accounts: { normalizedAccounts: { ids: [], data: {} }, requestState: RequestState.LOADING },
  openBankingAccounts: {
    normalizedAccounts: { ids: [], data: {} },
    requestState: RequestState.LOADING,
    openBankingAccountsStatus: OpenBankingAccountsStatus.NoStatus,
  },
  accountsFilteredSelected: [],
  accountsSettings: { isNextCycle: false },
  isOicActive: true,
};

const setRequestStates = (state: AccountsState, requestState: RequestState) => {
  state.accounts.requestState = requestState;
  state.openBankingAccounts.requestState = requestState;
};

/** Takes the accounts of a reply; what is known of the banks stays. */
const storeAccounts = (state: AccountsState, reply: AccountsReply) => {
  state.accounts.normalizedAccounts = normalizeAccounts(reply.accounts);
  state.openBankingAccounts.normalizedAccounts = normalizeAccounts(reply.openBankingAccounts);
  state.openBankingAccounts.openBankingAccountsStatus = reply.openBankingAccountsStatus;
  setRequestStates(state, RequestState.SUCCESS);
};

const setConsentStatus = (state: AccountsState, accountId: string, status: DmmOpenBankingAccountStatus) => {
  const account = state.openBankingAccounts.normalizedAccounts.data[accountId];
  if (account?.status) account.status = status;
};

export const accountsSlice = createSlice({
  name: '@@business-app/dmm/accounts',
  initialState: accountsInitialState,
  reducers: {
    getAccountsRequest: (state) => setRequestStates(state, RequestState.LOADING),
    getAccountsSuccess: (state, { payload }: PayloadAction<GetAccountsResponse>) => storeAccounts(state, payload.payload),
    getAccountsFailure: (state) => setRequestStates(state, afterFailure(state.accounts.normalizedAccounts.ids.length > 0)),
    updateGetAccountsRequestState: (state, { payload }: PayloadAction<RequestState>) => {
      state.accounts.requestState = payload;
    },
    // The accounts stay on screen without the names and logos of their banks.
    getOpenBankingBanksRequest: (state) => {
      state.openBankingAccounts.requestState = RequestState.SUCCESS;
    },
    getOpenBankingBanksSuccess: (state, { payload }: PayloadAction<{ openBankingBanks?: OpenBankingBank[] }>) => {
      if (payload.openBankingBanks) state.openBankingAccounts.extraBankData = normalizeOpenBankingBanks(payload.openBankingBanks);
      state.openBankingAccounts.requestState = RequestState.SUCCESS;
    },
    getOpenBankingBanksFailure: unchanged(),
    updateOpenBankingAccountStatus: (state, { payload }: PayloadAction<{ accountId: string; status: DmmOpenBankingAccountStatus }>) =>
      setConsentStatus(state, payload.accountId, payload.status),
    activateOpenBankingAccounts: (state, { payload }: PayloadAction<string[]>) => {
      for (const accountId of payload) setConsentStatus(state, accountId, DmmOpenBankingAccountStatus.Active);
    },
    updateIsNextCycle: (state, { payload }: PayloadAction<boolean>) => {
      state.accountsSettings.isNextCycle = payload;
    },
    changeAccountsFilteredSelected: (state, { payload }: PayloadAction<string[]>) => {
      state.accountsFilteredSelected = payload;
    },
  },
  extraReducers: (builder) => {
    builder.addCase(getDmmSuccess, (state, { payload: { payload } }) => {
      storeAccounts(state, payload.accounts);
      state.isOicActive = payload.isOicActive ?? true;
    });
  },
});
