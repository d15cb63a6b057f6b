import type { Pages } from '@vantor/core/navigation';
import type { ChatbotParamList } from '#navigation/ChatbotParamList.ts';
import { ChatbotPaths } from '#navigation/ChatbotPaths.ts';
import { ChatOnboardingPage } from './onboarding/ChatOnboardingPage.tsx';
import { ConditionsSummaryPage } from './summary/ConditionsSummaryPage.tsx';
import { ConditionsPdfFullPage } from './terms/ConditionsPdfFullPage.tsx';
import { ConditionsPdfPreviewPage } from './terms/ConditionsPdfPreviewPage.tsx';

export const enrolmentPages = {
  [ChatbotPaths.CHATBOT_ONBOARDING]: () => ChatOnboardingPage,
  [ChatbotPaths.CHATBOT_CONDITIONS_SUMMARY]: () => ConditionsSummaryPage,
  [ChatbotPaths.CHATBOT_CONDITIONS_PDF_PREVIEW]: () => ConditionsPdfPreviewPage,
  [ChatbotPaths.CHATBOT_CONDITIONS_PDF_FULL]: () => ConditionsPdfFullPage,
} satisfies Pages<ChatbotParamList>;
