import { useHandler } from '@component-factory/base';
import { useEffect, useRef } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { TransactionsSearchIds } from '#enums/TransactionsSearchIds.ts';
import { areArraysEqualIgnoringOrder, areFiltersEqual } from '#filters/areFiltersEqual.ts';
import { areFiltersDirty } from '#filters/areFiltersDirty.ts';
import { DMMActions } from '#state/actions.ts';
import { getRefreshingDMM } from '#state/base/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { completeFilters } from '#state/searches/completeFilters.ts';
import type { TransactionFilters } from '#state/searches/types.ts';
import { selectSearchTransactions } from '#state/transactions/selectors.ts';

export interface RemoteSearch {
  searchId: TransactionsSearchIds;
  cycleIds: string[];
  filters: TransactionFilters;
  /** Opens each cycle with its month and its total. */
  showMonthStatistics?: boolean;
}

const { clearSearchTransactions, getSearchTransactionsRequest, getSearchTransactionsStatisticsRequest, switchToInitialSearchTransactions } =
  DMMActions.transactions;

/** Milliseconds in which changes that follow each other make one search. */
const DELAY = 100;
/** Milliseconds for which the screen may keep moving. */
const LONGEST_WAIT = 500;

/** Searches whenever the question is another, once the screen has come to rest. */
export const useSearchRequests = ({ searchId, cycleIds, filters, showMonthStatistics = false }: RemoteSearch) => {
  const dispatch = useDispatch();
  const store = useStore<DmmRootState>();
  const hasSearched = useRef(false);
  const hasCycles = cycleIds.some(Boolean);

  const isFirstQuestion = () => {
    const { initialCycleIds, initialFilters } = selectSearchTransactions(store.getState(), searchId);
    return areArraysEqualIgnoringOrder(cycleIds, initialCycleIds) && areFiltersEqual(filters, initialFilters);
  };
  const askForTransactions = useHandler(({ resetTransactions = false } = {}) => {
    if (!hasCycles) return;
    const isInitialSearch = !hasSearched.current;
    hasSearched.current = true;
    dispatch(
      getSearchTransactionsRequest({
        searchId,
        cycleIds,
        filters: completeFilters(filters),
        isInitialSearch,
        cleanTransactions: resetTransactions,
      }),
    );
  });
  const askForStatistics = useHandler(() => {
    if (!hasCycles || !showMonthStatistics) return;
    const ignoreGlobalStatistics = !areFiltersDirty(filters);
    dispatch(getSearchTransactionsStatisticsRequest({ searchId, cycleIds, filters, ignoreGlobalStatistics }));
  });
  const answer = useHandler(() => {
    if (hasSearched.current && isFirstQuestion()) dispatch(switchToInitialSearchTransactions(searchId));
    else askForTransactions();
    askForStatistics();
  });

  const question = JSON.stringify({ cycleIds, filters, showMonthStatistics });
  useEffect(() => {
    if (!hasSearched.current) return answer(); // nothing to wait for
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

  const isRefreshing = useSelector(getRefreshingDMM);
  useEffect(() => {
    if (!isRefreshing) return;
    askForTransactions();
    askForStatistics();
  }, [isRefreshing, askForTransactions, askForStatistics]);
  return { askForTransactions, askForStatistics };
};
