export { ChatbotSagas } from './effects/index.ts';
export { ChatbotFlow } from './navigation/ChatbotFlow.tsx';
export { ChatbotPaths } from './navigation/ChatbotPaths.ts';
export { chatbotUiElements } from './navigation/chatbotUiElements.ts';
export { CBService, chatbotOperationKeys, chatbotOperations } from './service/index.ts';
export { ChatbotActions, ChatbotReducer, type ChatbotRootState, storedChatbotFields } from './state/index.ts';
export { chatbotI18nQx, chatbotI18nTvq } from './texts/index.ts';
