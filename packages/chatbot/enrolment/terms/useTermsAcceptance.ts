import { useFetch } from '@vantor/core/loading';
import { useModalContext } from '@vantor/core/screen-kit/modal';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';
import { CBService } from '#service/CBService.ts';
import type { ChatbotRootState } from '#state/ChatbotRootState.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';

const INITIAL_SETTINGS = { playAudio: true, autoSendAudioMessage: false };

/** The terms in force, and the customer's word on them: it opens the assistant. */
export const useTermsAcceptance = () => {
  const { t } = useTranslation();
  const store = useStore<ChatbotRootState>();
  const { openModalError } = useModalContext();
  const { data: terms, error, isLoading, refetch } = useFetch(CBService.getTermsAndConditionsDocument);
  const [isSubmitting, setIsSubmitting] = useState(false);
  const isBusy = useRef(false);

  const open = (isNew: boolean) => {
    const { customerName, totalBroadcastMessages } = store.getState().appState.chatbot;
    if (isNew) store.dispatch(ChatbotActions.updateSettingsRequest(INITIAL_SETTINGS));
    store.dispatch(
      ChatbotActions.getInitialContextSuccess({
        isEnrolled: true,
        acceptedLastTermsAndConditions: true,
        customerName,
        totalBroadcastMessages,
      }),
    );
    if (isNew) store.dispatch(ChatbotActions.toggleShowWalkthrough({ showWalkthrough: true }));
  };

  /** The service takes only the latest terms: others may have come while the customer was reading. */
  const readAgain = () => {
    refetch();
    openModalError(
      t('chatbot.onboarding.conditionSlide2.outdated.title'),
      t('chatbot.onboarding.conditionSlide2.outdated.button'),
      undefined,
      t('chatbot.onboarding.conditionSlide2.outdated.description'),
    );
  };

  const accept = async (): Promise<void> => {
    const { isEnrolled, acceptedLastTermsAndConditions } = store.getState().appState.chatbot;
    if (!terms || isBusy.current || (isEnrolled && acceptedLastTermsAndConditions)) return;
    isBusy.current = true;
    setIsSubmitting(true);
    const { termsAndConditionsId } = terms;
    const submit = isEnrolled ? CBService.acceptTermsAndConditions : CBService.enrollUser;
    try {
      const { accepted } = await submit({ termsAndConditionsId });
      if (accepted) open(!isEnrolled);
      else readAgain();
    } catch {
      // The service has told it already.
    } finally {
      isBusy.current = false;
      setIsSubmitting(false);
    }
  };

  return { content: isLoading ? undefined : terms?.content, hasFailed: error !== undefined, refetch, accept, isSubmitting };
};
