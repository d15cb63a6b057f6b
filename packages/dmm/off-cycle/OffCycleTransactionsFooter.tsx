import { ConfirmationOperation, DebounceButton } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { BUTTON_SIZE } from '#components/button-app/ButtonApp.tsx';
import { FadeGradientContainer } from '#components/fade-gradient/FadeGradientContainer.tsx';

interface OffCycleTransactionsFooterProps {
  /** The name of the current cycle's month. */
  month: string;
  status?: ConfirmationOperation;
  /** Something is picked. */
  canMove: boolean;
  onMove: () => void;
}

const AT_BOTTOM = { position: 'absolute', bottom: 0, left: 0, right: 0 } as const;

/** Moves the picked transactions to the current cycle. */
export const OffCycleTransactionsFooter = ({ month, status, canMove, onMove }: OffCycleTransactionsFooterProps) => {
  const { t } = useTranslation();
  return (
    <FadeGradientContainer style={AT_BOTTOM}>
      <DebounceButton fixedWidth size={BUTTON_SIZE} appearance="primary" operationStatus={status} disabled={!canMove} onPress={onMove}>
        {status === ConfirmationOperation.done
          ? t('DMM.offCycleTransactions.list.button.2')
          : t('DMM.offCycleTransactions.list.button.1', { month })}
      </DebounceButton>
    </FadeGradientContainer>
  );
};
