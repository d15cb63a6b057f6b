import { ConfirmationOperation, useIsMounted, useModalContext } from '@vantor/core/screen-kit';
import { describeFailure } from '@vantor/core/effects';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { useTellLate } from '#components/recalculation/useTellLate.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { DMMActions } from '#state/actions.ts';
import { getCorrelationId } from '#state/pending-operations/getCorrelationId.ts';
import { useFollowCommand } from '#state/pending-operations/useFollowCommand.ts';
import { selectSecondarySelectedTransactions } from '#state/transactions/selectors.ts';
import { createMoveToast, moveTransactions } from '#transaction-edit/moveTransactions.ts';
import { useMarkViewed } from './useMarkViewed.ts';

interface Cycles {
  contextCycleId?: string;
  /** The one that the transactions move to. */
  cycleId: string;
  previousCycleId: string;
}

const { addGlobalToastInfo, removeGlobalToastInfo } = DMMActions.toasts;

const useTellFailure = () => {
  const { t } = useTranslation();
  const { openModal, closeModal } = useModalContext();
  const close = () => closeModal();
  return () =>
    openModal({
      title: t('DMM.offCycleTransactions.errorModal.title'),
      description: t('DMM.offCycleTransactions.errorModal.subtitle'),
      primaryButton: { label: t('DMM.offCycleTransactions.errorModal.button'), onPress: close },
      secondaryButton: { label: t('DMM.offCycleTransactions.errorModal.cancel'), onPress: close },
    });
};

/** Moves the picked transactions, and leaves the page once that is done or takes too long. A toast tells the end, wherever the customer is. */
export const useMoveToCycle = ({ contextCycleId: contextId, cycleId: toCycleId, previousCycleId: fromCycleId }: Cycles) => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { goBack } = useDmmNavigation();
  const isMounted = useIsMounted();
  const followCommand = useFollowCommand();
  const tellFailure = useTellFailure();
  const tellLate = useTellLate();
  const markViewed = useMarkViewed();
  const transactions = useSelector(selectSecondarySelectedTransactions);
  const [status, setStatus] = useState<ConfirmationOperation>();

  const carryOut = async () => {
    const correlationId = getCorrelationId(await moveTransactions({ transactions, contextId, toCycleId, fromCycleId }));
    dispatch(
      addGlobalToastInfo({
        ...createMoveToast(transactions.length),
        correlationId,
        successLabelSingular: t('DMM.offCycleTransactions.list.toast.single', { transactions: 1 }),
        successLabelPlural: t('DMM.offCycleTransactions.list.toast.plural', { transactions: transactions.length }),
      }),
    );
    const end = await followCommand({ correlationId });
    if (end === 'done') markViewed();
    if (end === 'failed' && isMounted()) {
      dispatch(removeGlobalToastInfo(correlationId)); // the page tells it
      throw new Error('The service could not make the change');
    }
    return end;
  };
  const move = async () => {
    DmmFirebaseActionEventsCreators.offCycleTransactionsList.listSelect();
    setStatus(ConfirmationOperation.loading);
    try {
      const end = await carryOut();
      if (end === 'done') setStatus(ConfirmationOperation.done);
      if (!isMounted()) return;
      if (end === 'late') tellLate();
      goBack();
    } catch (error) {
      console.log('Error on changeCycleBottomView', describeFailure(error));
      setStatus(undefined);
      tellFailure();
    }
  };
  return { status, canMove: transactions.length > 0, move };
};
