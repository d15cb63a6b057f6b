import type { Command } from '#commands/Command.ts';
import { toCountingToastLabels } from '#commands/toastLabels.ts';
import { DMMService } from '#service/DMMService.ts';
import type { CommandReply } from '#service/replies/operations.ts';
import type { UpdateCycleRequest, UpdateCyclesRequest } from '#service/requests.ts';
import { getTransactionCategoryId } from '#state/transactions/getTransactionCategoryId.ts';
import { getTransactionById } from '#state/transactions/selectors.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';

interface Move extends Pick<UpdateCyclesRequest, 'contextId' | 'toCycleId'> {
  transactions: readonly DmmTransaction[];
  /** Of transactions that have none. */
  fromCycleId?: string;
}

const send = ({ transactions, fromCycleId = '', contextId, toCycleId }: Move): Promise<CommandReply> => {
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

/** Moves transactions to another cycle. */
export const moveTransactions = (move: Move): Command & Required<Pick<Command, 'toast'>> => {
  const ids = move.transactions.map(({ id }) => id);
  return {
    concerns: ids,
    kind: 'cycle',
    send: () => send(move),
    isMade: (told, id) => getTransactionById(told)[id]?.cycleId === move.toCycleId,
    toast: toCountingToastLabels('DMM.transactions.changeCycle.toasts', ids.length),
  };
};
