import { Box, useValueChangeReaction } from '@component-factory/base';
import { Lottie, type LottieProps, Typography } from '@component-factory/components';
import type LottieView from 'lottie-react-native';
import { useEffect, useRef } from 'react';
import { ShadowCard } from '#widgets/shadow-card/index.ts';
import { CHOSEN, REST } from './ratingAnimations.ts';

type FeedbackRatingCardProps = { animation: LottieProps['animationData']; text: string; isPressed: boolean; onPress: () => void };

/** One of the two answers. */
export const FeedbackRatingCard = ({ animation, text, isPressed, onPress }: FeedbackRatingCardProps) => {
  const player = useRef<LottieView>(null);
  // An iPhone may hand out a player that was used before: that one plays at once, or stands where it ended.
  useEffect(() => player.current?.reset(), []);
  useValueChangeReaction(isPressed, () => player.current?.play(...(isPressed ? CHOSEN : REST)));
  return (
    <ShadowCard>
      <Box
        styles={{ width: 128, height: 128, flexDirection: 'column', alignItems: 'center', justifyContent: 'center' }}
        sx={{ bg: 'color_01.50', br: 'xxxSmall', gap: 's5' }}
        onPress={onPress}
        accessibility={{ accessibilityRole: 'radio', accessibilityLabel: text, accessibilityState: { checked: isPressed } }}
      >
        <Lottie
          ref={player}
          animationData={animation}
          width={64}
          height={64}
          autoPlay={false}
          loop={false}
          native={{ resizeMode: 'cover' }}
        />
        <Typography appearance="body-100-04">{text}</Typography>
      </Box>
    </ShadowCard>
  );
};
