/*
 * Lets the customer rate the flow in a drawer and sends the result with details of the account,
 * device and app. On mount the drawer opens through its ref, while the suggestion chips are
 * fetched separately. A submission goes through `send`, which logs it, calls the service and
 * reports a failure in a modal. Closing the drawer hands `goBack` to `useAfterClosing`, which also
 * receives the end of the closing movement.
 */
import { describeDevice } from '@vantor/core/phone';
import { useFetch } from '@vantor/core/loading';
import { LiftedPage, useIsMounted, useModalContext } from '@vantor/core/screen-kit';
import { Feedback, type FeedbackHandle, type FeedbackSubmission, UserFeedback } from '@vantor/core/widgets';
import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { EventLabelFeedbackSend, NestraFirebaseActionEventsCreators, NestraFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { useAfterClosing } from '#components/useAfterClosing.ts';
import { useSelectedAccountId } from '#components/useSelectedAccountId.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { NestraService } from '#service/NestraService.ts';
import type { NestraRootState } from '#state/NestraRootState.ts';

const { feedback: events } = NestraFirebaseActionEventsCreators;
/**
 * Stands in while `data` is undefined. Kept outside the component so that each render passes the
 * same object.
 */
const NO_CHIPS = { usefulFeedbackChips: [], uselessFeedbackChips: [] };
const DELAY = 415;

const FeedbackDrawer = () => {
  const { t } = useTranslation();
  const { goBack } = useNestraNavigation();
  const { openModalError } = useModalContext();
  const accountId = useSelectedAccountId();
  const { appVersion, previousAppVersion, targetInfrastructure, softId } = useSelector(
    ({ appState }: NestraRootState) => appState.user.userInfo,
  );
  const { data: chips = NO_CHIPS } = useFetch(() => NestraService.getFeedbackChips({ accountId }));
  const { choose, onCloseEnd } = useAfterClosing(DELAY);
  const isMounted = useIsMounted();
  const drawer = useRef<FeedbackHandle>(null);
  // The ref is already set when effects run after the first render. The empty list keeps the
  // screen event and the opening to one per mount.
  useEffect(() => {
    NestraFirebaseScreenEventsCreators.feedback();
    drawer.current?.show();
  }, []);

  // Events are logged for each attempt and before the request, so a second try after a failure
  // logs them again.
  const send = async ({ chipsPressed, comment = '', rating }: FeedbackSubmission) => {
    if (chipsPressed.length > 0) events.chips();
    if (comment) events.suggestion();
    // Whatever isn't `GOOD` is logged as useless.
    events.send(rating === UserFeedback.GOOD ? EventLabelFeedbackSend.VERY_USEFUL : EventLabelFeedbackSend.USELESS);
    const launch = { appVersion, previousAppVersion, infrastructure: targetInfrastructure, softId };
    try {
      // `launch` is spread last, so its values win over device details of the same name.
      await NestraService.sendFeedback({ accountId, selectedFeedbackChips: chipsPressed, comment, rating, ...describeDevice(), ...launch });
    } catch (error) {
      // The reply may come after the page has gone, and then no modal is opened.
      if (isMounted()) openModalError(t('nestra.genericError.title'), t('nestra.okButton'), undefined, t('nestra.genericError.subTitle'));
      // Thrown again so that the promise given to `Feedback` rejects; otherwise a failed sending
      // would look like a successful one.
      throw error;
    }
  };
  return (
    <Feedback
      ref={drawer}
      titleHeader={t('nestra.feedback.header')}
      title={t('nestra.feedback.title')}
      feedbackSuggestions={chips}
      onPressSend={send}
      onClose={() => choose(goBack)}
      onCloseEnd={onCloseEnd}
    />
  );
};

/** Asks over the dashboard how the customer likes the flow. */
export const FeedbackPage = () => (
  <LiftedPage>
    <FeedbackDrawer />
  </LiftedPage>
);
