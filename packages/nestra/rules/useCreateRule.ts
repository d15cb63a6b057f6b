import type { Confirmation } from '@vantor/business-kit/credentials';
import { NativeBridgeAccounts } from '@vantor/core/bridges';
import { useState } from 'react';
import { toProof } from '#confirmation/toProof.ts';
import type { RuleTerms } from '#confirmation/types.ts';
import { useAuthorisedChange } from '#confirmation/useAuthorisedChange.ts';
import { useSimulation } from '#confirmation/useSimulation.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { NestraService } from '#service/NestraService.ts';
import { useUpdateCurrentVault } from '#vault-changes/useUpdateCurrentVault.ts';

interface RuleCreation {
  /** Those first given are simulated and created. */
  terms: RuleTerms;
  /** The way on, once the rule's vault is selected; the service may not have told which one it has created. */
  leave: (vaultId?: number) => void;
}

/** Creates the rule that the customer is shown, as soon as they have authorised it. */
export const useCreateRule = ({ terms: given, leave }: RuleCreation) => {
  const [terms] = useState(given);
  const simulation = useSimulation(terms);
  const { change, isRunning } = useAuthorisedChange();
  const updateVault = useUpdateCurrentVault();
  const { goToDashboard, resetToVault } = useNestraNavigation();

  const create = (confirmation: Confirmation) =>
    change({
      send: () => simulation.carryOut('rules', () => NestraService.getScheduleTransfer({ ...terms, ...toProof(confirmation) })),
      settle: ({ creditVault: { id } = {} }) => {
        void NativeBridgeAccounts.refreshAccountsAsync(); // its first transfer may be made at once
        return updateVault({ vaultId: terms.vaultId ?? id, setCurrentVault: true });
      },
      leave: ({ creditVault }) => leave(terms.vaultId ?? creditVault?.id),
      lookUp: () => (terms.vaultId === undefined ? goToDashboard() : resetToVault()),
    });
  return { simulation, create, isRunning };
};
