import { useHandler } from '@component-factory/base';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { UN_CATEGORIZED_ID } from '#constants/categoryIds.ts';
import { RequestState } from '#constants/RequestState.ts';
import { TransactionsSearchIds } from '#enums/TransactionsSearchIds.ts';
import { DMMActions } from '#state/actions.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getSearchTransactions, selectUncategorizedTransactionIds } from '#state/transactions/selectors.ts';

const { clearSearchTransactions, getSearchTransactionsNextPageRequest, getSearchTransactionsRequest } = DMMActions.transactions;

const searchId = TransactionsSearchIds.UncategorizedTransactions;
const options = { searchId, isToExcludeCustomerExcludedTransactions: true };

interface Question {
  /** Without them, nothing is searched for. */
  cycleIds?: string[];
  /** Keeps the transactions of this day. */
  date?: string;
  activeCategoryIndex: number;
}

/** The transactions without a category, a page after the other. Each stays in its place when it gets one. */
export const useUncategorizedTransactions = ({ cycleIds, date, activeCategoryIndex }: Question) => {
  const dispatch = useDispatch();
  const search = useSelector((state: DmmRootState) => getSearchTransactions(state)[searchId]);
  const transactionsIds = useSelector((state: DmmRootState) => selectUncategorizedTransactionIds(state, { searchId, date }));
  const { continuationToken, status } = search ?? {};

  const isWanted = cycleIds !== undefined;
  const isMissing = isWanted && !search;
  const ask = useHandler(() => {
    const filters = { categoryIds: [UN_CATEGORIZED_ID] };
    dispatch(getSearchTransactionsRequest({ ...options, cycleIds, filters, isTransactionSetLocked: true }));
  });
  useEffect(() => {
    if (isMissing) ask();
  }, [isMissing, ask]);
  useEffect(() => {
    if (!isWanted) return undefined;
    return () => {
      dispatch(clearSearchTransactions(searchId));
    };
  }, [isWanted, dispatch]);

  useEffect(() => {
    if (continuationToken) dispatch(getSearchTransactionsNextPageRequest(options));
  }, [continuationToken, dispatch]);
  const readOnAgain = useHandler(() => {
    if (status?.nextTransactionsPage === RequestState.ERROR) dispatch(getSearchTransactionsNextPageRequest(options));
  });
  useEffect(() => readOnAgain(), [activeCategoryIndex, readOnAgain]); // with each card that comes to the front

  return {
    transactionsIds,
    status: status?.transactions ?? RequestState.LOADING,
    isComplete: status?.transactions === RequestState.SUCCESS && !continuationToken,
    ask,
  };
};
