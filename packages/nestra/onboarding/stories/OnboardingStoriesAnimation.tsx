import { Lottie } from '@component-factory/components';
import { useOnboardingContext } from '@vantor/core/widgets/stories';
import type LottieView from 'lottie-react-native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnimationsOnboarding } from '#onboarding/useAnimationsOnboarding.ts';
import { useIsEnglish } from '#onboarding/useIsEnglish.ts';

/** Each story's first and last frame. */
const FRAMES = [
  [0, 60],
  [61, 120],
  [121, 180],
] as const;

/** Plays the part of the story that is told. */
export const OnboardingStoriesAnimation = () => {
  const { currentSlideIndex = 0 } = useOnboardingContext();
  const { getStoriesAnimationEN, getStoriesAnimationPT } = useAnimationsOnboarding().Animations;
  const isEnglish = useIsEnglish();
  const [animation] = useState(() => (isEnglish ? getStoriesAnimationEN() : getStoriesAnimationPT()));
  const player = useRef<LottieView>(null);
  useEffect(() => {
    player.current?.play(...(FRAMES[currentSlideIndex] ?? []));
  }, [currentSlideIndex]);
  return (
    <View style={styles.picture}>
      <Lottie ref={player} animationData={animation} width="100%" height="100%" autoPlay={false} loop={false} />
    </View>
  );
};

// Between the text and the controls, however high the screen is. The picture's own edges are empty, and may lie over both.
const styles = StyleSheet.create({ picture: { position: 'absolute', top: -70, bottom: 40, width: '100%' } });
