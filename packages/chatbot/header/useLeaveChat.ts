import { Info } from '@component-factory/icons/aurelle';
import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { useModalContext } from '@vantor/core/screen-kit';
import { sleep } from '@vantor/core/utilities';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';
import { useTTSContext } from '#speech/TTSContext.ts';
import type { ChatbotRootState } from '#state/ChatbotRootState.ts';
import { selectChatbotContextExitConfirmation } from '#state/selectors.ts';
import { useExitChatHandler } from './useExitChatHandler.ts';

/** Milliseconds in which the last words can be read. */
const PAUSE = 800;
/** Milliseconds after which a host that hasn't closed the module can be asked again. */
const PATIENCE = 2000;

/** Closes the module; an operation that runs in the conversation is given up first, if the customer wants that. */
export const useLeaveChat = (hideMenu: () => void) => {
  const { t } = useTranslation();
  const store = useStore<ChatbotRootState>();
  const { stopTTS } = useTTSContext();
  const { openModal, closeModal } = useModalContext();
  const isLeaving = useRef(false);

  const close = async () => {
    stopTTS();
    hideMenu();
    await sleep(PAUSE);
    NativeBridgeNavigation.dismiss();
    await sleep(PATIENCE);
    isLeaving.current = false;
  };
  const exit = useExitChatHandler(() => {
    closeModal();
    void close();
  });
  /** However often it is pressed, the customer leaves once. */
  const once = (leave: () => void) => () => {
    if (isLeaving.current) return;
    isLeaving.current = true;
    leave();
  };
  const stay = () => {
    if (!isLeaving.current) closeModal();
  };
  return () => {
    if (!selectChatbotContextExitConfirmation(store.getState())) return once(() => void close())();
    openModal({
      icon: Info.Fill,
      title: t('chatbot.exitModal.title'),
      description: t('chatbot.exitModal.description'),
      primaryButton: {
        label: t('chatbot.exitModal.exit'),
        onPress: once(() => void exit().catch(() => (isLeaving.current = false))), // the service has told it
      },
      secondaryButton: { label: t('chatbot.exitModal.back'), onPress: stay },
      onPressOverlay: stay,
    });
  };
};
