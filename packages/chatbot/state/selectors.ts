import { createSelector } from '@reduxjs/toolkit';
import type { ChatbotRootState } from './ChatbotRootState.ts';
import { findPanelMessage, isPanelMessage } from './panelMessages.ts';

const selectMessages = ({ appState }: ChatbotRootState) => appState.chatbot.messages;

export const selectVisibleMessages = createSelector([selectMessages], (messages) => messages.filter(({ hideMessage }) => !hideMessage));
/** The conversation as a list. */
export const selectChatDialogMessages = createSelector([selectVisibleMessages], (messages) =>
  messages.filter((message) => !isPanelMessage(message)),
);
/** The message whose controls stand above the input. */
export const selectAltMessage = createSelector([selectVisibleMessages], findPanelMessage);

const selectContext = ({ appState }: ChatbotRootState) => appState.chatbot.chatContext;
export const selectChatbotContextType = (state: ChatbotRootState) => selectContext(state).type;
export const selectChatbotContextExitConfirmation = (state: ChatbotRootState) =>
  selectContext(state).configuration?.requiresExitConfirmation;
export const selectContextKeyboardSettings = (state: ChatbotRootState) => selectContext(state).configuration?.keyboardSettings;
export const selectContextStt = (state: ChatbotRootState) => selectContext(state).configuration?.stt;
export const selectExitMessage = (state: ChatbotRootState) => selectContext(state).configuration?.exitMessage;

/** A screen of the host's is about to open. */
export const selectIsRedirecting = ({ appState }: ChatbotRootState) => appState.chatbot.redirectId !== undefined;
export const selectTotalBroadcastMessages = ({ appState }: ChatbotRootState) => appState.chatbot.totalBroadcastMessages;
