import { namePages } from '@vantor/core/navigation';
import { ChatbotPaths as Paths } from './ChatbotPaths.ts';
import { pages } from './pages.ts';

/** The flow's pages by area. */
export const chatbotUiElements = {
  home: namePages(pages, { ChatbotPage: Paths.CHATBOT }),
  onboarding: namePages(pages, {
    ChatOnboardingPage: Paths.CHATBOT_ONBOARDING,
    ConditionsSummaryPage: Paths.CHATBOT_CONDITIONS_SUMMARY,
    ConditionsPdfPreviewPage: Paths.CHATBOT_CONDITIONS_PDF_PREVIEW,
    ConditionsPdfFullPage: Paths.CHATBOT_CONDITIONS_PDF_FULL,
  }),
  walkthrough: namePages(pages, { ChatWalkthroughPage: Paths.CHATBOT_WALKTHROUGH }),
};
