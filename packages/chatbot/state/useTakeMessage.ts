import { useCallback } from 'react';
import { useStore } from 'react-redux';
import type { ChatbotRootState } from './ChatbotRootState.ts';
import { ChatbotActions } from './chatbotSlice.ts';

/** Hides a message for good, and tells whether it was still there: what it leads to happens once, whoever draws or presses it again. */
export const useTakeMessage = () => {
  const store = useStore<ChatbotRootState>();
  return useCallback(
    (messageId: string): boolean => {
      const message = store.getState().appState.chatbot.messages.findLast((known) => known.messageId === messageId);
      if (!message || message.hideMessage) return false;
      store.dispatch(ChatbotActions.toggleHideMessage({ messageId, hideMessage: true }));
      return true;
    },
    [store],
  );
};
