import { useFocusEffect } from '@react-navigation/native';
import { describeFailure } from '@vantor/core/effects';
import { useFetch } from '@vantor/core/loading';
import { LiftedPage } from '@vantor/core/screen-kit';
import { Feedback, type FeedbackHandle } from '@vantor/core/widgets';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators, DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { DMMService } from '#service/DMMService.ts';
import { getRateDmm } from '#state/base/selectors.ts';
import { labelOf, useSendFeedback } from './useSendFeedback.ts';

const { feedback, completeFeedback } = DmmFirebaseActionEventsCreators;
/** Milliseconds from when the drawer begins to close. */
const EXIT = 500;

const fetchSuggestions = () =>
  DMMService.getFeedbackChips({}).catch((error: unknown) =>
    console.log('FeedbackSelector - getFeedbackSuggestions: ', describeFailure(error)),
  );

const FeedbackDrawer = ({ onClose }: { onClose: () => void }) => {
  const { t } = useTranslation();
  const drawer = useRef<FeedbackHandle>(null);
  const isRated = useRef(false);
  const { usefulFeedbackChips = [], uselessFeedbackChips = [] } = useFetch(fetchSuggestions).data?.payload ?? {};
  const send = useSendFeedback();
  useEffect(() => drawer.current?.show(), []);

  return (
    <Feedback
      ref={drawer}
      titleHeader={t('DMM.feedback.header')}
      title={t('DMM.feedback.title')}
      feedbackSuggestions={{ usefulFeedbackChips, uselessFeedbackChips }}
      onShow={() => DmmFirebaseScreenEventsCreators.feedback()}
      onExpand={() => DmmFirebaseScreenEventsCreators.completeFeedback()}
      onClickCard={(rating) => {
        isRated.current = true;
        feedback.send(labelOf(rating));
      }}
      onPressSend={send}
      onClose={() => {
        (isRated.current ? completeFeedback : feedback).close();
        onClose();
      }}
    />
  );
};

/** Asks over another page how the customer likes the finance manager, if the bank wants to know. */
export const FeedbackPage = () => {
  const { goBack } = useDmmNavigation();
  // What the customer has begun can be finished.
  const [isOffered] = useState(useSelector(getRateDmm));
  const [isClosed, setIsClosed] = useState(!isOffered);

  // Nothing is left to see of it: it goes as soon as it is in front.
  useFocusEffect(
    useCallback(() => {
      const timer = isClosed ? setTimeout(goBack, isOffered ? EXIT : 0) : undefined;
      return () => clearTimeout(timer);
    }, [isClosed, isOffered, goBack]),
  );
  return (
    isOffered && (
      <LiftedPage>
        <FeedbackDrawer onClose={() => setIsClosed(true)} />
      </LiftedPage>
    )
  );
};
