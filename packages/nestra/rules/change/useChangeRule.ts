import { useState } from 'react';
import { useStore } from 'react-redux';
import { useAuthorisedChange } from '#confirmation/useAuthorisedChange.ts';
import type { RecurringScheduleTransfer } from '#records/types.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import type { ChangeOutcome } from '#service/ChangeOutcome.ts';
import type { NestraRootState } from '#state/NestraRootState.ts';
import { useUpdateCurrentVault } from '#vault-changes/useUpdateCurrentVault.ts';

/** Changes or ends a rule of the vault that was selected when its page opened. */
export const useChangeRule = ({ ruleType }: RecurringScheduleTransfer) => {
  const store = useStore<NestraRootState>();
  const [ofRule] = useState(() => {
    const { accountSelectedId: accountId = 0, selectedVaultId: vaultId = 0 } = store.getState().appState.nestra;
    return { accountId, vaultId, ruleType };
  });
  const { change } = useAuthorisedChange();
  const updateVault = useUpdateCurrentVault();
  const { resetToVault } = useNestraNavigation();

  const changeRule = (send: () => Promise<ChangeOutcome<unknown>>, leave: () => void = resetToVault) =>
    change({
      send,
      settle: () => updateVault({ vaultId: ofRule.vaultId }),
      leave: () => leave(),
      lookUp: () => resetToVault(),
    });
  return { ofRule, changeRule };
};
