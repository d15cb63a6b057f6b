import { Box, UNREACHABLE } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { FeedbackChips } from './FeedbackChips.tsx';
import { FeedbackRatingCard } from './FeedbackRatingCard.tsx';
import { Animations } from './ratingAnimations.ts';
import { UserFeedback } from './UserFeedback.ts';

/** What is offered after a good and after a bad rating. */
export type FeedbackSuggestions = { usefulFeedbackChips: readonly string[]; uselessFeedbackChips: readonly string[] };

type FeedbackTitleCardsChipsProps = {
  title?: string;
  /** Else it has made way for the comment. */
  show: boolean;
  /** Takes the block's own height. */
  height: SharedValue<number>;
  feedbackSuggestions: FeedbackSuggestions;
  rating?: UserFeedback;
  chipsPressed: readonly string[];
  handleOnClickCard: (rating: UserFeedback) => void;
  handleOnClickChip: (chipsPressed: string[]) => void;
};

/** A question with two answers, and what more there is to say to the chosen one. */
export const FeedbackTitleCardsChips = ({
  title,
  show,
  height,
  feedbackSuggestions: { usefulFeedbackChips, uselessFeedbackChips },
  rating,
  chipsPressed,
  handleOnClickCard,
  handleOnClickChip,
}: FeedbackTitleCardsChipsProps) => {
  const { t } = useTranslation();
  const card = (value: UserFeedback, animation: ReturnType<typeof Animations.getFeedbackBad>, text: string) => (
    <FeedbackRatingCard animation={animation} text={text} isPressed={rating === value} onPress={() => handleOnClickCard(value)} />
  );
  const place = useAnimatedStyle(() => ({
    opacity: withTiming(show ? 1 : 0),
    transform: [{ translateY: withTiming(show ? 0 : -height.get()) }],
  }));
  return (
    <Animated.View
      style={[styles.block, { pointerEvents: show ? 'auto' : 'none' }, place]}
      {...(!show && UNREACHABLE)}
      onLayout={({ nativeEvent }) => height.set(nativeEvent.layout.height)}
    >
      <Box sx={{ ph: 's7' }}>
        <Typography appearance="subtitle-100-04" textAlign="center" alternativeStyleProperties={{ flexShrink: 1 }}>
          {title}
        </Typography>
      </Box>
      <Box sx={{ mt: 's7', gap: 's7' }} styles={{ justifyContent: 'center' }}>
        {card(UserFeedback.BAD, Animations.getFeedbackBad(), t('shared.feedback.cards.bad'))}
        {card(UserFeedback.GOOD, Animations.getFeedbackGood(), t('shared.feedback.cards.good'))}
      </Box>
      {rating && (
        <FeedbackChips
          key={rating}
          labels={rating === UserFeedback.GOOD ? usefulFeedbackChips : uselessFeedbackChips}
          chosen={chipsPressed}
          onChange={handleOnClickChip}
        />
      )}
    </Animated.View>
  );
};

const styles = StyleSheet.create({ block: { width: '100%', alignItems: 'center' } });
