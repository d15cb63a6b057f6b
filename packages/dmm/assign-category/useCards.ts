import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { RequestState } from '#constants/RequestState.ts';
import type { DMMPaths } from '#navigation/DMMPaths.ts';
import { useRouteDMM } from '#navigation/useRouteDMM.ts';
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

/** The transaction that the page was opened with, else those that are selected, else those without a category. */
export const useCards = (activeCategoryIndex: number) => {
  const { params = {} } = useRouteDMM<typeof DMMPaths.DMM_ASSIGN_CATEGORY>();
  const { transactionId, cycleIds, date } = params;
  const { selection, keepSelection } = useSelection();
  const { primarySelection, secondarySelection } = selection;
  const isFromOneTransaction = transactionId !== undefined;
  const given = useMemo(() => (transactionId === undefined ? secondarySelection : [transactionId]), [transactionId, secondarySelection]);
  const isGiven = given.length > 0;

  const uncategorized = useUncategorizedTransactions({ cycleIds: isFromOneTransaction ? undefined : cycleIds, date, activeCategoryIndex });
  // The one that the host asks about may be on its way; without it, the flow ends.
  const isThere = useSelector((state: DmmRootState) => !transactionId || selectSearchTransactionsById(state, transactionId) !== undefined);
  const givenStatus = isThere ? RequestState.SUCCESS : RequestState.LOADING;
  const transactionsIds = isGiven ? given : uncategorized.transactionsIds;
  const status = isGiven ? givenStatus : uncategorized.status;
  const isMulticard = !isFromOneTransaction && isGiven && primarySelection.length !== 1;
  const isLastCard = !isFromOneTransaction && transactionsIds !== undefined && transactionsIds.length <= 1;
  const { ask } = uncategorized;
  const cards = useMemo(
    (): Cards => ({ transactionsIds, status, retry: ask, isMulticard, isFromOneTransaction, isLastCard }),
    [transactionsIds, status, ask, isMulticard, isFromOneTransaction, isLastCard],
  );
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
