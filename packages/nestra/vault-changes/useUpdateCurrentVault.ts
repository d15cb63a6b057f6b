import { sleep } from '@vantor/core/utilities';
import { compact } from 'es-toolkit';
import { useCallback } from 'react';
import { useStore } from 'react-redux';
import type { Action } from 'redux';
import type { NestraRootState } from '#state/NestraRootState.ts';
import { NestraActions, type OnTried } from '#state/nestraSlice.ts';

interface UpdateOptions {
  /** The selected vault when left out. */
  vaultId?: number;
  /** Selects the vault. */
  setCurrentVault?: boolean;
  /** The change has moved money of the accounts, too: what they hold is read again. */
  withBalances?: boolean;
  /** What comes after the change, such as the way to the next page. */
  execAfterUpdateVault?: () => void;
}

/** How long the customer waits for a vault. */
const PATIENCE = 5000;

/**
 * Reads a vault again that was just changed. The change is done by then: when the vault can't be read, or not soon, the customer goes on all
 * the same, so that nobody does it twice, and it is shown once the service answers.
 */
export const useUpdateCurrentVault = () => {
  const store = useStore<NestraRootState>();
  return useCallback(
    async ({ vaultId, setCurrentVault, withBalances, execAfterUpdateVault }: UpdateOptions = {}): Promise<void> => {
      const { accountSelectedId: accountId, selectedVaultId } = store.getState().appState.nestra;
      const changedId = vaultId ?? selectedVaultId;
      const changed = accountId !== undefined && changedId ? { accountId, vaultId: changedId } : undefined;
      const read = (request: (onTried: OnTried) => Action) => new Promise<void>((onTried) => void store.dispatch(request(onTried)));
      const readings = compact([
        changed && read((onTried) => NestraActions.getVaultRequest(changed, onTried)),
        withBalances && read(NestraActions.getBalancesRequest),
      ]);
      const isInTime = await Promise.race([Promise.all(readings).then(() => true), sleep(PATIENCE)]);
      if (changed && !isInTime) store.dispatch(NestraActions.noteVaultLate(changed));
      if (setCurrentVault && changed) store.dispatch(NestraActions.updateVaultIdSelected(changed.vaultId));
      execAfterUpdateVault?.();
    },
    [store],
  );
};
