import { useDispatch, useSelector } from 'react-redux';
import { SelectionBarMode } from '#constants/SelectionBarMode.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { DMMActions } from '#state/actions.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { selectIsTransactionSelected } from '#state/transactions/selectors.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { useTransactionList } from '../context/TransactionListContext.ts';
import { isFixed } from '../isFixed.ts';
import { selectIsSelecting } from '../selection/selectIsSelecting.ts';

interface TransactionPresses {
  transaction: DmmTransaction;
  /** The list is a preview: the selection goes on where all transactions are. */
  isDashboard: boolean;
  /** Tells why the transaction can't be selected. */
  explain: () => void;
}

/** What a press on a transaction does: it opens it or, while transactions are being selected, selects it. Only then `isSelected` is known. */
export const useTransactionPresses = ({ transaction, isDashboard, explain }: TransactionPresses) => {
  const { id: transactionId } = transaction;
  const dispatch = useDispatch();
  const { navigate, canOpen } = useDmmNavigation();
  const list = useTransactionList();
  const isSelected = useSelector((state: DmmRootState) =>
    list.value.canSelect && selectIsSelecting(state)
      ? selectIsTransactionSelected(state, transactionId, list.value.isPrimarySelection)
      : undefined,
  );

  const toggle = () => (isFixed(transaction) ? explain() : list.value.handleSelectTransactions([transactionId], !isSelected));
  const open = () => {
    list.value.handleOnPressItem();
    navigate(DMMPaths.DMM_TRANSACTION_DETAIL, { transactionId });
  };
  const startSelection = () => {
    dispatch(DMMActions.transactions.selectPrimaryTransactions({ transactionIds: [transactionId], isSelected: true }));
    dispatch(DMMActions.transactions.updateSelectionMode(SelectionBarMode.ACTIVE_CANCEL));
    if (isDashboard) list.value.handleSeeMoreTransactions();
  };

  if (isSelected !== undefined) return { isSelected, toggle, press: toggle };
  const canSelect = list.value.canSelect && !isFixed(transaction) && (!isDashboard || canOpen(DMMPaths.DMM_TRANSACTIONS_LIST));
  return {
    toggle,
    press: canOpen(DMMPaths.DMM_TRANSACTION_DETAIL) ? open : undefined,
    longPress: canSelect ? startSelection : undefined,
  };
};
