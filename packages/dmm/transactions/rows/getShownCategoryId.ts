import { getTransactionCategoryId } from '#state/transactions/getTransactionCategoryId.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';

/** The category that the customer chose shows before the service has taken it over. */
export const getShownCategoryId = (transaction: DmmTransaction) => transaction.pendingCategoryId || getTransactionCategoryId(transaction);
