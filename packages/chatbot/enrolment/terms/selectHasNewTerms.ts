import type { ChatbotRootState } from '#state/ChatbotRootState.ts';

/** Whether the terms have changed since the customer accepted them. */
export const selectHasNewTerms = ({ appState: { chatbot } }: ChatbotRootState): boolean =>
  chatbot.isEnrolled === true && !chatbot.acceptedLastTermsAndConditions;
