export type { ChatbotRootState } from './ChatbotRootState.ts';
export { ChatbotActions, ChatbotReducer } from './chatbotSlice.ts';
export type { ChatbotState } from './ChatbotState.ts';
export { storedChatbotFields } from './storedChatbotFields.ts';
