export { ChatbotSagas } from './ChatbotSagas.ts';
