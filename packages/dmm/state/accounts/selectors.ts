import { createSelector } from '@reduxjs/toolkit';
import { keyBy } from 'es-toolkit';
import { RequestState } from '#constants/RequestState.ts';
import { getSelectedCycleId } from '../base/selectors.ts';
import { createListSelector } from '../createListSelector.ts';
import { getContextCycles } from '../cycles/selectors.ts';
import type { DmmRootState } from '../DmmRootState.ts';
import type { NormalizedCollection } from '../normalize.ts';
import { perArgument } from '../perArgument.ts';
import { getSelectedAccountsIds } from './getAllAccountsFromCycles.ts';
import type { AccountData, DmmAccount, DmmOpenBankingAccount, OpenBankingAccounts, OpenBankingBank, OwnAccounts } from './types.ts';

export const selectAccountsEntireState = ({ appState }: DmmRootState) => appState.dmm.accounts;
export const getAccounts = (state: DmmRootState) => selectAccountsEntireState(state).accounts;
export const getAccountsRequestState = (state: DmmRootState) => getAccounts(state).requestState;
export const getOpenBankingAccounts = (state: DmmRootState) => selectAccountsEntireState(state).openBankingAccounts;
export const getOpenBankingAccountsRequestState = (state: DmmRootState) => getOpenBankingAccounts(state).requestState;
export const getOpenBankingAccountsStatus = (state: DmmRootState) => getOpenBankingAccounts(state).openBankingAccountsStatus;
export const getOpenBankingAccountIds = (state: DmmRootState) => getOpenBankingAccounts(state).normalizedAccounts.ids;
export const getAccountsSettings = (state: DmmRootState) => selectAccountsEntireState(state).accountsSettings;
export const getIsOicActive = (state: DmmRootState) => selectAccountsEntireState(state).isOicActive;
export const getAccountsFilteredSelected = (state: DmmRootState) => selectAccountsEntireState(state).accountsFilteredSelected;

interface LoadedAccounts<Account> {
  normalizedAccounts: NormalizedCollection<Account>;
  requestState: RequestState;
}

/** The ids of the accounts that pass the test; none until the accounts are there. */
const idsWhere = <Account>({ normalizedAccounts, requestState }: LoadedAccounts<Account>, test: (account: Account) => boolean) => {
  if (requestState !== RequestState.SUCCESS) return [];
  return normalizedAccounts.ids.filter((id) => {
    const account = normalizedAccounts.data[id];
    return account !== undefined && test(account);
  });
};

const isUsable = (account: DmmOpenBankingAccount) => account.isVisibleAccount && account.isActiveAccount;

export const selectSelectedAccounts = createListSelector([getAccounts], (accounts) =>
  idsWhere(accounts, (account) => account.isSelectedAccount && account.isVisibleAccount),
);
export const selectVisibleAccountsIdx = createListSelector([getAccounts], (accounts) =>
  idsWhere(accounts, (account) => account.isVisibleAccount),
);
export const selectSelectedOpenBankingAccounts = createListSelector([getOpenBankingAccounts], (accounts) =>
  idsWhere(accounts, (account) => account.isSelectedAccount && isUsable(account)),
);
export const selectVisibleAndActiveOpenBankingAccounts = createListSelector([getOpenBankingAccounts], (accounts) =>
  idsWhere(accounts, isUsable),
);

const isExpired = ({ expirationDateTimeUtc }: DmmOpenBankingAccount) =>
  expirationDateTimeUtc !== undefined && Date.parse(expirationDateTimeUtc) < Date.now();

/** The ids of one section of the accounts pages. */
export const selectAccountsToDisplayOnUpdateAccounts = perArgument(
  ({ isOpenBankingAccount, hideExpiredOic }: { isOpenBankingAccount?: boolean; hideExpiredOic?: boolean }) =>
    isOpenBankingAccount
      ? createListSelector([getOpenBankingAccounts], (accounts) =>
          idsWhere(accounts, (account) => account.isVisibleAccount && !(hideExpiredOic && isExpired(account))),
        )
      : selectVisibleAccountsIdx,
);

/** The bank of an account at another bank; nothing for the customer's accounts here, or while the banks aren't known. */
const findBank = ({ normalizedAccounts, extraBankData }: OpenBankingAccounts, accountId: string) => {
  const bankCode = normalizedAccounts.data[accountId]?.bankCode;
  return bankCode ? extraBankData?.[bankCode] : undefined;
};

const withBank = (account: DmmOpenBankingAccount, bank?: OpenBankingBank): AccountData => ({
  ...account,
  bankName: bank?.name,
  image: bank?.logoUrl,
});

const toAccountsData = (own: OwnAccounts, openBanking: OpenBankingAccounts, isOicActive: boolean): AccountData[] => {
  const ownAccounts = Object.values(own.normalizedAccounts.data);
  if (!isOicActive) return ownAccounts;
  const otherAccounts = Object.values(openBanking.normalizedAccounts.data);
  return [...ownAccounts, ...otherAccounts.map((account) => withBank(account, findBank(openBanking, account.id)))];
};

const selectAllAccountsData = createSelector([getAccounts, getOpenBankingAccounts, getIsOicActive], (own, openBanking, isOicActive) => {
  const areLoaded = own.requestState === RequestState.SUCCESS && openBanking.requestState === RequestState.SUCCESS;
  return areLoaded ? toAccountsData(own, openBanking, isOicActive) : [];
});

/** The accounts with these ids, in their order, or every account; none until all are there. */
export const selectAccountsData = perArgument((accountIds?: string[]) =>
  accountIds
    ? createSelector([selectAllAccountsData], (accounts) => {
        const accountsById = keyBy(accounts, ({ id }) => id);
        return accountIds.flatMap((id) => accountsById[id] ?? []);
      })
    : selectAllAccountsData,
);

/** The accounts that the selected cycle analyses, less those at other banks that can't be used. */
export const selectVisibleAccountsByCycle = createListSelector(
  [getAccounts, getContextCycles, getSelectedCycleId, getOpenBankingAccounts, getIsOicActive],
  (own, contextCycles, selectedCycleId, openBanking, isOicActive) => {
    const accounts = contextCycles.data[selectedCycleId]?.accounts ?? [];
    return accounts.flatMap(({ accountId }): (DmmAccount | DmmOpenBankingAccount)[] => {
      const ownAccount = own.normalizedAccounts.data[accountId];
      if (ownAccount) return [ownAccount];
      const otherAccount = openBanking.normalizedAccounts.data[accountId];
      return otherAccount && isOicActive && isUsable(otherAccount) ? [otherAccount] : [];
    });
  },
);

export const selectAccountDataById = (state: DmmRootState, { accountId }: { accountId: string }) =>
  getAccounts(state).normalizedAccounts.data[accountId];

const getBank = (state: DmmRootState, accountId: string) => findBank(getOpenBankingAccounts(state), accountId);

export const selectOpenBankingAccountDataById = perArgument(({ accountId }: { accountId: string }) =>
  createSelector(
    [(state) => getOpenBankingAccounts(state).normalizedAccounts.data[accountId], (state) => getBank(state, accountId)],
    (account, extraData) => ({ account, extraData }),
  ),
);

/** The name and logo of the bank of an account at another bank, when both are known. */
export const selectTransactionOpenBankingData = perArgument((accountId: string) =>
  createSelector([(state) => getBank(state, accountId)], (bank) =>
    bank?.name && bank.logoUrl ? { bankName: bank.name, bankLogo: bank.logoUrl } : undefined,
  ),
);
export const selectAccountOpenBankingData = (state: DmmRootState, { accountId }: { accountId: string }) =>
  selectTransactionOpenBankingData(state, accountId);

/** Those of the given accounts that no other account manages. */
export const selectAccountsWithoutManagementAccounts = perArgument(({ accountsIds = [] }: { accountsIds?: string[] }) =>
  createListSelector([getAccounts], ({ normalizedAccounts, requestState }) => {
    if (requestState !== RequestState.SUCCESS) return [];
    return accountsIds.filter((id) => {
      const account = normalizedAccounts.data[id];
      return account && !account.managementAccountId;
    });
  }),
);

export const selectAccountsCycles = perArgument(({ cyclesIds }: { cyclesIds: string[] }) =>
  createListSelector([getContextCycles, getAccounts], (contextCycles, { normalizedAccounts }) =>
    getSelectedAccountsIds(contextCycles, cyclesIds, normalizedAccounts),
  ),
);
