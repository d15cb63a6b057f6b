import { describeDevice } from '@vantor/core/phone';
import { useIsMounted, useModalContext } from '@vantor/core/screen-kit';
import { type FeedbackSubmission, UserFeedback } from '@vantor/core/widgets';
import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';
import { DmmFirebaseActionEventsCreators, DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { EventLabelFeedbackSend } from '#constants/analyticsLabels.ts';
import { DMMService } from '#service/DMMService.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';

export const labelOf = (rating: UserFeedback) =>
  rating === UserFeedback.GOOD ? EventLabelFeedbackSend.VERY_USEFUL : EventLabelFeedbackSend.USELESS;

/** Sends a rating with what the bank wants to know about the phone and its app; a failure is told. */
export const useSendFeedback = () => {
  const { t } = useTranslation();
  const { openModalError } = useModalContext();
  const isMounted = useIsMounted();
  const store = useStore<DmmRootState>();

  const tellFailure = () => {
    if (!isMounted()) return;
    DmmFirebaseScreenEventsCreators.errorInFeedback();
    const texts = 'DMM.errorModal.feedback';
    openModalError(t(`${texts}.title`), t(`${texts}.button`), undefined, t(`${texts}.subtitle`));
  };
  return async ({ chipsPressed: chips, comment = '', rating }: FeedbackSubmission): Promise<void> => {
    DmmFirebaseActionEventsCreators.completeFeedback.send(labelOf(rating));
    const { appVersion, targetInfrastructure: infrastructure, softId } = store.getState().appState.user.userInfo;
    try {
      if (!appVersion || !infrastructure || !softId) throw new Error("The host didn't describe its app");
      await DMMService.sendFeedback({ chips, ...describeDevice(), comment, rating, appVersion, infrastructure, softId });
    } catch (error) {
      tellFailure();
      throw error;
    }
  };
};
