import { Exclamation } from '@component-factory/icons/aurelle';
import { useModalContext } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { useAfterModal } from '#components/useAfterModal.ts';
import { hasEnoughBalance } from '#money/slots.ts';
import { selectSelectedAccount } from '#state/selectors.ts';

/** Goes on with an amount, and first asks whoever doesn't have it in the selected account. */
export const useFundsQuestion = () => {
  const { t } = useTranslation();
  const { openInfoModal } = useModalContext();
  const account = useSelector(selectSelectedAccount);
  const { choose, canAsk } = useAfterModal();

  return (amount: number, goOn: () => void): void => {
    if (!account || hasEnoughBalance(amount, account)) return goOn();
    if (!canAsk()) return;
    openInfoModal({
      icon: Exclamation.Outline,
      description: t('nestra.insufficientFunds'),
      primaryButton: { label: t('nestra.rules.insufficientFunds.yes'), onPress: () => choose(goOn) },
      secondaryButton: { label: t('nestra.rules.insufficientFunds.no') },
    });
  };
};
