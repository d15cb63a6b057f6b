import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';
import type { ChatbotRootState } from './ChatbotRootState.ts';
import { selectExitMessage, selectHasContext, selectIsRedirecting } from './selectors.ts';

/** What the customer says by leaving an operation. Nothing if it has ended, as it can while they are asked whether to leave. */
export const useExitLabel = () => {
  const { t } = useTranslation();
  const store = useStore<ChatbotRootState>();
  return (): string | undefined => {
    const state = store.getState();
    // The host's screen, to which an operation may lead, can be kept from opening.
    const isInProgress = selectHasContext(state) || selectIsRedirecting(state);
    return isInProgress ? selectExitMessage(state) || t('chatbot.contextBar.title') : undefined;
  };
};
