import { getTransactionCategoryId } from '#state/transactions/getTransactionCategoryId.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';

/** The category that a transaction's card shows: the one that the service is still to take over, else its own. */
export const getCardCategory = (transaction: DmmTransaction): { categoryId?: string; isPending: boolean } => {
  const { pendingCategoryId, isPendingCategorizationRequest } = transaction;
  if (pendingCategoryId && isPendingCategorizationRequest) return { categoryId: pendingCategoryId, isPending: true };
  return { categoryId: getTransactionCategoryId(transaction), isPending: false };
};
