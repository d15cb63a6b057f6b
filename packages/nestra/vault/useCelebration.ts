import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useSelectedAccountId } from '#components/useSelectedAccountId.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { selectSelectedVault } from '#state/selectors.ts';
import { isToCelebrate } from './isToCelebrate.ts';

export interface Celebration {
  isOn: boolean;
  end: () => void;
}

/** Whether the selected vault's goal is being celebrated, and what ends that. A vault that is read again without it doesn't. */
export const useCelebration = (): Celebration => {
  const dispatch = useDispatch();
  const accountId = useSelectedAccountId();
  const vault = useSelector(selectSelectedVault);
  const isDue = isToCelebrate(vault);
  const [{ wasDue, isOn }, setCelebration] = useState({ wasDue: isDue, isOn: isDue });
  if (isDue !== wasDue) setCelebration({ wasDue: isDue, isOn: isOn || isDue });
  const end = () => {
    setCelebration({ wasDue, isOn: false });
    if (vault) dispatch(NestraActions.noteCelebrationSeen({ accountId, vaultId: vault.id }));
  };
  return { isOn, end };
};
