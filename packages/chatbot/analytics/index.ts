export { ChatbotFirebaseActionEventsCreators, ChatbotFirebaseScreenEventsCreators } from './creators.ts';
export { chatbotFirebaseActionEvents, chatbotFirebaseScreenEvents, ChatbotItemType } from './events.ts';
