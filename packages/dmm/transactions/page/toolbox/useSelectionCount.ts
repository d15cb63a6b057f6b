import { useSelector } from 'react-redux';
import { TransactionsSearchIds } from '#enums/TransactionsSearchIds.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getSearchTransactions, getSelectedTransactionPrimarySelectionIds } from '#state/transactions/selectors.ts';
import { useSelectAllTransactionsFilters } from '../../selection/useSelectAllTransactionsFilters.ts';

const MOST_COUNTED = 999;

const selectTotal = (state: DmmRootState) =>
  getSearchTransactions(state)[TransactionsSearchIds.TransactionsListFull]?.statistics?.globalStatistics?.transactionCount;

/** How many transactions are selected: with all results of a search, those too that the list hasn't loaded. */
export const useSelectionCount = () => {
  const loaded = useSelector(getSelectedTransactionPrimarySelectionIds).length;
  const total = useSelector(selectTotal);
  const isWholeSearch = useSelectAllTransactionsFilters().filters !== undefined;
  const count = isWholeSearch ? Math.max(loaded, total ?? 0) : loaded;
  const isMore = count > MOST_COUNTED || (isWholeSearch && total === undefined);
  return { isSingle: count === 1 && !isMore, text: `${Math.min(count, MOST_COUNTED)}${isMore ? '+' : ''}` };
};
