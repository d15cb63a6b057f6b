import { Exclamation } from '@component-factory/icons/aurelle';
import { useModalContext } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { HeaderBase } from '#components/header/HeaderBase.tsx';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { goToAccountsSoon } from './goToAccounts.ts';

interface SetupStepHeaderProps {
  title: string;
  events: Record<'back' | 'close' | 'no' | 'yes', () => void>;
}

/** Of a step with a choice: it asks before the customer leaves the setup. */
export const SetupStepHeader = ({ title, events }: SetupStepHeaderProps) => {
  const { t } = useTranslation();
  const { goBack } = useDmmNavigation();
  const { openModal, closeModal } = useModalContext();
  const back = () => {
    events.back();
    goBack();
  };
  const stay = () => {
    events.no();
    closeModal();
  };
  const leave = () => {
    events.yes();
    closeModal();
    goToAccountsSoon();
  };
  const close = () => {
    events.close();
    openModal({
      title: t('shared.modal.exit.title'),
      icon: Exclamation.Outline,
      primaryButton: { label: t('shared.modal.exit.cancelButton'), onPress: stay },
      secondaryButton: { label: t('shared.modal.exit.confirmButton'), onPress: leave },
    });
  };
  return <HeaderBase title={title} iconLeft onPressLeft={back} iconRight onPressRight={close} />;
};
