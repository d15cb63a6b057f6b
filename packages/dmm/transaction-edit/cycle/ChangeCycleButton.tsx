import { ConfirmationOperation } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { FooterButtons } from '#components/footer-buttons/FooterButtons.tsx';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { useChangeCycle } from './useChangeCycle.ts';

interface ChangeCycleButtonProps {
  /** Until a cycle is chosen, there is no button. */
  targetContextCycleId?: string;
  transactions: readonly DmmTransaction[];
}

/** Moves transactions to the chosen cycle. */
export const ChangeCycleButton = ({ targetContextCycleId, transactions }: ChangeCycleButtonProps) => {
  const { t } = useTranslation();
  const { status, changeCycle } = useChangeCycle(transactions);
  if (!targetContextCycleId) return null;
  const isDone = status === ConfirmationOperation.done;
  const label = t(isDone ? 'DMM.changeTransactionCycle.cycleSelection.button.2' : 'DMM.changeTransactionCycle.cycleSelection.button.1');
  return <FooterButtons primaryButton={{ label, operationStatus: status, onPress: () => changeCycle(targetContextCycleId) }} />;
};
