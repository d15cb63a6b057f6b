import { useMemo } from 'react';
import { useDispatch } from 'react-redux';
import { useSelectedAccountId } from '#components/useSelectedAccountId.ts';
import type { Vault } from '#records/types.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { useRenewal } from '#vault-changes/useRenewal.ts';
import { getTransactionsSectionsList } from './getTransactionsSectionsList.ts';

/** Reads a vault's events: the new ones by itself, older ones on demand. */
export const useVaultEvents = ({ id: vaultId, events }: Vault) => {
  const dispatch = useDispatch();
  const accountId = useSelectedAccountId();
  const { eventGroup, paginationInf, failed } = events;
  const hasNone = paginationInf.pageNumber === 0;

  const readNewer = () => dispatch(NestraActions.getVaultEventsOnRefreshRequest({ accountId, vaultId }));
  const readOlder = () => dispatch(NestraActions.getVaultEventsRequest({ accountId, vaultId }));
  useRenewal(hasNone ? readOlder : readNewer, vaultId);

  const rows = useMemo(() => getTransactionsSectionsList(eventGroup), [eventGroup]);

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
