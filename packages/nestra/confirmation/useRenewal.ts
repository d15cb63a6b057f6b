import { useSelectedAccountId } from '#components/useSelectedAccountId.ts';
import { TransferOperation } from '#enums/TransferOperation.ts';
import { simulateTransfer } from '#money/simulateTransfer.ts';
import type { TransferConfirmation } from './types.ts';
import { useTransferContext } from './useTransferContext.ts';

const { Deposit, DepositAndCreateGoal, Withdrawal } = TransferOperation;

/** Before money moves: whether the service still holds the transfer ready that the customer was shown. */
export const useRenewal = ({ isAdd, source, destination, transferSimulationInformation, newVaultProps }: TransferConfirmation) => {
  const [vault, slot] = isAdd ? [destination, source] : [source, destination];
  const terms = newVaultProps ? { operation: DepositAndCreateGoal } : { operation: isAdd ? Deposit : Withdrawal, vaultId: vault.id };
  const { renew } = useTransferContext({ accountId: useSelectedAccountId(), ...terms });

  const newVaultInformation = newVaultProps && { description: newVaultProps.name, category: newVaultProps.category };
  const shown = { ...terms, slot, amount: transferSimulationInformation.amount, newVaultInformation };
  return () => renew(() => simulateTransfer(shown));
};
