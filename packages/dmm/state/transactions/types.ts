import type { RequestState } from '#constants/RequestState.ts';
import type { SelectionBarMode } from '#constants/SelectionBarMode.ts';
import type { ReceivedTransaction } from '#service/replies/transactions.ts';
import type { AccountFilterRequest } from '../accounts/types.ts';
import type { SearchTransactionsEntry } from '../searches/types.ts';

/** What the module notes on a transaction while the server applies a change. */
interface TransactionMarks {
  /** The category that the customer chose. */
  pendingCategoryId?: string;
  isPendingCategorizationRequest?: boolean;
  /** The change was started from the screen that is open now. */
  isCurrentCategorization?: boolean;
  /** Of the latest command that changes its category. */
  correlationId?: string;
  /** Of the latest request to exclude or include the transaction. */
  updatedExcludedRequestStatus?: RequestState;
}

export type DmmTransaction = ReceivedTransaction & TransactionMarks;

/** How a request names one transaction. */
export interface TransactionPlacementId {
  transactionId: string;
  accountId: string;
  cycleId?: string;
}

export interface TransactionSelection {
  /** What is marked on the list, in the order of marking. */
  primarySelection: string[];
  /** The part of it that the bulk operations change. */
  secondarySelection: string[];
  /** All of a list are wanted, of which some have yet to be loaded. */
  isAwaitingAll?: boolean;
}

export interface UncategorizedCycleCount {
  cycleId: string;
  count: number;
}

export interface TransactionsByIdRequest {
  contextId?: string;
  transactionPlacementIds: TransactionPlacementId[];
}

export interface CycleTransactionsByIdRequest {
  contextId?: string;
  cycleId: string;
  cycleTransactionPlacementIds?: Pick<TransactionPlacementId, 'transactionId'>[];
}

export interface CycleTransactionFound {
  isFoundTransaction: boolean;
  transaction?: DmmTransaction;
  cycleId: string;
  transactionId?: string;
}

export interface PendingCategoryStart {
  transaction: { id: string; cycleId?: string }[];
  toCategoryId: string;
}

export interface ExcludeTransactionRequest {
  cycleId?: string;
  contextId?: string;
  accountId: string;
  transactionId: string;
  isToExcludeFromAnalysis: boolean;
  /** Of a category of the bank's. */
  categoryId?: number;
}

export interface ExcludeTransactionSuccess {
  transactionId: string;
  cycleId?: string;
  excludedFromAnalysis: boolean;
  categoryId?: number;
}

/** One transaction of a bulk exclusion, as the service takes it. */
export interface TransactionToExclude {
  transactionId: string;
  accountId: string;
  cycleId?: string;
  contextId?: string;
  categoryId?: number;
}

export interface ExcludeTransactionsPayload {
  transactionsToExclude?: TransactionToExclude[];
  isToExcludeFromAnalysis: boolean;
}

export type UncategorizedCountRequest = AccountFilterRequest & { cycleIds: string[] };

export interface UserTransactionRequest {
  transactionPlacementIds: TransactionPlacementId[];
  onEnd?: (transaction: DmmTransaction) => void;
  onFailure?: () => void;
}

export interface TransactionsState {
  /** Every transaction received since the start, in the order of arrival. */
  transactionsById: Record<string, DmmTransaction>;
  /** Those of which the latest dashboard says that their cycle isn't settled. */
  offCycleTransactionIds: string[];
  searchTransactions: Record<string, SearchTransactionsEntry>;
  selectedTransactions: TransactionSelection;
  selectionMode: SelectionBarMode;
  uncategorizedTransactionsByCycle: {
    uncategorizedTransactionsByCycleData: UncategorizedCycleCount[];
    requestState: RequestState;
  };
  statusGetUserTransactionsById: RequestState;
}
