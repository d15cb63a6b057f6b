import type { TransactionsToBeSelected } from '#state/transactions/selectors.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { isFixed } from '../isFixed.ts';

/** The ids of a list's transactions, and of those among them that can't be selected. */
export const toSelectableIds = (transactions: readonly DmmTransaction[]): TransactionsToBeSelected => ({
  transactionIds: transactions.map(({ id }) => id),
  excludedTransactionIds: transactions.filter(isFixed).map(({ id }) => id),
});
