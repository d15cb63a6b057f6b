import { pick } from 'es-toolkit';
import { RequestState } from '#constants/RequestState.ts';
import { getTransactionCategoryId } from './getTransactionCategoryId.ts';
import type { DmmTransaction, TransactionsState } from './types.ts';

const MARKS = [
  'correlationId',
  'isUnconfirmed',
  'excludedFromAnalysis',
  'excludedFromAnalysisReason',
  'updatedExcludedRequestStatus',
] as const;
const CATEGORY_MARKS = ['pendingCategoryId', 'isPendingCategorizationRequest', 'isSendingCategory', 'isCurrentCategorization'] as const;

/** While a command changes a transaction, or is being sent, a record from before it leaves the change as it is shown. */
export const withRunningChange = (received: DmmTransaction, held?: DmmTransaction): DmmTransaction => {
  const isBeingSent = held?.isSendingCategory || held?.updatedExcludedRequestStatus === RequestState.LOADING;
  if (!held || !(held.correlationId || isBeingSent)) return received;
  const isCategorized = getTransactionCategoryId(received) === held.pendingCategoryId;
  return { ...received, ...pick(held, isCategorized ? MARKS : [...MARKS, ...CATEGORY_MARKS]) };
};

/** Each record takes the place of the stored one whole, its marks included, unless a command still changes it. */
export const storeTransactions = ({ transactionsById }: TransactionsState, transactions: DmmTransaction[]) => {
  for (const transaction of transactions) {
    transactionsById[transaction.id] = withRunningChange(transaction, transactionsById[transaction.id]);
  }
};
