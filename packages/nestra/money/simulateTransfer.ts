import { TransferOperation } from '#enums/TransferOperation.ts';
import type { MoneySlot } from '#records/types.ts';
import { NestraService } from '#service/NestraService.ts';
import type { TransferSimulationInformation } from '#service/replies/index.ts';
import type { NestraRequests } from '#service/requests.ts';
import { toSide } from './slots.ts';

/** Without a `vaultId` the money creates a goal. */
export interface AskedTransfer
  extends
    Pick<NestraRequests['InitTransferContext'], 'accountId' | 'vaultId' | 'operation'>,
    Pick<NestraRequests['ExecuteTransferSimulation'], 'amount' | 'newVaultInformation'> {
  /** The other side. */
  slot: MoneySlot;
}

/** What the service says of a transfer, before or after it; a side that is an account has no `vaultId`. */
interface ToldTransfer {
  amount?: number;
  credit?: { vaultId?: number };
  debit?: { vaultId?: number };
}

const HALF_A_CENT = 0.005;

/** A vault that isn't told, or has no id yet, contradicts nothing. */
const isTold = (side: ToldTransfer['credit'], vaultId?: number) => !side?.vaultId || side.vaultId === vaultId;

/**
 * Whether the service speaks of this very transfer: its direction, its vaults and its amount, which some services sign. What it leaves out
 * contradicts nothing.
 */
export const isOf = (
  { operation, vaultId, slot, ...asked }: AskedTransfer,
  { amount = asked.amount, credit, debit }: ToldTransfer,
): boolean => {
  const [own, other] = operation === TransferOperation.Withdrawal ? [debit, credit] : [credit, debit];
  const isOwn = vaultId === undefined || isTold(own, vaultId);
  const isOther = isTold(other, slot.isAccount ? undefined : slot.id);
  return isOwn && isOther && !(Math.abs(Math.abs(amount) - asked.amount) > HALF_A_CENT);
};

/** Asks what a transfer would do. The service then holds it ready, until it is asked for something else. */
export const simulateTransfer = (asked: AskedTransfer): Promise<TransferSimulationInformation> =>
  NestraService.prepare(async () => {
    const { accountId, vaultId, operation, slot, amount, newVaultInformation } = asked;
    await NestraService.initTransferContextOperation({ accountId, vaultId, operation });
    const { information } = await NestraService.executeTransferSimulationOperation({ ...toSide(slot), amount, newVaultInformation });
    const [credit, debit] = [information.creditVault, information.debitVault].map((vault) => vault && { vaultId: vault.id });
    if (isOf(asked, { amount: information.amount, credit, debit })) return { ...information, amount };
    throw new Error('The simulation is of another transfer');
  });
