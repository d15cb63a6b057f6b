import { pick } from 'es-toolkit';
import { RequestState } from '#constants/RequestState.ts';
import { getTransactionCategoryId } from './getTransactionCategoryId.ts';
import type { DmmTransaction, TransactionsState } from './types.ts';

const MARKS = ['correlationId', 'excludedFromAnalysis', 'excludedFromAnalysisReason', 'updatedExcludedRequestStatus'] as const;
const CATEGORY_MARKS = ['pendingCategoryId', 'isPendingCategorizationRequest', 'isSendingCategory', 'isCurrentCategorization'] as const;

const TAG_MARKS = ['tagIds', 'tagsCorrelationId'] as const;

const withRunningTags = (received: DmmTransaction, held: DmmTransaction): DmmTransaction =>
  held.tagsCorrelationId ? { ...received, ...pick(held, TAG_MARKS) } : received;

/** While a command changes a transaction, or is being sent, a record from before it leaves the change as it is shown. */
export const withRunningChange = (received: DmmTransaction, held?: DmmTransaction): DmmTransaction => {
  if (!held) return received;
  const tagged = withRunningTags(received, held);
  const isExcluding =
    held.updatedExcludedRequestStatus === RequestState.LOADING && received.excludedFromAnalysis === held.excludedFromAnalysis;
  const isBeingSent = held.isSendingCategory || isExcluding;
  if (!held.correlationId && !isBeingSent) return tagged;
  const isCategorized = getTransactionCategoryId(received) === held.pendingCategoryId;
  return { ...tagged, ...pick(held, isCategorized ? MARKS : [...MARKS, ...CATEGORY_MARKS]) };
};

/** Each record takes the place of the stored one whole, its marks included, unless a command still changes it. */
export const storeTransactions = ({ transactionsById }: TransactionsState, transactions: DmmTransaction[]) => {
  for (const transaction of transactions) {
    transactionsById[transaction.id] = withRunningChange(transaction, transactionsById[transaction.id]);
  }
};
