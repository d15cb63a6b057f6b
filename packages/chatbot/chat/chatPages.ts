import type { Pages } from '@vantor/core/navigation';
import type { ChatbotParamList } from '#navigation/ChatbotParamList.ts';
import { ChatbotPaths } from '#navigation/ChatbotPaths.ts';
import { ChatbotPage } from './ChatbotPage.tsx';

export const chatPages: Pages<ChatbotParamList> = { [ChatbotPaths.CHATBOT]: () => ChatbotPage };
