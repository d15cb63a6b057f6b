import { useSelector } from 'react-redux';
import type { ConversationMessage } from '#messages/index.ts';
import type { ChatbotRootState } from './ChatbotRootState.ts';
import { hidesChips } from './panelMessages.ts';

export const useHidesChips = (message: ConversationMessage): boolean =>
  useSelector(({ appState }: ChatbotRootState) => hidesChips(appState.chatbot.messages, message));
