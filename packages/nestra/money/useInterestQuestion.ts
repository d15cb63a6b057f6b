import { Exclamation } from '@component-factory/icons/aurelle';
import { useModalContext } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';

/** Asks whoever would overdraw an account whether to go on. */
export const useInterestQuestion = () => {
  const { t } = useTranslation();
  const { openInfoModal } = useModalContext();
  return (goOn: () => void): void =>
    openInfoModal({
      icon: Exclamation.Outline,
      description: t('nestra.insufficientFunds'),
      primaryButton: { label: t('shared.modal.exit.confirmButton'), onPress: goOn },
      secondaryButton: { label: t('shared.modal.exit.cancelButton') },
    });
};
