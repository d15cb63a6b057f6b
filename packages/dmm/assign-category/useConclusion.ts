import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useSelector, useStore } from 'react-redux';
import { RequestState } from '#constants/RequestState.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { getAccountsFilteredSelected } from '#state/accounts/selectors.ts';
import { DMMActions } from '#state/actions.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getUncategorizedTransactionsByCycle, selectAreTransactionsCategorized } from '#state/transactions/selectors.ts';

interface Run {
  /** All that its search finds is there. */
  isComplete: boolean;
  cycleIds?: readonly string[];
  transactionsIds?: readonly string[];
}

/** The service has counted, and none of these cycles has a transaction without a category. */
const selectIsNoneLeft = (state: DmmRootState, cycleIds: readonly string[]) => {
  const { requestState, uncategorizedTransactionsByCycleData: counts } = getUncategorizedTransactionsByCycle(state);
  const isDone = (id: string) => counts.some(({ cycleId, count }) => cycleId === id && count === 0);
  return requestState === RequestState.SUCCESS && cycleIds.every(isDone);
};

/** Ends a run through the transactions without a category, once the service has taken over the last one. */
export const useConclusion = ({ isComplete, cycleIds = [], transactionsIds = [] }: Run) => {
  const store = useStore<DmmRootState>();
  const { navigate } = useDmmNavigation();
  const isInFront = useIsFocused();
  const areCategorized = useSelector((state: DmmRootState) => selectAreTransactionsCategorized(state, { transactionIds: transactionsIds }));
  const isNoneLeft = useSelector((state: DmmRootState) => selectIsNoneLeft(state, cycleIds));
  const isDone = isComplete && areCategorized;

  const count = useEffectEvent(() => {
    const accountIds = getAccountsFilteredSelected(store.getState());
    const filter = accountIds.length > 0 ? { filterAccountIds: accountIds } : {};
    store.dispatch(DMMActions.transactions.getUncategorizedTransactionsByCycleRequest({ cycleIds: [...cycleIds], ...filter }));
  });
  const conclude = useEffectEvent(() => navigate(DMMPaths.DMM_CATEGORIZATION_CONCLUSION, { allTransactions: [...transactionsIds] }));
  useEffect(() => {
    if (isDone) count(); // what was told before may be of another moment
  }, [isDone]);
  useEffect(() => {
    if (isDone && isNoneLeft && isInFront) conclude();
  }, [isDone, isNoneLeft, isInFront]);
};
