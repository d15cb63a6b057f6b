/** The names of the assistant's routes. */
export const ChatbotPaths = {
  CHATBOT: 'chatbot',
  CHATBOT_ENROLL: 'chatbot/enroll',
  CHATBOT_ONBOARDING: 'chatbot/onboarding',
  CHATBOT_LAST_TERMS_AND_CONDITIONS: 'chatbot/last-terms-and-conditions',
  CHATBOT_CONDITIONS_SUMMARY: 'chatbot/conditions-summary',
  CHATBOT_CONDITIONS_PDF_PREVIEW: 'chatbot/conditions-pdf-preview',
  CHATBOT_CONDITIONS_PDF_FULL: 'chatbot/conditions-pdf-full',
  CHATBOT_WALKTHROUGH: 'chatbot/walkthrough',
} as const;
export type ChatbotPaths = (typeof ChatbotPaths)[keyof typeof ChatbotPaths];
