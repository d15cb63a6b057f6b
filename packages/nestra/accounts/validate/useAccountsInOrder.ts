import { uniq } from 'es-toolkit';
import { useMemo, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { NestraAccount } from '#records/types.ts';
import { getAccountById } from '#state/accounts.ts';
import type { NestraRootState } from '#state/NestraRootState.ts';
import { selectAccountsWithNestra, selectAccountsWithoutNestra, selectNamedAccount } from '#state/selectors.ts';

const orderOf = (state: NestraRootState): number[] => {
  const accounts = [selectNamedAccount(state), ...selectAccountsWithNestra(state), ...selectAccountsWithoutNestra(state)];
  return uniq(accounts.flatMap((account) => account?.id ?? []));
};

/** All accounts, the selected one first. They keep their places, whatever the customer chooses afterwards. */
export const useAccountsInOrder = (): NestraAccount[] => {
  const store = useStore<NestraRootState>();
  const [order] = useState(() => orderOf(store.getState()));
  const accounts = useSelector(({ appState }: NestraRootState) => appState.nestra.accounts);
  return useMemo(() => order.flatMap((id) => getAccountById(accounts, id) ?? []), [order, accounts]);
};
