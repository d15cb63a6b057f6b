import { Lottie } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';
import { StyleSheet, View } from 'react-native';
import { Animations } from '#animations/index.ts';

interface SplashAnimationProps {
  handleFinishAnimation: () => void;
}

const SplashAnimationTvq = ({ handleFinishAnimation }: SplashAnimationProps) => (
  <View style={StyleSheet.absoluteFill}>
    <Lottie
      animationData={Animations.getSplashCerise()}
      width="100%"
      height="100%"
      loop={false}
      native={{ resizeMode: 'cover' }}
      onAnimationComplete={(isCancelled) => !isCancelled && handleFinishAnimation()}
    />
  </View>
);

/** Celebrates a reached goal, where the page has no other celebration. */
export const SplashAnimation = withMultiApp<SplashAnimationProps>({ tvq: SplashAnimationTvq, qx: () => null });
