import { createSelector } from '@reduxjs/toolkit';
import type { ChatbotRootState } from './ChatbotRootState.ts';
import type { ChatContext } from './ChatbotState.ts';
import { findPanelMessage, hidesChips, isAnswered, isPanelMessage } from './panelMessages.ts';

const selectMessages = ({ appState }: ChatbotRootState) => appState.chatbot.messages;

export const selectVisibleMessages = createSelector([selectMessages], (messages) => messages.filter(({ hideMessage }) => !hideMessage));
/** The conversation as a list. */
export const selectChatDialogMessages = createSelector([selectVisibleMessages], (messages) =>
  messages.filter((message) => !isPanelMessage(message)),
);
/** Something was said, or can be. */
export const selectHasConversation = (state: ChatbotRootState): boolean =>
  state.appState.chatbot.conversationId !== undefined || selectChatDialogMessages(state).length > 0;
/** The message whose controls stand above the input. */
export const selectAltMessage = createSelector([selectVisibleMessages], findPanelMessage);
/** One of the chips above the input was followed out of the conversation, and they have gone. */
export const selectHaveChipsGone = createSelector([selectVisibleMessages], (messages) => {
  const latest = messages.findLast(isPanelMessage);
  return latest !== undefined && hidesChips(messages, latest);
});

const NO_CONTEXT: ChatContext = {};
const selectContext = ({ appState: { chatbot } }: ChatbotRootState) =>
  isAnswered(chatbot.messages, chatbot.chatContext) ? NO_CONTEXT : chatbot.chatContext;
/** The assistant waits for an answer to something that is in progress. */
export const selectHasContext = (state: ChatbotRootState): boolean => {
  const { type, configuration } = selectContext(state);
  return Boolean(type || configuration);
};
export const selectChatbotContextType = (state: ChatbotRootState) => selectContext(state).type;
export const selectChatbotContextExitConfirmation = (state: ChatbotRootState) =>
  selectContext(state).configuration?.requiresExitConfirmation;
export const selectContextKeyboardSettings = (state: ChatbotRootState) => selectContext(state).configuration?.keyboardSettings;
export const selectContextStt = (state: ChatbotRootState) => selectContext(state).configuration?.stt;
export const selectExitMessage = (state: ChatbotRootState) => selectContext(state).configuration?.exitMessage;

/** A screen of the host's is about to open. */
export const selectIsRedirecting = ({ appState }: ChatbotRootState) => appState.chatbot.redirectId !== undefined;
export const selectTotalBroadcastMessages = ({ appState }: ChatbotRootState) => appState.chatbot.totalBroadcastMessages;
