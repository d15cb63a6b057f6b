import { TransferOperation } from '#enums/TransferOperation.ts';
import type { MoneySlot } from '#records/types.ts';
import { NestraService } from '#service/NestraService.ts';
import type { TransferSimulationInformation } from '#service/replies/index.ts';
import type { NestraRequests } from '#service/requests.ts';
import { toSide } from './slots.ts';

export interface AskedTransfer extends Pick<NestraRequests['ExecuteTransferSimulation'], 'amount' | 'newVaultInformation'> {
  operation: TransferOperation;
  /** None for a goal that the money creates. */
  vaultId?: number;
  /** The other side. */
  slot: MoneySlot;
}

const toCents = (amount: number) => Math.round(amount * 100);

/** Whether a simulation is of this very transfer: its direction, its vaults and its amount. */
const isAnswerTo = (
  { operation, vaultId, slot, amount }: AskedTransfer,
  { amount: simulated, creditVault, debitVault }: TransferSimulationInformation,
): boolean => {
  const [own, other] = operation === TransferOperation.Withdrawal ? [debitVault, creditVault] : [creditVault, debitVault];
  const isOwn = vaultId === undefined || (own !== undefined && (own.id ?? vaultId) === vaultId);
  const isOther = other?.id === undefined || (!slot.isAccount && other.id === slot.id);
  return isOwn && isOther && toCents(simulated) === toCents(amount);
};

/** Asks what a transfer would do on the context that is open. The service then holds it ready to be made. */
export const simulateTransfer = async (transfer: AskedTransfer): Promise<TransferSimulationInformation> => {
  const { slot, amount, newVaultInformation } = transfer;
  const { information } = await NestraService.executeTransferSimulationOperation({ ...toSide(slot), amount, newVaultInformation });
  if (isAnswerTo(transfer, information)) return information;
  throw new Error('The simulation is of another transfer');
};
