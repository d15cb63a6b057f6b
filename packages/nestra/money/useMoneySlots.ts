import { createSelector } from '@reduxjs/toolkit';
import { useSelector } from 'react-redux';
import type { MoneySlot } from '#records/types.ts';
import type { NestraRootState } from '#state/NestraRootState.ts';

const selectMoneySlots = createSelector([({ appState }: NestraRootState) => appState.nestra.operation], ({ accounts, vaults }) => ({
  accounts,
  vaults,
  moneySlots: [...accounts, ...vaults] as readonly MoneySlot[],
}));

/** Who can give or take the money that is being moved: the accounts, then the vaults. */
export const useMoneySlots = () => useSelector(selectMoneySlots);
