import { type RouteProp, useRoute } from '@react-navigation/native';
import type { ChatbotParamList, ChatbotRoute } from './ChatbotParamList.ts';

/** The page's route: `useChatbotRoute<typeof ChatbotPaths.CHATBOT_CONDITIONS_PDF_FULL>()`. */
export const useChatbotRoute = <Route extends ChatbotRoute>() => useRoute<RouteProp<ChatbotParamList, Route>>();
