import { Info } from '@component-factory/icons/aurelle';
import { useThrottleCallback } from '@vantor/core/screen-kit/hooks';
import { useModalContext } from '@vantor/core/screen-kit/modal';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { ActionFlowTypeModelEnum } from '#enums/ActionFlowTypeModelEnum.ts';
import { selectChatbotContextExitConfirmation } from '#state/selectors.ts';
import { useChatTurns } from '#state/useChatTurns.ts';
import { useExitLabel } from '#state/useExitLabel.ts';

/** Ends the question that is open, where it matters only after the customer has confirmed. */
export const useLeaveContext = () => {
  const { t } = useTranslation();
  const { sendAction } = useChatTurns();
  const exitLabel = useExitLabel();
  const { openModal, closeModal } = useModalContext();
  const requiresConfirmation = useSelector(selectChatbotContextExitConfirmation);

  const { callback: leave } = useThrottleCallback(() => {
    const label = exitLabel();
    if (label) sendAction({ type: ActionFlowTypeModelEnum.CloseConversationalContext, label });
    closeModal();
  });
  const confirm = () =>
    openModal({
      icon: Info.Fill,
      title: t('chatbot.cancelModal.title'),
      description: t('chatbot.cancelModal.description'),
      primaryButton: { label: t('chatbot.cancelModal.exit'), onPress: leave },
      secondaryButton: { label: t('chatbot.cancelModal.back'), onPress: closeModal },
    });
  return requiresConfirmation ? confirm : leave;
};
