import type { Pages } from '@vantor/core/navigation';
import type { ChatbotParamList } from '#navigation/ChatbotParamList.ts';
import { ChatbotPaths } from '#navigation/ChatbotPaths.ts';
import { ChatbotPage } from './ChatbotPage.tsx';

export const chatPages = { [ChatbotPaths.CHATBOT]: () => ChatbotPage } satisfies Pages<ChatbotParamList>;
