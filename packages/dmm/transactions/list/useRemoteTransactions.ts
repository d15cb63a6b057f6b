import { useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { RequestState } from '#constants/RequestState.ts';
import { DMMActions } from '#state/actions.ts';
import { getContextCycles } from '#state/cycles/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { NONE } from '#state/none.ts';
import { convertTransactionsToFlashListTransactions } from '#state/transactions/convertTransactionsToFlashListTransactions.ts';
import { selectSearchTransactions } from '#state/transactions/selectors.ts';
import { type RemoteSearch, useSearchRequests } from './useSearchRequests.ts';

const NO_TOTALS = { totalAmount: undefined, totalResults: undefined };

/** The transactions that a list asks for, as its rows. */
export const useRemoteTransactions = (search: RemoteSearch) => {
  const { searchId, showMonthStatistics } = search;
  const { limit } = search.filters;
  const dispatch = useDispatch();
  const { askForTransactions, askForStatistics } = useSearchRequests(search);
  const results = useSelector((state: DmmRootState) => selectSearchTransactions(state, searchId));
  const { transactions = NONE, status, continuationToken, isTransactionSetLocked } = results;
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
  return {
    ...rows,
    ...totals,
    status,
    /** A list with a limit shows its first page only. */
    hasMoreTransactions: () => Boolean(continuationToken) && !isTransactionSetLocked && !limit,
    fetchNextPage: () => dispatch(DMMActions.transactions.getSearchTransactionsNextPageRequest({ searchId })),
    onRetryFetchTransactions: askForTransactions,
    onRetryFetchStatistics: askForStatistics,
  };
};
