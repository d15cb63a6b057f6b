import type { ChatbotPaths as Paths } from './ChatbotPaths.ts';

/** Each page of the flow with what it is opened with. */
export type ChatbotParamList = {
  [Paths.CHATBOT]: undefined;
  [Paths.CHATBOT_ONBOARDING]: undefined;
  [Paths.CHATBOT_CONDITIONS_SUMMARY]: undefined;
  [Paths.CHATBOT_CONDITIONS_PDF_PREVIEW]: undefined;
  /** With a document as base64 text; without one it shows the terms in force. */
  [Paths.CHATBOT_CONDITIONS_PDF_FULL]: { pdfContent?: string } | undefined;
  [Paths.CHATBOT_WALKTHROUGH]: undefined;
};

export type ChatbotRoute = keyof ChatbotParamList;
