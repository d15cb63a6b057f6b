import { sleep } from '@vantor/core/utilities';
import { useCallback } from 'react';
import { useStore } from 'react-redux';
import type { NestraRootState } from '#state/NestraRootState.ts';
import { NestraActions } from '#state/nestraSlice.ts';

interface UpdateOptions {
  /** The selected vault when left out. */
  vaultId?: number;
  /** Selects the vault. */
  setCurrentVault?: boolean;
  /** Nothing is known to have changed: what is shown holds until the answer. */
  isMereCheck?: boolean;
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
    async ({ vaultId, setCurrentVault, isMereCheck, execAfterUpdateVault }: UpdateOptions = {}): Promise<void> => {
      const { accountSelectedId: accountId, selectedVaultId } = store.getState().appState.nestra;
      const changedId = vaultId ?? selectedVaultId;
      if (accountId !== undefined && changedId) {
        const changed = { accountId, vaultId: changedId };
        const reading = new Promise<true>((resolve) => {
          store.dispatch(NestraActions.getVaultRequest(changed, { onTried: () => resolve(true), isMereCheck }));
        });
        const isInTime = await Promise.race([reading, sleep(PATIENCE)]);
        if (!isInTime) store.dispatch(NestraActions.noteVaultLate(changed));
        if (setCurrentVault) store.dispatch(NestraActions.updateVaultIdSelected(changedId));
      }
      execAfterUpdateVault?.();
    },
    [store],
  );
};
