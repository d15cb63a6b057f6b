import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useSelectedAccountId } from '#components/useSelectedAccountId.ts';
import type { NestraRootState } from '#state/NestraRootState.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { selectVaults } from '#state/selectors.ts';

/** Reads what a page shows `of` something whenever the customer comes to it, and whenever it may have changed since. */
export const useRenewal = (read: () => void, of?: number): void => {
  const isFocused = useIsFocused();
  const renewals = useSelector(({ appState }: NestraRootState) => appState.nestra.renewals);
  const readNow = useEffectEvent(read);
  useEffect(() => {
    if (isFocused) readNow();
  }, [isFocused, renewals, of]);
};

/** Reads the accounts' balances, if they are old, whenever the vaults have been read. */
export const useRenewedBalances = (): void => {
  const dispatch = useDispatch();
  const { isFocused } = useNavigation();
  const areOld = useSelector(({ appState }: NestraRootState) => appState.nestra.areBalancesOld);
  const vaults = useSelector(selectVaults);
  const renew = useEffectEvent(() => {
    if (areOld && isFocused()) dispatch(NestraActions.getBalancesRequest(isFocused));
  });
  useEffect(() => renew(), [vaults]);
};

/** For a page that is about one of the selected account's vaults. */
export const useRenewedVaults = (): void => {
  const dispatch = useDispatch();
  const accountId = useSelectedAccountId();
  useRenewal(() => dispatch(NestraActions.getDashboardRequest({ accountId })), accountId);
  useRenewedBalances();
};
