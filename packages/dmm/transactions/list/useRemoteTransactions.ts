import { useHandler } from '@component-factory/base';
import { useEffect, useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { MIN_PAGE_SIZE_TRANSACTIONS } from '#constants/limits.ts';
import { RequestState } from '#constants/RequestState.ts';
import { DMMActions } from '#state/actions.ts';
import { getContextCycles } from '#state/cycles/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { NONE } from '#state/none.ts';
import { convertTransactionsToFlashListTransactions } from '#state/transactions/convertTransactionsToFlashListTransactions.ts';
import { selectSearchTransactions, type SelectedSearch } from '#state/transactions/selectors.ts';
import { type RemoteSearch, useSearchRequests } from './useSearchRequests.ts';

const NO_TOTALS = { totalAmount: undefined, totalResults: undefined };

/** Reads on while a list has less than its first page: some have moved away, or the service has found none so far. */
const useFullPage = ({ status, continuationToken, transactions = NONE }: SelectedSearch, pageSize: number, fetchNextPage: () => void) => {
  const isShort = status?.transactions === RequestState.SUCCESS && transactions.length < pageSize;
  const readOn = useHandler(() => status?.nextTransactionsPage !== RequestState.ERROR && fetchNextPage());
  useEffect(() => {
    if (isShort && continuationToken) readOn();
  }, [isShort, continuationToken, readOn]);
};

/** The transactions that a list asks for, as its rows. */
export const useRemoteTransactions = (search: RemoteSearch) => {
  const { searchId, showMonthStatistics } = search;
  const { limit = 0 } = search.filters;
  const dispatch = useDispatch();
  const { askForTransactions, askForStatistics } = useSearchRequests(search);
  const results = useSelector((state: DmmRootState) => selectSearchTransactions(state, searchId));
  const { transactions = NONE, status, continuationToken, isTransactionSetLocked } = results;
  const fetchNextPage = useHandler(() => dispatch(DMMActions.transactions.getSearchTransactionsNextPageRequest({ searchId })));
  useFullPage(results, limit || MIN_PAGE_SIZE_TRANSACTIONS, fetchNextPage);
  const contextCycleInfo = useSelector(getContextCycles).data;
  // Until the new ones are there, they are those of the search before.
  const statistics = status?.statistics === RequestState.SUCCESS ? results.statistics : undefined;
  const rows = useMemo(
    () =>
      convertTransactionsToFlashListTransactions({
        transactions,
        contextCycleInfo,
        limit,
        statistics,
        showMonthSeparators: showMonthStatistics,
      }),
    [transactions, contextCycleInfo, limit, statistics, showMonthStatistics],
  );
  // Nothing is counted that stays out of the analysis: then there are results, but no totals to tell of them.
  const totals = rows.totalResults === 0 && transactions.length > 0 ? NO_TOTALS : undefined;
  const isEmpty = status?.transactions === RequestState.SUCCESS && transactions.length === 0 && !continuationToken;
  return {
    ...rows,
    ...totals,
    ...(isEmpty && { totalResults: 0 }), // a search that narrows nothing isn't counted
    status,
    hasMoreTransactions: () => Boolean(continuationToken) && !isTransactionSetLocked && (!limit || transactions.length < limit),
    fetchNextPage,
    onRetryFetchTransactions: askForTransactions,
    onRetryFetchStatistics: askForStatistics,
  };
};
