import { useHandler } from '@component-factory/base';
import { useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { RequestState } from '#constants/RequestState.ts';
import type { DMMPaths } from '#navigation/DMMPaths.ts';
import { useRouteDMM } from '#navigation/useRouteDMM.ts';
import { DMMActions } from '#state/actions.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { selectSearchTransactionsById } from '#state/transactions/selectors.ts';
import { useSelection } from './useSelection.ts';
import { useUncategorizedTransactions } from './useUncategorizedTransactions.ts';

/** The transactions that the page is for, each on a card. */
export interface Cards {
  /** Absent until they are known. */
  transactionsIds?: readonly string[];
  status: RequestState;
  /** Asks again for what didn't come. */
  retry: () => void;
  /** One card stands for several transactions. */
  isMulticard: boolean;
  isFromOneTransaction: boolean;
  /** There is no other one to turn to. */
  isLastCard: boolean;
}

/** The one that the host asks about has to be read first. */
const selectGivenStatus = (state: DmmRootState, transactionId?: string): RequestState => {
  if (transactionId === undefined || selectSearchTransactionsById(state, transactionId)) return RequestState.SUCCESS;
  const hasFailed = state.appState.dmm.transactions.statusGetUserTransactionsById === RequestState.ERROR;
  return hasFailed ? RequestState.ERROR : RequestState.LOADING;
};

/** The transaction that the page was opened with, else those that are selected, else those without a category. */
export const useCards = (activeCategoryIndex: number) => {
  const { params = {} } = useRouteDMM<typeof DMMPaths.DMM_ASSIGN_CATEGORY>();
  const dispatch = useDispatch();
  const { transactionId, cycleIds, date, initialContext } = params;
  const { selection, keepSelection } = useSelection();
  const { primarySelection, secondarySelection } = selection;
  const isFromOneTransaction = transactionId !== undefined;
  const given = useMemo(() => (transactionId === undefined ? secondarySelection : [transactionId]), [transactionId, secondarySelection]);
  const isGiven = given.length > 0;

  const uncategorized = useUncategorizedTransactions({ cycleIds: isFromOneTransaction ? undefined : cycleIds, date, activeCategoryIndex });
  const givenStatus = useSelector((state: DmmRootState) => selectGivenStatus(state, transactionId));
  const transactionsIds = isGiven ? given : uncategorized.transactionsIds;
  const status = isGiven ? givenStatus : uncategorized.status;
  const isMulticard = !isFromOneTransaction && isGiven && primarySelection.length !== 1;
  const isLastCard = !isFromOneTransaction && transactionsIds !== undefined && transactionsIds.length <= 1;
  const { ask } = uncategorized;
  const retry = useHandler(() => {
    if (initialContext) dispatch(DMMActions.categories.setupAssignCategoryRequest(initialContext));
    else ask();
  });
  const cards: Cards = { transactionsIds, status, retry, isMulticard, isFromOneTransaction, isLastCard };
  return {
    cards,
    keepSelection,
    /** The list below the page has the selection. */
    isFromList: primarySelection.length > 0,
    /** The customer works through what has no category, and all of it is on the cards. */
    isComplete: !isGiven && uncategorized.isComplete,
    isWalk: !isGiven,
  };
};
