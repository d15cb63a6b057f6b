import { convertTransactionsToFlashListTransactions } from '#state/transactions/convertTransactionsToFlashListTransactions.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';

/** The newest first, each day under its date. */
export const getTransactionsByDateV2 = (transactions: readonly DmmTransaction[]) =>
  convertTransactionsToFlashListTransactions({ transactions, contextCycleInfo: {} }).transactionsSections;
