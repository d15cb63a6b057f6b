import { useIsFocused } from '@react-navigation/native';
import { createSelector } from '@reduxjs/toolkit';
import { useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import type { DmmRootState } from '#state/DmmRootState.ts';
import {
  getSelectedTransactionPrimarySelectionIds,
  selectSearchTransactionsByIds,
  selectSecondarySelectedTransactions,
} from '#state/transactions/selectors.ts';

const selectSelection = createSelector(
  [getSelectedTransactionPrimarySelectionIds, selectSecondarySelectedTransactions],
  (primaryIds, transactions) => ({ transactions, showMulticard: primaryIds.length !== 1 && transactions.length > 0 }),
);

/** The transactions that the page was opened with, else those that are selected. */
export const useEditedTransactions = (openedIds?: readonly string[]) => {
  const opened = useSelector((state: DmmRootState) => selectSearchTransactionsByIds(state, openedIds));
  const selection = useSelector(selectSelection);
  // The selection ends when the page is left, which still shows it on its way out.
  const isInFront = useIsFocused();
  const [shown, show] = useState(selection);
  if (isInFront && shown !== selection) show(selection);

  return useMemo(() => {
    const { transactions, showMulticard } = opened ? { transactions: opened, showMulticard: false } : shown;
    return { transactions, showMulticard, transactionIds: transactions.map(({ id }) => id) };
  }, [opened, shown]);
};
