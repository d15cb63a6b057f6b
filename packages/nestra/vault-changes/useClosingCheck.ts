import { useHandler } from '@component-factory/base';
import { NavigationRouteContext, useNavigation } from '@react-navigation/native';
import type { ServiceError } from '@vantor/core/api';
import { use } from 'react';
import { useStore } from 'react-redux';
import type { NestraParamList, NestraRoute } from '#routes/NestraParamList.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { Refusal } from '#service/ChangeOutcome.ts';
import { tellRefusal } from '#service/tellRefusal.ts';
import type { NestraRootState } from '#state/NestraRootState.ts';
import { selectVaults } from '#state/selectors.ts';
import { useUpdateCurrentVault } from './useUpdateCurrentVault.ts';

/**
 * For after a refusal: reads a vault, the selected one unless told, and answers whether it, or the rule that the page changes, turns out to be
 * gone, such as on another device. The customer then hears what the service says, if they haven't yet, and goes on from where that shows,
 * unless another vault than the selected one was meant.
 */
export const useClosingCheck = () => {
  const store = useStore<NestraRootState>();
  const { isFocused } = useNavigation();
  const params = use(NavigationRouteContext)?.params as NestraParamList[NestraRoute]; // a drawer has none
  const ruleType = params && 'rule' in params ? params.rule.ruleType : undefined;
  const { resetToVault } = useNestraNavigation();
  const updateVault = useUpdateCurrentVault();
  return useHandler(async (untold?: ServiceError, vaultId?: number): Promise<boolean> => {
    const checkedId = vaultId ?? store.getState().appState.nestra.selectedVaultId;
    const findVault = () => selectVaults(store.getState()).find(({ id }) => id === checkedId);
    if (!findVault()) return false;
    await updateVault({ vaultId, isMereCheck: true });
    const rules = findVault()?.recurringScheduleTransfers;
    const isThere = ruleType ? rules?.some((rule) => rule.ruleType === ruleType) : rules !== undefined;
    if (isThere || !isFocused()) return false;
    if (untold) tellRefusal(new Refusal(untold));
    if (vaultId === undefined) resetToVault();
    return true;
  });
};
