import { useIsFocused } from '@react-navigation/native';
import { createSelector } from '@reduxjs/toolkit';
import { useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import type { DMMPaths } from '#navigation/DMMPaths.ts';
import { useRouteDMM } from '#navigation/useRouteDMM.ts';
import { getSelectedTransactionPrimarySelectionIds, selectSecondarySelectedTransactions } from '#state/transactions/selectors.ts';

const selectSelection = createSelector(
  [getSelectedTransactionPrimarySelectionIds, selectSecondarySelectedTransactions],
  (primaryIds, transactions) => ({ transactions, showMulticard: primaryIds.length !== 1 && transactions.length > 0 }),
);

/** The transaction that the page was opened with, else those that are selected. */
export const useEditedTransactions = () => {
  const transaction = useRouteDMM<typeof DMMPaths.DMM_CHANGE_TRANSACTION_CYCLE>().params?.transaction;
  const selection = useSelector(selectSelection);
  // The selection ends when the page is left, which still shows it on its way out.
  const isInFront = useIsFocused();
  const [shown, show] = useState(selection);
  if (isInFront && shown !== selection) show(selection);

  return useMemo(() => {
    const { transactions, showMulticard } = transaction ? { transactions: [transaction], showMulticard: false } : shown;
    return { transactions, showMulticard, transactionIds: transactions.map(({ id }) => id) };
  }, [transaction, shown]);
};
