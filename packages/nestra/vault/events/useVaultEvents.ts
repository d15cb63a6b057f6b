import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useMemo } from 'react';
import { useDispatch } from 'react-redux';
import { useSelectedAccountId } from '#components/useSelectedAccountId.ts';
import type { Vault } from '#records/types.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { useUpdateCurrentVault } from '#vault-changes/useUpdateCurrentVault.ts';
import { getLastBalance, getTransactionsSectionsList } from './getTransactionsSectionsList.ts';

/**
 * Reads a vault's events: the new ones whenever the customer comes to its page, older ones on demand. When they tell of another balance than
 * the vault's, that is read again, and the accounts' balances with it.
 */
export const useVaultEvents = ({ id: vaultId, balance, events }: Vault) => {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const accountId = useSelectedAccountId();
  const { eventGroup, paginationInf, failed } = events;
  const hasNone = paginationInf.pageNumber === 0;

  const readNewer = () => dispatch(NestraActions.getVaultEventsOnRefreshRequest({ accountId, vaultId }));
  const readOlder = () => dispatch(NestraActions.getVaultEventsRequest({ accountId, vaultId }));
  const read = useEffectEvent(() => (hasNone ? readOlder() : readNewer()));
  useEffect(() => {
    if (isFocused) read();
  }, [isFocused, accountId, vaultId]);

  const rows = useMemo(() => getTransactionsSectionsList(eventGroup), [eventGroup]);
  const lastBalance = getLastBalance(rows);
  const updateVault = useUpdateCurrentVault();
  const catchUp = useEffectEvent(() => {
    if (lastBalance === undefined || lastBalance === balance) return;
    void updateVault({ vaultId, withBalances: true });
  });
  useEffect(() => {
    if (isFocused) catchUp();
  }, [isFocused, lastBalance]);

  return {
    rows,
    readNewer,
    readOlder,
    failed,
    hasNext: paginationInf.hasNextPage,
    /** The first ones are read by themselves. */
    canReadOn: paginationInf.hasNextPage && !hasNone && failed !== 'older',
  };
};
