import { useCallback } from 'react';
import { useStore } from 'react-redux';
import type { NestraRootState } from '#state/NestraRootState.ts';
import { selectSelectedVault } from '#state/selectors.ts';
import { useUpdateCurrentVault } from './useUpdateCurrentVault.ts';

/** For after a refusal: reads the selected vault, and answers whether it turns out to be closed, such as on another device. */
export const useClosingCheck = () => {
  const store = useStore<NestraRootState>();
  const updateVault = useUpdateCurrentVault();
  return useCallback(async (): Promise<boolean> => {
    const hasVault = () => selectSelectedVault(store.getState()) !== undefined;
    if (!hasVault()) return false;
    await updateVault();
    return !hasVault();
  }, [store, updateVault]);
};
