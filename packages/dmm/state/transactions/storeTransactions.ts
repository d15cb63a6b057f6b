import type { DmmTransaction, TransactionsState } from './types.ts';

/** Each record takes the place of the stored one whole, its marks included. */
export const storeTransactions = ({ transactionsById }: TransactionsState, transactions: DmmTransaction[]) => {
  for (const transaction of transactions) transactionsById[transaction.id] = transaction;
};
