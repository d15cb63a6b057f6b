import type { Pages } from '@vantor/core/navigation';
import type { ChatbotParamList } from '#navigation/ChatbotParamList.ts';
import { ChatbotPaths } from '#navigation/ChatbotPaths.ts';
import { ChatWalkthroughPage } from './ChatWalkthroughPage.tsx';

export const tourPages = { [ChatbotPaths.CHATBOT_WALKTHROUGH]: () => ChatWalkthroughPage } satisfies Pages<ChatbotParamList>;
