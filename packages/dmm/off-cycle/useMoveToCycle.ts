import { ConfirmationOperation, useIsMounted, useModalContext } from '@vantor/core/screen-kit';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { PATIENCE } from '#commands/Command.ts';
import { useCarryOut } from '#commands/useCarryOut.ts';
import { useTellLate } from '#components/recalculation/useTellLate.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { selectSecondarySelectedTransactions } from '#state/transactions/selectors.ts';
import { moveTransactions } from '#transaction-edit/moveTransactions.ts';
import { useMarkViewed } from './useMarkViewed.ts';

interface Cycles {
  contextCycleId?: string;
  /** The one that the transactions move to. */
  cycleId: string;
  previousCycleId: string;
}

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
  const { goBack } = useDmmNavigation();
  const isMounted = useIsMounted();
  const carryOut = useCarryOut();
  const tellFailure = useTellFailure();
  const tellLate = useTellLate();
  const markViewed = useMarkViewed();
  const transactions = useSelector(selectSecondarySelectedTransactions);
  const [status, setStatus] = useState<ConfirmationOperation>();

  const move = async () => {
    DmmFirebaseActionEventsCreators.offCycleTransactionsList.listSelect();
    setStatus(ConfirmationOperation.loading);
    const command = moveTransactions({ transactions, contextId, toCycleId, fromCycleId });
    const successLabelSingular = t('DMM.offCycleTransactions.list.toast.single', { transactions: 1 });
    const successLabelPlural = t('DMM.offCycleTransactions.list.toast.plural', { transactions: transactions.length });
    const toast = { ...command.toast, successLabelSingular, successLabelPlural };
    const { outcome } = await carryOut({ ...command, toast, patience: PATIENCE });
    if (outcome === 'refused') {
      setStatus(undefined);
      tellFailure();
      return;
    }
    if (outcome === 'done') {
      markViewed();
      setStatus(ConfirmationOperation.done);
    }
    if (!isMounted()) return;
    if (outcome !== 'done') tellLate();
    goBack();
  };
  return { status, canMove: transactions.length > 0, move };
};
