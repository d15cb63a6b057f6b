import { sleep } from '@vantor/core/utilities';
import { useCallback } from 'react';
import { useStore } from 'react-redux';
import type { Store } from 'redux';
import { NestraService } from '#service/NestraService.ts';
import type { NestraRootState } from '#state/NestraRootState.ts';
import { NestraActions, type OfVault } from '#state/nestraSlice.ts';

interface UpdateOptions {
  /** The selected vault when left out. */
  vaultId?: number;
  /** Selects the vault. */
  setCurrentVault?: boolean;
  /** What comes after the change, such as the way to the next page. */
  execAfterUpdateVault?: () => void;
}

/** How long the customer waits for a vault. */
const PATIENCE = 5000;

/** The latest reading of each vault: the answer to an earlier one, which may come after it, no longer counts. */
const readings = new Map<number, symbol>();

const readVault = async (store: Store<NestraRootState>, { accountId, vaultId }: OfVault): Promise<void> => {
  const reading = Symbol('reading');
  readings.set(vaultId, reading);
  try {
    const { data } = await NestraService.getVaultList({ accountId, vaultId });
    if (data[0] && readings.get(vaultId) === reading) store.dispatch(NestraActions.updateVaultDetails({ accountId, vault: data[0] }));
  } catch {
    // The service has logged it, and the dashboard reads the vault later.
  }
};

/**
 * Reads a vault again that was just changed. The change is done by then: when the vault can't be read, or not soon, the customer goes on all
 * the same, so that nobody does it twice.
 */
export const useUpdateCurrentVault = () => {
  const store = useStore<NestraRootState>();
  return useCallback(
    async ({ vaultId, setCurrentVault, execAfterUpdateVault }: UpdateOptions = {}): Promise<void> => {
      const { accountSelectedId: accountId, selectedVaultId } = store.getState().appState.nestra;
      const changedId = vaultId ?? selectedVaultId;
      if (accountId !== undefined && changedId) {
        await Promise.race([readVault(store, { accountId, vaultId: changedId }), sleep(PATIENCE)]);
        if (setCurrentVault) store.dispatch(NestraActions.updateVaultIdSelected(changedId));
      }
      execAfterUpdateVault?.();
    },
    [store],
  );
};
