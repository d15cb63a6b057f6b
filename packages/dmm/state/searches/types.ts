import type { RequestState } from '#constants/RequestState.ts';
import type { CategoryGroup } from '#enums/CategoryGroup.ts';
import type { DmmTransaction } from '../transactions/types.ts';
import type { TransactionsStatistics } from '#service/replies/transactions.ts';

export type { TransactionsStatistics } from '#service/replies/transactions.ts';

/** What narrows a search; absent, empty text and empty list all mean that a field isn't set. */
export interface TransactionFilters {
  /** Of the cycles that the list covers. */
  cycleIds?: string[];
  accountIds?: string[];
  categoryIds?: string[];
  searchText?: string;
  amount?: { min?: number; max?: number };
  /** ISO texts. */
  dates?: { startDate?: string; endDate?: string };
  tagIds?: string[];
  categoryGroup?: CategoryGroup;
  /** The most transactions that the list shows. */
  limit?: number;
}

export interface SearchStatus {
  transactions: RequestState;
  nextTransactionsPage: RequestState;
  /** Absent until the statistics are first asked for. */
  statistics?: RequestState;
}

/** A list's first search, to which it can return without asking again. */
export interface SearchInitialResults {
  cycleIds: string[];
  filters: TransactionFilters;
  transactionIds: string[];
  continuationToken?: string;
  requestId: string;
  status: RequestState;
}

export interface SearchTransactionsEntry {
  /** Of the latest request for the results: no other's answer may take their place. */
  requestId: string;
  /** Of the latest request for the statistics. */
  statisticsRequestId: string;
  /** Absent for all cycles. */
  cycleIds?: string[];
  filters: TransactionFilters;
  initial: SearchInitialResults;
  transactionIds: string[];
  /** Absent when there is no next page. */
  continuationToken?: string;
  status: SearchStatus;
  statistics?: TransactionsStatistics;
  /** A result stays in the list, however it changes. */
  isTransactionSetLocked: boolean;
  /** With the page to go on with when the question is asked again in vain; absent while the transactions are another question's. */
  known?: { continuationToken?: string };
}

export interface SearchTransactionsRequest {
  searchId: string;
  cycleIds?: string[];
  filters?: TransactionFilters;
  isInitialSearch?: boolean;
  isTransactionSetLocked?: boolean;
  /** Unless false, the old results leave the list at once. */
  cleanTransactions?: boolean;
  isToExcludeCustomerExcludedTransactions?: boolean;
}

export interface SearchAnswer {
  searchId: string;
  /** The `meta.requestId` of the request's action; for a next page, the one that the search had when the page was asked for. */
  requestId: string;
}

export interface SearchTransactionsSuccess extends SearchAnswer {
  transactions: DmmTransaction[];
  continuationToken?: string;
  /** The page had transactions, and none that could be read: the customer decides whether the list reads on. */
  isUnreadable?: boolean;
}

export type SearchTransactionsNextPageRequest = Pick<SearchTransactionsRequest, 'searchId' | 'isToExcludeCustomerExcludedTransactions'>;

export interface SearchStatisticsRequest {
  searchId: string;
  cycleIds?: string[];
  filters?: TransactionFilters;
  ignoreGlobalStatistics?: boolean;
}

export interface SearchStatisticsSuccess extends SearchAnswer {
  statistics: TransactionsStatistics;
}

/** Which of a search's results a check of changed transactions is for. */
export interface SearchResultsTarget {
  searchId: string;
  isToUpdateInitialTransactions?: boolean;
  isToUpdateAllTransactionsStates?: boolean;
}

export type SearchResultsUpdateRequest = SearchResultsTarget & { transactions: DmmTransaction[] };
export type SearchResultsUpdateSuccess = SearchResultsTarget & { transactionId: string; isFoundTransaction: boolean };
/** By transaction id, whether the search still finds it. */
export type MultipleSearchResultsUpdate = SearchResultsTarget & { foundTransactionsById: Record<string, boolean> };
export type SearchResultsUpdateFailure = { transactionId: string; searchId: string };
