import { createSelector } from '@reduxjs/toolkit';
import { orderBy } from 'es-toolkit';
import { useSelector } from 'react-redux';
import type { MoneySlot } from '#records/types.ts';
import type { NestraRootState } from '#state/NestraRootState.ts';

const selectMoneySlots = createSelector(
  [({ appState }: NestraRootState) => appState.nestra.operation, ({ appState }: NestraRootState) => appState.nestra.accountSelectedId],
  ({ accounts, vaults }, ownId) => {
    const sorted = orderBy(accounts, [({ id }) => id === ownId], ['desc']);
    return { accounts: sorted, vaults, moneySlots: [...sorted, ...vaults] as readonly MoneySlot[] };
  },
);

/** Who can give or take the money that is being moved: the accounts, the vaults' own one first, then the vaults. */
export const useMoneySlots = () => useSelector(selectMoneySlots);
