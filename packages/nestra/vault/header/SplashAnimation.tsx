import { Lottie } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { Animations } from '#animations/index.ts';

interface SplashAnimationProps {
  handleFinishAnimation: () => void;
}

/** As long as it plays. */
const STILL_FOR = 2000;

const SplashAnimationTvq = ({ handleFinishAnimation }: SplashAnimationProps) => {
  const isStill = useReducedMotion();
  const finish = useEffectEvent(handleFinishAnimation);
  useEffect(() => {
    if (!isStill) return undefined;
    const timer = setTimeout(() => finish(), STILL_FOR);
    return () => clearTimeout(timer);
  }, [isStill]);
  return (
    <View style={StyleSheet.absoluteFill}>
      <Lottie
        animationData={Animations.getSplashCerise()}
        width="100%"
        height="100%"
        loop={isStill} // a still picture of one that ends would show its end, which is empty
        native={{ resizeMode: 'cover' }}
        onAnimationComplete={(isCancelled) => !isCancelled && handleFinishAnimation()}
      />
    </View>
  );
};

/** Celebrates a reached goal, where the page has no other celebration. */
export const SplashAnimation = withMultiApp<SplashAnimationProps>({ tvq: SplashAnimationTvq, qx: () => null });
