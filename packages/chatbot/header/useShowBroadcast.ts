import { Info } from '@component-factory/icons/aurelle';
import { useModalContext, useThrottleCallback } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { useStore } from 'react-redux';
import { useTTSContext } from '#speech/TTSContext.ts';
import type { ChatbotRootState } from '#state/ChatbotRootState.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { selectChatbotContextExitConfirmation } from '#state/selectors.ts';
import { useExitLabel } from '#state/useExitLabel.ts';

/** Brings the bank's next message into the conversation; an operation that runs there is given up first, if the customer wants that. */
export const useShowBroadcast = () => {
  const { t } = useTranslation();
  const store = useStore<ChatbotRootState>();
  const { stopTTS } = useTTSContext();
  const { openModal, closeModal } = useModalContext();
  const exitLabel = useExitLabel();

  const show = (cancelOperationLabel?: string) => {
    Keyboard.dismiss(); // of a code that is being typed: it would leave the message no room
    store.dispatch(ChatbotActions.getBroadcastMessages({ broadcastLabel: t('chatbot.broadcast.viewMessages'), cancelOperationLabel }));
  };
  const { callback: giveUp } = useThrottleCallback(() => {
    closeModal();
    show(exitLabel());
  });
  return () => {
    stopTTS();
    if (!selectChatbotContextExitConfirmation(store.getState())) return show();
    openModal({
      icon: Info.Fill,
      title: t('chatbot.broadcast.exitModal.title'),
      description: t('chatbot.broadcast.exitModal.description'),
      primaryButton: { label: t('chatbot.broadcast.exitModal.exit'), onPress: giveUp },
      secondaryButton: { label: t('chatbot.broadcast.exitModal.back'), onPress: () => closeModal() },
    });
  };
};
