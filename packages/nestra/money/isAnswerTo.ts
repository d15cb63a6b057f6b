import { TransferOperation } from '#enums/TransferOperation.ts';
import type { MoneySlot } from '#records/types.ts';
import type { TransferSimulationInformation } from '#service/replies/index.ts';

export interface AskedTransfer {
  operation: TransferOperation;
  /** None for a goal that the money creates. */
  vaultId?: number;
  /** The other side. */
  slot: MoneySlot;
  amount: number;
}

const toCents = (amount: number) => Math.round(amount * 100);

/** Whether a simulation is of this very transfer: its direction, its vaults and its amount. */
export const isAnswerTo = (
  { operation, vaultId, slot, amount }: AskedTransfer,
  { amount: simulated, creditVault, debitVault }: TransferSimulationInformation,
): boolean => {
  const [own, other] = operation === TransferOperation.Withdrawal ? [debitVault, creditVault] : [creditVault, debitVault];
  const isOwn = vaultId === undefined || (own !== undefined && (own.id ?? vaultId) === vaultId);
  const isOther = other?.id === undefined || (!slot.isAccount && other.id === slot.id);
  return isOwn && isOther && toCents(simulated) === toCents(amount);
};
