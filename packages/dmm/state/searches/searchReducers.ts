import { nanoid, type PayloadAction } from '@reduxjs/toolkit';
import { difference, union } from 'es-toolkit';
import { RequestState } from '#constants/RequestState.ts';
import { TransactionsSearchIds } from '#enums/TransactionsSearchIds.ts';
import { storeTransactions } from '../transactions/storeTransactions.ts';
import type { TransactionsState } from '../transactions/types.ts';
import { unchanged } from '../unchanged.ts';
import { isFirstSearch, isSameSearch } from './isFirstSearch.ts';
import type {
  MultipleSearchResultsUpdate,
  SearchAnswer,
  SearchResultsTarget,
  SearchResultsUpdateFailure,
  SearchResultsUpdateRequest,
  SearchResultsUpdateSuccess,
  SearchStatisticsRequest,
  SearchStatisticsSuccess,
  SearchTransactionsEntry,
  SearchTransactionsNextPageRequest,
  SearchTransactionsRequest,
  SearchTransactionsSuccess,
} from './types.ts';

const newSearch = (): SearchTransactionsEntry => ({
  requestId: '',
  statisticsRequestId: '',
  cycleIds: [],
  filters: {},
  initial: { cycleIds: [], filters: {}, transactionIds: [], requestId: '', status: RequestState.LOADING },
  transactionIds: [],
  status: { transactions: RequestState.LOADING, nextTransactionsPage: RequestState.LOADING },
  isTransactionSetLocked: false,
});

/** An answer is for the results that wait for it, which can be the current ones, the first ones, both or none any more. */
const answer = (
  search: SearchTransactionsEntry,
  requestId: string,
  status: RequestState,
  results?: Pick<SearchTransactionsEntry, 'transactionIds' | 'continuationToken'>,
) => {
  if (search.requestId === requestId) {
    Object.assign(search, results);
    search.status.transactions = status;
  }
  if (search.initial.requestId === requestId) Object.assign(search.initial, results, { status });
};

/** An answer is known by its request's id. With that of an earlier request, it renews what that one has brought. */
const prepareRequest = <Payload>(payload: Payload, requestId = nanoid()) => ({ payload, meta: { requestId } });
type RequestAction<Payload> = PayloadAction<Payload, string, { requestId: string }>;

const updateResults = (state: TransactionsState, target: SearchResultsTarget, isFoundById: [string, boolean][]) => {
  const search = state.searchTransactions[target.searchId];
  if (!search) return;
  const [results, status] = target.isToUpdateInitialTransactions
    ? [search.initial, search.initial.status]
    : [search, search.status.transactions];
  const found = isFoundById.filter(([, isFound]) => isFound).map(([id]) => id);
  const missing = isFoundById.filter(([, isFound]) => !isFound).map(([id]) => id);
  // What is still being read comes with all the others.
  const added = status === RequestState.LOADING ? [] : found;
  const transactionIds = union(difference(results.transactionIds, missing), added);

  results.transactionIds = transactionIds;
  if (!target.isToUpdateAllTransactionsStates) return;
  search.transactionIds = transactionIds;
  search.initial.transactionIds = transactionIds;
};

/** The transactions slice's actions on its stored searches; those whose payload is a text take the search's id. */
export const searchReducers = {
  getSearchTransactionsRequest: {
    prepare: prepareRequest<SearchTransactionsRequest>,
    reducer: (state: TransactionsState, { payload, meta: { requestId } }: RequestAction<SearchTransactionsRequest>) => {
      const { searchId, cycleIds, filters, isInitialSearch, isTransactionSetLocked = false, cleanTransactions = true } = payload;
      const search = (state.searchTransactions[searchId] ??= newSearch());
      const question = { cycleIds, filters: { ...search.filters, ...filters } };
      if (cleanTransactions || !isSameSearch(search, question)) delete search.known;
      if (search.known) search.known.continuationToken ??= search.continuationToken;
      Object.assign(search, question);
      if (isInitialSearch) {
        search.initial.cycleIds = cycleIds ?? [];
        search.initial.filters = { ...search.initial.filters, ...filters };
      }
      // The first search, asked for again, renews the first results.
      if (isInitialSearch || isFirstSearch(search)) Object.assign(search.initial, { requestId, status: RequestState.LOADING });
      if (cleanTransactions) search.transactionIds = [];
      delete search.continuationToken;
      search.requestId = requestId;
      search.status.transactions = RequestState.LOADING;
      search.isTransactionSetLocked = isTransactionSetLocked;
    },
  },
  getSearchTransactionsSuccess: (state: TransactionsState, { payload }: PayloadAction<SearchTransactionsSuccess>) => {
    const { searchId, requestId, transactions, continuationToken, isUnreadable } = payload;
    const search = state.searchTransactions[searchId];
    if (!search) return;
    if (requestId === search.requestId) {
      search.status.nextTransactionsPage = isUnreadable ? RequestState.ERROR : RequestState.LOADING;
      search.known = {};
    }
    storeTransactions(state, transactions);
    answer(search, requestId, RequestState.SUCCESS, { transactionIds: transactions.map(({ id }) => id), continuationToken });
  },
  getSearchTransactionsFailure: (state: TransactionsState, { payload }: PayloadAction<SearchAnswer>) => {
    const search = state.searchTransactions[payload.searchId];
    if (!search) return;
    const known = search.requestId === payload.requestId ? search.known : undefined;
    answer(search, payload.requestId, known ? RequestState.SUCCESS : RequestState.ERROR);
    if (known) Object.assign(search, { continuationToken: known.continuationToken, known: {} });
  },

  getSearchTransactionsNextPageRequest: (state: TransactionsState, { payload }: PayloadAction<SearchTransactionsNextPageRequest>) => {
    const search = state.searchTransactions[payload.searchId];
    if (search) search.status.nextTransactionsPage = RequestState.LOADING;
  },
  getSearchTransactionsNextPageSuccess: (state: TransactionsState, { payload }: PayloadAction<SearchTransactionsSuccess>) => {
    const search = state.searchTransactions[payload.searchId];
    if (!search) return;
    search.status.nextTransactionsPage = payload.isUnreadable ? RequestState.ERROR : RequestState.SUCCESS;
    if (payload.requestId !== search.requestId) return;
    storeTransactions(state, payload.transactions);
    search.transactionIds = union(
      search.transactionIds,
      payload.transactions.map(({ id }) => id),
    );
    // A page that comes after the last one doesn't open the list again.
    if (search.continuationToken) search.continuationToken = payload.continuationToken;
  },
  getSearchTransactionsNextPageFailure: (state: TransactionsState, { payload }: PayloadAction<string>) => {
    const search = state.searchTransactions[payload];
    if (search) search.status.nextTransactionsPage = RequestState.ERROR;
  },

  getSearchTransactionsStatisticsRequest: {
    prepare: prepareRequest<SearchStatisticsRequest>,
    reducer: (state: TransactionsState, { payload, meta }: RequestAction<SearchStatisticsRequest>) => {
      const search = state.searchTransactions[payload.searchId];
      if (!search || search.isTransactionSetLocked) return; // its statistics don't come
      search.statisticsRequestId = meta.requestId;
      search.status.statistics = RequestState.LOADING;
    },
  },
  getSearchTransactionsStatisticsSuccess: (state: TransactionsState, { payload }: PayloadAction<SearchStatisticsSuccess>) => {
    const search = state.searchTransactions[payload.searchId];
    if (search?.statisticsRequestId !== payload.requestId) return;
    search.statistics = payload.statistics;
    search.status.statistics = RequestState.SUCCESS;
  },
  getSearchTransactionsStatisticsFailure: (state: TransactionsState, { payload }: PayloadAction<SearchAnswer>) => {
    const search = state.searchTransactions[payload.searchId];
    if (search?.statisticsRequestId === payload.requestId) search.status.statistics = RequestState.ERROR;
  },

  updateSearchTransactionsResultsRequest: unchanged<SearchResultsUpdateRequest>(),
  updateSearchTransactionsResultsSuccess: (state: TransactionsState, { payload }: PayloadAction<SearchResultsUpdateSuccess>) =>
    updateResults(state, payload, [[payload.transactionId, payload.isFoundTransaction]]),
  updateSearchTransactionsResultsFailure: unchanged<SearchResultsUpdateFailure>(),
  updateMultipleSearchTransactionsResults: (state: TransactionsState, { payload }: PayloadAction<MultipleSearchResultsUpdate>) =>
    updateResults(state, payload, Object.entries(payload.foundTransactionsById)),

  switchToInitialSearchTransactions: (state: TransactionsState, { payload }: PayloadAction<string>) => {
    const search = (state.searchTransactions[payload] ??= newSearch());
    const { status, cycleIds, filters, transactionIds, continuationToken, requestId } = search.initial;
    Object.assign(search, {
      cycleIds,
      filters,
      transactionIds,
      continuationToken,
      requestId,
      known: status === RequestState.SUCCESS ? {} : undefined,
    });
    search.status.transactions = status;
  },
  clearSearchTransactions: (state: TransactionsState, { payload }: PayloadAction<string>) => {
    delete state.searchTransactions[payload];
  },
  removeSelectedUncategorizedTransactions: (state: TransactionsState) => {
    const search = state.searchTransactions[TransactionsSearchIds.UncategorizedTransactions];
    if (!search?.transactionIds.length) return;
    const { secondarySelection } = state.selectedTransactions;
    search.transactionIds = difference(search.transactionIds, secondarySelection);
    search.initial.transactionIds = difference(search.initial.transactionIds, secondarySelection);
  },
};
