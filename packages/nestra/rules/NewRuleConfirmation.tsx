import { useSelector } from 'react-redux';
import { useSelectedAccountId } from '#components/useSelectedAccountId.ts';
import { ConfirmationScreenRules } from '#confirmation/ConfirmationScreenRules.tsx';
import type { RuleConfirmation, RuleTerms } from '#confirmation/types.ts';
import { TransactionType } from '#enums/TransactionType.ts';
import type { RuleChoice } from '#routes/NestraParamList.ts';
import type { NestraRootState } from '#state/NestraRootState.ts';
import { toRuleTerms } from './toRuleTerms.ts';
import { useCreateRule } from './useCreateRule.ts';
import { useModalCloseRules } from './useModalCloseRules.ts';

interface NewRuleConfirmationProps extends Pick<RuleConfirmation, 'headerTitle'> {
  rule: RuleChoice;
  /** The goal that the rule creates; without it the rule is the selected vault's. */
  newVaultInformation?: RuleTerms['newVaultInformation'];
  /** The customer has authorised the rule. */
  onConfirm?: () => void;
  /** The way on from a rule that is made, with its vault if that is known. */
  leave: (vaultId?: number) => void;
  /** The way out for who gives the rule up; to the vault's page unless told. */
  quit?: () => void;
}

/** Has the customer confirm a new rule, and creates it. */
export const NewRuleConfirmation = ({ rule, headerTitle, newVaultInformation, onConfirm, leave, quit }: NewRuleConfirmationProps) => {
  const accountId = useSelectedAccountId();
  const selectedVaultId = useSelector(({ appState }: NestraRootState) => appState.nestra.selectedVaultId);
  const sides = newVaultInformation ? { accountId, newVaultInformation } : { accountId, vaultId: selectedVaultId };
  const { simulation, create, isRunning } = useCreateRule({ terms: toRuleTerms(rule, sides), leave });
  const { openModalCloseRules, hasQuit } = useModalCloseRules(quit);
  return (
    <ConfirmationScreenRules
      {...rule}
      transactionType={TransactionType.ScheduleTransfer}
      headerTitle={headerTitle}
      simulation={simulation}
      decideLaterName={newVaultInformation?.description}
      handleValidateAndDoTransfer={async (confirmation) => {
        if (hasQuit()) return undefined;
        onConfirm?.();
        return create(confirmation);
      }}
      handleClose={() => isRunning || openModalCloseRules()}
    />
  );
};
