import { useHandler } from '@component-factory/base';
import { useNavigation } from '@react-navigation/native';
import type { ServiceError } from '@vantor/core/api';
import { useStore } from 'react-redux';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { Refusal } from '#service/ChangeOutcome.ts';
import { tellRefusal } from '#service/tellRefusal.ts';
import type { NestraRootState } from '#state/NestraRootState.ts';
import { selectVaults } from '#state/selectors.ts';
import { useUpdateCurrentVault } from './useUpdateCurrentVault.ts';

/**
 * For after a refusal: reads a vault, the selected one unless told, and answers whether it turns out to be closed, such as on another device.
 * The customer then hears what the service says, if they haven't yet, and goes on from the dashboard if the vault was the selected one.
 */
export const useClosingCheck = () => {
  const store = useStore<NestraRootState>();
  const { isFocused } = useNavigation();
  const { goToDashboard } = useNestraNavigation();
  const updateVault = useUpdateCurrentVault();
  return useHandler(async (untold?: ServiceError, vaultId?: number): Promise<boolean> => {
    const checkedId = vaultId ?? store.getState().appState.nestra.selectedVaultId;
    const hasVault = () => selectVaults(store.getState()).some(({ id }) => id === checkedId);
    if (!hasVault()) return false;
    await updateVault({ vaultId });
    if (hasVault() || !isFocused()) return false;
    if (untold) tellRefusal(new Refusal(untold));
    if (vaultId === undefined) goToDashboard();
    return true;
  });
};
