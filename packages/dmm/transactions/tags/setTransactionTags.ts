import { DMMService } from '#service/DMMService.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';

/** Asks the service to give a transaction these tags in place of its own. */
export const setTransactionTags = (contextId: string, transaction: DmmTransaction, currentTagIds: string[]) => {
  const { id: transactionId, accountId, cycleId = '', tagIds: previousTagIds = [] } = transaction;
  return DMMService.setTagsTransaction({
    contextId,
    previousTagIds,
    currentTagIds,
    transactionsWithAccounts: [{ accountId, transactionId, cycleId }],
  });
};
