import { type Action, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import { call, describeFailure, detach, raceWithTimeout, type Worker } from '@vantor/core/effects';
import { untilRead } from '@vantor/core/reads';
import { compact, omit, partition, uniq, uniqBy } from 'es-toolkit';
import { all, call as callEffect, put, take } from 'redux-saga/effects';
import { MIN_PAGE_SIZE_TRANSACTIONS } from '#constants/limits.ts';
import { DMMService } from '#service/DMMService.ts';
import { convertTransactionFiltersToDto } from '#service/TransactionFiltersDto.ts';
import { DMMActions } from '#state/actions.ts';
import { selectSelectedCycleContextId } from '#state/cycles/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { isQuiet, quietly } from '#state/quietly.ts';
import { isFirstSearch } from '#state/searches/isFirstSearch.ts';
import type {
  SearchResultsTarget,
  SearchResultsUpdateRequest,
  SearchTransactionsEntry,
  SearchTransactionsNextPageRequest,
  TransactionFilters,
} from '#state/searches/types.ts';
import type { CycleTransactionsByIdRequest, DmmTransaction, TransactionsByIdRequest } from '#state/transactions/types.ts';
import { select } from './select.ts';

const { global, toasts, transactions: actions } = DMMActions;

const selectSearches = ({ appState }: DmmRootState) => appState.dmm.transactions.searchTransactions;
const selectSearch = (searchId: string) => (state: DmmRootState) => selectSearches(state)[searchId];

/** The current results or the list's first ones still wait for the search's answer. */
const isAwaited =
  ({ payload, meta }: ReturnType<typeof actions.getSearchTransactionsRequest>) =>
  (state: DmmRootState) => {
    const search = selectSearch(payload.searchId)(state);
    return [search?.requestId, search?.initial.requestId].includes(meta.requestId);
  };

const toResults = ({ transactions, pagination, hasLosses }: Awaited<ReturnType<typeof DMMService.searchTransactions>>['payload']) => ({
  transactions,
  continuationToken: pagination?.continuationToken,
  isUnreadable: hasLosses && transactions.length === 0,
});

const getPageSize = (filters?: TransactionFilters) => filters?.limit || MIN_PAGE_SIZE_TRANSACTIONS;

export const handleGetSearchTransactions = untilRead({
  *read(action: ReturnType<typeof actions.getSearchTransactionsRequest>) {
    if (!(yield* select(isAwaited(action)))) return;
    const { searchId, cycleIds, filters, isToExcludeCustomerExcludedTransactions } = action.payload;
    const { payload: reply } = yield* call(DMMService.searchTransactions, {
      ...convertTransactionFiltersToDto(cycleIds, filters),
      isToExcludeCustomerExcludedTransactions,
      pagination: { minPageSize: getPageSize(filters) },
    });
    const { requestId } = action.meta;
    const search = yield* select(selectSearch(searchId));
    const hasGrown = search?.requestId === requestId && search.transactionIds.length > getPageSize(filters);
    if (isQuiet(action) && hasGrown) return yield* refreshSearch([searchId, search]); // the customer has read on meanwhile
    yield put(actions.getSearchTransactionsSuccess({ searchId, requestId, ...toResults(reply) }));
  },
  failure: (action) => {
    const { payload, meta } = action;
    return quietly(actions.getSearchTransactionsFailure({ searchId: payload.searchId, requestId: meta.requestId }), isQuiet(action));
  },
  message: 'catch error search transactions ',
});

export function* handleGetSearchTransactionsNextPage(action: PayloadAction<SearchTransactionsNextPageRequest>): Worker {
  const { searchId, isToExcludeCustomerExcludedTransactions } = action.payload;
  const search = yield* select(selectSearch(searchId));
  if (!search) return;
  const { cycleIds, filters, continuationToken, requestId } = search;
  try {
    const { payload: reply } = yield* call(DMMService.searchTransactions, {
      ...convertTransactionFiltersToDto(cycleIds, filters),
      isToExcludeCustomerExcludedTransactions,
      pagination: { minPageSize: getPageSize(filters), continuationToken },
    });
    const current = yield* select(selectSearch(searchId));
    const hasOtherEnd = current?.requestId === requestId && current.continuationToken && current.continuationToken !== continuationToken;
    if (hasOtherEnd) return yield* handleGetSearchTransactionsNextPage(action); // the list was read anew meanwhile
    yield put(actions.getSearchTransactionsNextPageSuccess({ searchId, requestId, ...toResults(reply) }));
  } catch (error) {
    console.log('catch error next page of transactions ', describeFailure(error));
    yield put(actions.getSearchTransactionsNextPageFailure(searchId));
  }
}

export const handleGetSearchTransactionsStatistics = untilRead({
  *read({ payload, meta: { requestId } }: ReturnType<typeof actions.getSearchTransactionsStatisticsRequest>) {
    const { searchId, ignoreGlobalStatistics } = payload;
    const search = yield* select(selectSearch(searchId));
    if (search?.isTransactionSetLocked || (search && search.statisticsRequestId !== requestId)) return;
    const { payload: reply } = yield* call(DMMService.getTransactionsStatistics, {
      ...convertTransactionFiltersToDto(payload.cycleIds ?? search?.cycleIds, payload.filters ?? search?.filters),
      isToExcludeCustomerExcludedTransactions: true,
      statisticsGranularity: 'Cycle',
    });
    const statistics = ignoreGlobalStatistics ? omit(reply, ['globalStatistics']) : reply;
    yield put(actions.getSearchTransactionsStatisticsSuccess({ searchId, requestId, statistics }));
  },
  failure: (action) => {
    const { payload, meta } = action;
    return quietly(
      actions.getSearchTransactionsStatisticsFailure({ searchId: payload.searchId, requestId: meta.requestId }),
      isQuiet(action),
    );
  },
  message: 'catch error transactions statistics ',
});

/** Asks whether changed transactions still belong to a search's results. */
export const handleUpdateSearchTransactionsResults = untilRead({
  *read({ payload: { transactions, ...target } }: PayloadAction<SearchResultsUpdateRequest>) {
    const { searchId } = target;
    const selectResults = (state: DmmRootState) => {
      const search = selectSearch(searchId)(state);
      return target.isToUpdateInitialTransactions ? search?.initial : search;
    };
    const [first] = transactions;
    const asked = yield* select(selectResults);
    if (!first || !asked) return;
    const { payload: reply } = yield* call(DMMService.searchTransactions, {
      ...convertTransactionFiltersToDto(asked.cycleIds ?? [], asked.filters),
      transactionIds: transactions.map(({ id, accountId, cycleId = '' }) => ({ transactionId: id, accountId, cycleId })),
      pagination: { minPageSize: transactions.length },
    });
    const current = yield* select(selectResults);
    if (current?.requestId !== asked.requestId) throw new Error('The results are of another search by now');

    const foundIds = new Set(reply.transactions.map(({ id }) => id));
    yield put(
      transactions.length === 1
        ? actions.updateSearchTransactionsResultsSuccess({ ...target, transactionId: first.id, isFoundTransaction: foundIds.has(first.id) })
        : actions.updateMultipleSearchTransactionsResults({
            ...target,
            foundTransactionsById: Object.fromEntries(transactions.map(({ id }) => [id, foundIds.has(id)])),
          }),
    );
    yield put(actions.getSearchTransactionsStatisticsRequest({ searchId }));
  },
  failure: ({ payload: { searchId, transactions } }) =>
    actions.updateSearchTransactionsResultsFailure({ transactionId: transactions[0]?.id ?? '', searchId }),
  message: 'catch error update search results ',
});

const isResult = isAnyOf(actions.updateSearchTransactionsResultsSuccess, actions.updateMultipleSearchTransactionsResults);

function* updateSearchAndWaitForResult(request: SearchResultsUpdateRequest): Worker {
  yield put(actions.updateSearchTransactionsResultsRequest(request));
  yield take(
    (action: Action) =>
      isResult(action) &&
      action.payload.searchId === request.searchId &&
      action.payload.isToUpdateInitialTransactions === request.isToUpdateInitialTransactions,
  );
}

/** The results of a search that a change may concern: its current and its first ones, together while they answer the same question. */
const planUpdates = (
  [searchId, search]: [string, SearchTransactionsEntry],
  transactions: DmmTransaction[],
  changedCycleIds: string[],
): SearchResultsUpdateRequest[] => {
  const updateOf = ({ cycleIds = [] }: Pick<SearchTransactionsEntry, 'cycleIds'>, target: Omit<SearchResultsTarget, 'searchId'> = {}) =>
    cycleIds.length === 0 || cycleIds.some((cycleId) => changedCycleIds.includes(cycleId)) ? [{ searchId, transactions, ...target }] : [];
  return isFirstSearch(search)
    ? updateOf(search, { isToUpdateAllTransactionsStates: true })
    : [...updateOf(search), ...updateOf(search.initial, { isToUpdateInitialTransactions: true })];
};

function* refreshStoredSearches(transactions: DmmTransaction[], changedCycleIds: string[]): Worker {
  const searches = Object.entries(yield* select(selectSearches)).filter(([, { isTransactionSetLocked }]) => !isTransactionSetLocked);
  const updates = searches.flatMap((search) => planUpdates(search, transactions, changedCycleIds));
  yield all(updates.map((update) => callEffect(raceWithTimeout, callEffect(updateSearchAndWaitForResult, update))));
}

/** Asks again for all that a search holds: its current results, its first ones where those are others, and its statistics. */
const toRequests = ([searchId, search]: [string, SearchTransactionsEntry]) => {
  const { initial, statistics, statisticsRequestId } = search;
  const results = uniqBy([search, initial], ({ requestId }) => requestId).map(({ cycleIds, filters, transactionIds, requestId }) => {
    const limit = Math.max(getPageSize(filters), transactionIds.length);
    return actions.getSearchTransactionsRequest({ searchId, cycleIds, filters: { ...filters, limit } }, requestId);
  });
  const ignoreGlobalStatistics = !statistics?.globalStatistics;
  const ofStatistics = actions.getSearchTransactionsStatisticsRequest({ searchId, ignoreGlobalStatistics }, statisticsRequestId);
  return statistics ? [...results, ofStatistics] : results;
};

function* refreshSearch(entry: [string, SearchTransactionsEntry]): Worker {
  for (const request of toRequests(entry)) yield put(quietly(request));
}

/** What the searches hold stays until the answers are there. */
export function* refreshAllSearches(): Worker {
  const { searchTransactions, transactionsById } = yield* select(({ appState }) => appState.dmm.transactions);
  const [locked, open] = partition(Object.entries(searchTransactions), ([, { isTransactionSetLocked }]) => isTransactionSetLocked);
  for (const entry of open) yield* refreshSearch(entry);
  // A locked search keeps its results; only their records are read again.
  const lockedIds = uniq(locked.flatMap(([, { transactionIds }]) => transactionIds));
  if (lockedIds.length === 0) return;
  const transactionPlacementIds = compact(lockedIds.map((id) => transactionsById[id])).map(({ id, accountId }) => ({
    transactionId: id,
    accountId,
  }));
  const contextId = yield* select(selectSelectedCycleContextId);
  yield put(actions.fetchTransactionsByIdRequest({ contextId, transactionPlacementIds }));
}

function* readTransactionsById({ payload }: PayloadAction<TransactionsByIdRequest>): Worker {
  yield put(toasts.updateAreToastsBlocked({ areToastsBlocked: true }));
  try {
    const reply = yield* call(DMMService.getTransactionsById, payload);
    const { transactions } = reply.payload;
    // One that was moved concerns the searches of its old cycle too.
    const before = yield* select(({ appState }) => appState.dmm.transactions.transactionsById);
    const cycleIds = uniq(compact(transactions.flatMap(({ id, cycleId }) => [cycleId, before[id]?.cycleId])));
    yield put(global.fetchTransactionsByIdSuccess(transactions));
    if (transactions.length > 0) yield* detach(refreshStoredSearches, transactions, cycleIds);
  } finally {
    yield put(toasts.updateAreToastsBlocked({ areToastsBlocked: false }));
  }
}

export const handleFetchTransactionsById = untilRead({
  read: readTransactionsById,
  failure: ({ payload }) => actions.fetchTransactionsByIdFailure(payload.transactionPlacementIds),
  message: 'catch error fetch transactions by id ',
});

export const handleGetCycleTransactionsById = untilRead({
  *read({ payload }: PayloadAction<CycleTransactionsByIdRequest>) {
    const reply = yield* call(DMMService.getCycleTransactionsById, payload);
    const { cycleId = payload.cycleId, cycleTransactionsById } = reply.payload;
    const entries = Object.values(cycleTransactionsById);
    for (const { transactionId, isFoundTransaction, transaction } of entries) {
      yield put(actions.getCycleTransactionsByIdSuccess({ isFoundTransaction, transaction, cycleId, transactionId }));
    }
    const found = compact(entries.map(({ isFoundTransaction, transaction }) => isFoundTransaction && transaction));
    if (found.length > 0) yield* refreshStoredSearches(found, [cycleId]);
  },
  failure: () => actions.getCycleTransactionsByIdFailure(),
  message: 'catch error fetch cycle transactions ',
});
