import { useSelector } from 'react-redux';
import type { ConversationMessage } from '#messages/index.ts';
import type { ChatbotRootState } from './ChatbotRootState.ts';
import { isAnswered } from './panelMessages.ts';

/** Whether the chips under a message are out of sight: one was chosen, and the turn that did it hasn't failed. */
export const useHidesChips = (message: ConversationMessage): boolean =>
  useSelector(({ appState }: ChatbotRootState) => {
    const isFinal = message.answeredBy === undefined;
    return message.hideChips === true && (isFinal || isAnswered(appState.chatbot.messages, message));
  });
