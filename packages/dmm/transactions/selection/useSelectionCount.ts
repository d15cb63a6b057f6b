import { useSelector } from 'react-redux';
import { TransactionsSearchIds } from '#enums/TransactionsSearchIds.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getSearchTransactions } from '#state/transactions/selectors.ts';
import { useSelectAllTransactionsFilters } from './useSelectAllTransactionsFilters.ts';

const selectTotal = (state: DmmRootState) =>
  getSearchTransactions(state)[TransactionsSearchIds.TransactionsListFull]?.statistics?.globalStatistics?.transactionCount;

/** How many transactions an operation changes, of which so many are loaded: with all results of a search selected, it changes the others too. */
export const useSelectionCount = (loaded: number) => {
  const total = useSelector(selectTotal);
  const isWholeSearch = useSelectAllTransactionsFilters().filters !== undefined;
  return {
    count: isWholeSearch && total ? Math.max(loaded, total) : loaded,
    /** Nobody knows how many more there are. */
    hasMore: isWholeSearch && !total,
  };
};
