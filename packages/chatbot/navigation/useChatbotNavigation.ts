import { useFlowNavigation } from '@vantor/core/navigation';
import type { ChatbotParamList } from './ChatbotParamList.ts';
import { ChatbotPaths } from './ChatbotPaths.ts';

export const useChatbotNavigation = () => useFlowNavigation<ChatbotParamList>(ChatbotPaths.CHATBOT);
