import { toCalendarDay } from '@component-factory/base/dates';
import { createSelector } from '@reduxjs/toolkit';
import { DefaultCategories } from '#enums/DefaultCategories.ts';
import type { Vault } from '#records/types.ts';
import { accountsWithNestra, accountsWithoutNestra, getAccountById } from './accounts.ts';
import { getCustomImagesAccount } from './customImages.ts';
import type { NestraRootState } from './NestraRootState.ts';

const NO_VAULTS: Vault[] = [];

const selectNestra = ({ appState }: NestraRootState) => appState.nestra;
const selectAccounts = (state: NestraRootState) => selectNestra(state).accounts;

export const selectCustomImages = (state: NestraRootState) => selectNestra(state).customImages;
export const selectCustomerName = (state: NestraRootState) => selectNestra(state).customerInformation?.shortName ?? '';

export const selectSelectedAccount = (state: NestraRootState) =>
  getAccountById(selectAccounts(state), selectNestra(state).accountSelectedId);
/** The account that the customer has chosen, until its vaults are there. */
export const selectAwaitedAccount = (state: NestraRootState) => getAccountById(selectAccounts(state), selectNestra(state).awaitedAccountId);
/** The account that the dashboard names, and with which the customer goes on from there. */
export const selectNamedAccount = (state: NestraRootState) => selectAwaitedAccount(state) ?? selectSelectedAccount(state);
export const selectVaults = (state: NestraRootState) => selectSelectedAccount(state)?.vaults ?? NO_VAULTS;
export const selectSelectedVault = (state: NestraRootState) =>
  selectVaults(state).find(({ id }) => id === selectNestra(state).selectedVaultId);
export const selectAccountsWithNestra = createSelector([selectAccounts], accountsWithNestra);
export const selectAccountsWithoutNestra = createSelector([selectAccounts], accountsWithoutNestra);

/** The category of goals that are told later: their picture, and names for them. */
export const selectDecideLater = (state: NestraRootState) => selectNestra(state).categories?.default.data[DefaultCategories.DecideLater];

/** The customer's own pictures of the selected account's vaults. */
export const selectCustomImagesVaultsByAccountId = (state: NestraRootState) =>
  getCustomImagesAccount(selectNestra(state).accountSelectedId, selectCustomImages(state));

export const selectBankHolidaysDates = createSelector([(state: NestraRootState) => selectNestra(state).bankHolidays], (holidays = []) =>
  holidays.flatMap(({ date }) => (date ? [toCalendarDay(date)] : [])),
);

/** The banners of the selected vault; nothing until they are read. */
export const selectVaultDisclaimers = createSelector(
  [(state: NestraRootState) => selectNestra(state).disclaimers, (state: NestraRootState) => selectNestra(state).selectedVaultId ?? 0],
  (disclaimers, vaultId) => disclaimers?.filter(({ vaults }) => vaults.includes(vaultId)),
);
