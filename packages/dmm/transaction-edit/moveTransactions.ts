import type { CommandReply } from '#service/replies/operations.ts';
import type { UpdateCycleRequest, UpdateCyclesRequest } from '#service/requests.ts';
import { DMMService } from '#service/DMMService.ts';
import type { GlobalToastInfo } from '#state/toasts/types.ts';
import { getTransactionCategoryId } from '#state/transactions/getTransactionCategoryId.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { toCountingToastLabels } from '#toasts/toToastLabels.ts';

interface Move extends Pick<UpdateCyclesRequest, 'contextId' | 'toCycleId'> {
  transactions: readonly DmmTransaction[];
  /** Of transactions that have none. */
  fromCycleId?: string;
}

/** Asks the service to move transactions to another cycle. */
export const moveTransactions = ({ transactions, fromCycleId = '', contextId, toCycleId }: Move): Promise<CommandReply> => {
  const updates = transactions.map((transaction): UpdateCycleRequest => ({
    contextId,
    accountId: transaction.accountId,
    transactionId: transaction.id,
    categoryId: getTransactionCategoryId(transaction),
    sourceContextCycleId: transaction.cycleId || fromCycleId,
    targetContextCycleId: toCycleId,
  }));
  const [first, ...others] = updates;
  return first && others.length === 0
    ? DMMService.updateTransactionCycle(first)
    : DMMService.updateTransactionsCycle({ contextId, toCycleId, transactionsToUpdateCycle: updates });
};

/** Tells the customer how the move has ended, on whatever page is open then. */
export const createMoveToast = (totalUnits: number): Omit<GlobalToastInfo, 'correlationId'> => ({
  totalUnits,
  ...toCountingToastLabels('DMM.transactions.changeCycle.toasts'),
});
