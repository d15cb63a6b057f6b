import { ConfirmationOperation } from '@vantor/core/screen-kit';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators, DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { useCarryOut } from '#commands/useCarryOut.ts';
import { SelectionBarMode } from '#constants/SelectionBarMode.ts';
import { ToastStatus } from '#constants/ToastStatus.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { DMMActions } from '#state/actions.ts';
import { selectSelectedCycleContextId } from '#state/cycles/selectors.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { useRetryToast } from '#toasts/useRetryToast.ts';
import { moveTransactions } from '../moveTransactions.ts';

const { clearAllSelectedTransactions, updateSelectionMode } = DMMActions.transactions;

/** Sends transactions to another cycle and leaves the page at once; a toast tells later what came of it. */
export const useChangeCycle = (transactions: readonly DmmTransaction[]) => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { goBack } = useDmmNavigation();
  const { showToast } = useRetryToast();
  const contextId = useSelector(selectSelectedCycleContextId);
  const carryOut = useCarryOut();
  const [status, setStatus] = useState<ConfirmationOperation>();

  const send = async (toCycleId: string) => {
    const { outcome } = await carryOut(moveTransactions({ transactions, contextId, toCycleId }));
    setStatus(outcome === 'refused' ? undefined : ConfirmationOperation.done);
    if (outcome !== 'refused') return;
    const label = t(`DMM.transactions.changeCycle.toasts.${transactions.length === 1 ? 'errorSingular' : 'errorPlural'}`);
    showToast({ feedbackStatus: ToastStatus.ERROR, label, showButton: false });
    DmmFirebaseScreenEventsCreators.errorToChangeCycle();
  };
  const changeCycle = (toCycleId: string) => {
    DmmFirebaseActionEventsCreators.changeCycle.clickConfirm();
    setStatus(ConfirmationOperation.loading);
    void send(toCycleId);
    goBack();
    dispatch(clearAllSelectedTransactions());
    dispatch(updateSelectionMode(SelectionBarMode.INACTIVE));
  };
  return { status, changeCycle };
};
