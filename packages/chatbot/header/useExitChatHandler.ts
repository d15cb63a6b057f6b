import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';
import { v4 as uuid } from 'uuid';
import { CBService } from '#service/CBService.ts';
import type { ChatbotRootState } from '#state/ChatbotRootState.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { selectExitMessage } from '#state/selectors.ts';

/** Ends the operation that the conversation is in, with the service's last words. */
export const useExitChatHandler = (onDone: () => void) => {
  const { t } = useTranslation();
  const store = useStore<ChatbotRootState>();
  return async (): Promise<void> => {
    const label = selectExitMessage(store.getState()) || t('chatbot.contextBar.title');
    const localId = uuid();
    CBService.noteInHistory(label);
    store.dispatch(ChatbotActions.pushNewUserMessage({ localId, label }));
    const ending = CBService.processAction({ action: { type: 'CloseConversationalContext', label } });
    ending.catch(() => store.dispatch(ChatbotActions.sendActionFailure({ localId })));
    const { messages } = await ending;
    store.dispatch(ChatbotActions.clearConversationalContext());
    store.dispatch(ChatbotActions.pushNewBotMessage({ components: messages.map(({ component }) => component) }));
    onDone();
  };
};
