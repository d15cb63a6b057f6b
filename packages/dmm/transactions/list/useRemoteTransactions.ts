import { useHandler } from '@component-factory/base';
import { useEffect, useMemo, useRef } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { TransactionsSearchIds } from '#enums/TransactionsSearchIds.ts';
import { areArraysEqualIgnoringOrder, areFiltersEqual } from '#filters/areFiltersEqual.ts';
import { DMMActions } from '#state/actions.ts';
import { getRefreshingDMM } from '#state/base/selectors.ts';
import { getContextCycles } from '#state/cycles/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { completeFilters } from '#state/searches/completeFilters.ts';
import type { TransactionFilters } from '#state/searches/types.ts';
import { convertTransactionsToFlashListTransactions } from '#state/transactions/convertTransactionsToFlashListTransactions.ts';
import { selectSearchTransactions } from '#state/transactions/selectors.ts';

export interface RemoteSearch {
  searchId: TransactionsSearchIds;
  cycleIds: string[];
  filters: TransactionFilters;
}

const { clearSearchTransactions, getSearchTransactionsRequest, switchToInitialSearchTransactions } = DMMActions.transactions;

/** Milliseconds in which changes that follow each other make one search. */
const DELAY = 100;
/** Milliseconds for which the screen may keep moving. */
const LONGEST_WAIT = 500;

/** Searches whenever the question is another, once the screen has come to rest. */
const useSearch = ({ searchId, cycleIds, filters }: RemoteSearch) => {
  const dispatch = useDispatch();
  const store = useStore<DmmRootState>();
  const hasSearched = useRef(false);

  const isFirstQuestion = () => {
    const { initialCycleIds, initialFilters } = selectSearchTransactions(store.getState(), searchId);
    return areArraysEqualIgnoringOrder(cycleIds, initialCycleIds) && areFiltersEqual(filters, initialFilters);
  };
  const ask = useHandler(() => {
    if (!cycleIds.some(Boolean)) return;
    const isInitialSearch = !hasSearched.current;
    hasSearched.current = true;
    // The rows stay until the new ones are there.
    const request = { searchId, cycleIds, filters: completeFilters(filters), isInitialSearch, cleanTransactions: false };
    dispatch(getSearchTransactionsRequest(request));
  });
  const answer = useHandler(() => {
    if (hasSearched.current && isFirstQuestion()) dispatch(switchToInitialSearchTransactions(searchId));
    else ask();
  });

  const question = JSON.stringify({ cycleIds, filters });
  useEffect(() => {
    let idle: number | undefined;
    const timer = setTimeout(() => {
      idle = requestIdleCallback(answer, { timeout: LONGEST_WAIT });
    }, DELAY);
    return () => {
      clearTimeout(timer);
      if (idle !== undefined) cancelIdleCallback(idle);
    };
  }, [answer, question, searchId]);
  useEffect(
    () => () => {
      dispatch(clearSearchTransactions(searchId));
    },
    [dispatch, searchId],
  );
  return ask;
};

/** The transactions that a list asks for, as its rows. */
export const useRemoteTransactions = (search: RemoteSearch) => {
  const { searchId, filters } = search;
  const retry = useSearch(search);
  const isRefreshing = useSelector(getRefreshingDMM);
  useEffect(() => {
    if (isRefreshing) retry();
  }, [isRefreshing, retry]);

  const { transactions, status } = useSelector((state: DmmRootState) => selectSearchTransactions(state, searchId));
  const contextCycleInfo = useSelector(getContextCycles).data;
  const { transactionsSections } = useMemo(
    () => convertTransactionsToFlashListTransactions({ transactions: transactions ?? [], contextCycleInfo, limit: filters.limit }),
    [transactions, contextCycleInfo, filters.limit],
  );
  return { transactionsSections, requestState: status?.transactions, retry };
};
