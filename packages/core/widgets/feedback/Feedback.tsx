/*
 * Leads the customer through a question in a drawer. The first rating expands it and brings the
 * comment field and the button; sending hands the answers to the owner. When that succeeds, the
 * drawer sinks, changes its content to the thanks, rises again and closes after a while. The
 * answers lie in one state object, which is reset when the drawer has gone. A counter of
 * questions, raised on closing, on thanks and on unmounting, tells whether a reply still matters.
 */
import { Box, useSafeAreaInsets } from '@component-factory/base';
import type { InputFieldHandle } from '@component-factory/components';
import { noop } from 'es-toolkit';
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Dimensions } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { ContinueButton } from '#screen-kit/buttons/index.ts';
import { ExpandableDrawer, type ExpandableDrawerHandle } from '#widgets/expandable-drawer/index.ts';
import { CONTENT_BOTTOM, questionHeight, thankYouHeight } from './drawerHeights.ts';
import { FeedbackInputComment } from './FeedbackInputComment.tsx';
import type { FeedbackSubmission } from './FeedbackSubmission.ts';
import { FeedbackThankYou } from './FeedbackThankYou.tsx';
import { type FeedbackSuggestions, FeedbackTitleCardsChips } from './FeedbackTitleCardsChips.tsx';
import type { UserFeedback } from './UserFeedback.ts';

export type FeedbackHandle = { show: () => void };

export type FeedbackProps = {
  /** The question. */
  title?: string;
  /** Stands at the top while the customer writes. */
  titleHeader?: string;
  feedbackSuggestions: FeedbackSuggestions;
  /** Once it is fulfilled the drawer says thanks and goes; a failure is for its owner to tell. */
  onPressSend?: (submission: FeedbackSubmission) => Promise<unknown>;
  /**
   * Also told when the same card is pressed again.
   */
  onClickCard?: (rating: UserFeedback) => void;
  /** The first rating, which opens the whole drawer. */
  onExpand?: () => void;
  onShow?: () => void;
  /**
   * It begins to close, by the customer's press or after the thanks.
   */
  onClose?: () => void;
  /**
   * It has gone, and the answers are forgotten.
   */
  onCloseEnd?: () => void;
  ref?: Ref<FeedbackHandle>;
};

type Answers = { rating?: UserFeedback; chipsPressed: string[]; isWriting: boolean; isSent: boolean };

const NO_ANSWERS: Answers = { chipsPressed: [], isWriting: false, isSent: false };
const MAX_CHARACTERS = 200;
/** Milliseconds that the thanks stay. */
const THANKS = 2500;

/** Asks how the customer likes something. */
export const Feedback = ({
  title,
  titleHeader,
  feedbackSuggestions,
  onPressSend,
  onClickCard,
  onExpand,
  onShow,
  onClose,
  onCloseEnd,
  ref,
}: FeedbackProps) => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const drawer = useRef<ExpandableDrawerHandle>(null);
  const comment = useRef<InputFieldHandle>(null);
  const ratingHeight = useSharedValue(0);
  const [answers, setAnswers] = useState(NO_ANSWERS);
  const { rating, chipsPressed, isWriting, isSent } = answers;
  // Merges into the latest state, since it is also called from callbacks that outlive the render
  // they were made in.
  const change = (next: Partial<Answers>) => setAnswers((known) => ({ ...known, ...next }));

  /** Which question is open. An answer that comes after it has ended is too late. */
  const question = useRef(0);
  const thanks = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Makes replies still awaited too late and stops the timer of the thanks, which could otherwise
  // close a drawer that was opened again.
  const endQuestion = () => {
    question.current += 1;
    clearTimeout(thanks.current);
  };
  useEffect(() => endQuestion, []);
  useImperativeHandle(ref, () => ({ show: () => drawer.current?.show() }), []);

  const rate = (value: UserFeedback) => {
    // Later ratings find the drawer expanded already.
    if (!rating) {
      onExpand?.();
      drawer.current?.expand();
    }
    // The chips belong to a rating: pressing the same card keeps them, the other one empties them.
    change({ rating: value, chipsPressed: value === rating ? chipsPressed : [] });
    onClickCard?.(value);
  };
  const write = () => {
    change({ isWriting: true });
    drawer.current?.scrollToTop(); // where the field goes
  };
  const thank = () => {
    // First of all, so that the reply to a second press of the button can't start the thanks
    // again.
    endQuestion();
    const { height } = Dimensions.get('screen');
    // An offset of the screen's full height puts the drawer out of sight, and there its content is
    // changed unseen. Then it rises by the height of the thanks: with 800 and 300 it stops at 500.
    // If it is closed on the way down, the callback doesn't run and no timer starts.
    drawer.current?.scrollTo(height, () => {
      change({ isSent: true });
      drawer.current?.scrollToWithDamping(height - thankYouHeight());
      thanks.current = setTimeout(() => drawer.current?.close(), THANKS);
    });
  };
  const send = () => {
    if (!onPressSend || !rating) return;
    // Kept from before the wait, to be compared with the number at the time of the reply.
    const answered = question.current;
    // As the second argument, `noop` takes the failure of the sending; the drawer stays as it is
    // and can send again.
    onPressSend({ rating, chipsPressed, comment: comment.current?.getValue() }).then(() => {
      if (answered === question.current) thank();
    }, noop);
  };

  return (
    <ExpandableDrawer
      ref={drawer}
      initialHeight={questionHeight()}
      label={title}
      headerTitle={isWriting && !isSent ? titleHeader : undefined}
      onShow={onShow}
      onClose={() => {
        // At the beginning of the closing, so that a reply during the move can't bring the drawer
        // back.
        endQuestion();
        onClose?.();
      }}
      onAnimatedCloseEnd={() => {
        // Not before the end, or the question would lose its answers while it is still seen
        // sinking.
        setAnswers(NO_ANSWERS);
        onCloseEnd?.();
      }}
    >
      <Box styles={{ width: '100%', flexDirection: 'column', flexGrow: 1 }} style={{ paddingBottom: bottom + CONTENT_BOTTOM }}>
        {isSent ? (
          <FeedbackThankYou />
        ) : (
          <>
            <Box styles={{ width: '100%', flexDirection: 'column', flexGrow: 1 }}>
              <FeedbackTitleCardsChips
                title={title}
                show={!isWriting}
                height={ratingHeight}
                feedbackSuggestions={feedbackSuggestions}
                rating={rating}
                chipsPressed={chipsPressed}
                handleOnClickCard={rate}
                handleOnClickChip={(chips) => change({ chipsPressed: chips })}
              />
              {rating && (
                <FeedbackInputComment
                  ref={comment}
                  height={ratingHeight}
                  isFocused={isWriting}
                  maxCharacters={MAX_CHARACTERS}
                  onFocus={write}
                  onBlur={() => change({ isWriting: false })}
                />
              )}
            </Box>
            {rating && <ContinueButton button={{ onPress: send, children: t('shared.feedback.buttonSend') }} />}
          </>
        )}
      </Box>
    </ExpandableDrawer>
  );
};
