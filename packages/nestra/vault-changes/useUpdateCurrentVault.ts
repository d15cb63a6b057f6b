import { useCallback } from 'react';
import { useStore } from 'react-redux';
import { NestraService } from '#service/NestraService.ts';
import type { NestraRootState } from '#state/NestraRootState.ts';
import { NestraActions } from '#state/nestraSlice.ts';

interface UpdateOptions {
  /** The selected vault when left out. */
  vaultId?: number;
  /** Selects the vault. */
  setCurrentVault?: boolean;
  /** What comes after the change, such as the way to the next page. */
  execAfterUpdateVault?: () => void;
}

/**
 * Reads a vault again that was just changed. The change is done by then: when the vault can't be read the customer goes on all the same,
 * so that nobody does it twice, and the dashboard reads it later.
 */
export const useUpdateCurrentVault = () => {
  const store = useStore<NestraRootState>();
  return useCallback(
    async ({ vaultId, setCurrentVault, execAfterUpdateVault }: UpdateOptions = {}): Promise<void> => {
      const { accountSelectedId: accountId, selectedVaultId } = store.getState().appState.nestra;
      const changedId = vaultId ?? selectedVaultId;
      if (accountId !== undefined && changedId) {
        const { data } = await NestraService.getVaultList({ accountId, vaultId: changedId }).catch(() => ({ data: [] }));
        if (setCurrentVault) store.dispatch(NestraActions.updateVaultIdSelected(changedId));
        if (data[0]) store.dispatch(NestraActions.updateVaultDetails({ accountId, vault: data[0] }));
      }
      execAfterUpdateVault?.();
    },
    [store],
  );
};
