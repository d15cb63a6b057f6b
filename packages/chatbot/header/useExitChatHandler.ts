import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';
import { CBService } from '#service/CBService.ts';
import type { ChatbotRootState } from '#state/ChatbotRootState.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { selectExitMessage } from '#state/selectors.ts';
import { useChatTurns } from '#state/useChatTurns.ts';

/** Ends the operation that the conversation is in, with the service's last words. */
export const useExitChatHandler = (onDone: () => void) => {
  const { t } = useTranslation();
  const store = useStore<ChatbotRootState>();
  const { sendAction } = useChatTurns();
  return async (): Promise<void> => {
    const label = selectExitMessage(store.getState()) || t('chatbot.contextBar.title');
    sendAction({ type: 'SaveToHistory', label });
    const { messages } = await CBService.processAction({ action: { type: 'CloseConversationalContext', label } });
    store.dispatch(ChatbotActions.clearConversationalContext());
    store.dispatch(ChatbotActions.pushNewBotMessage({ components: messages.map(({ component }) => component) }));
    onDone();
  };
};
