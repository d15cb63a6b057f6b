import { Box, type StyleRecord } from '@component-factory/base';
import { Lottie, type LottieProps } from '@component-factory/components';
import { Animations } from '../animations/Animations.ts';

interface LoaderLottieProps {
  containerStyles?: StyleRecord;
  lottieStyles?: Pick<LottieProps, 'width' | 'height'>;
}

/** Lies over what is being loaded or changed, and lets presses through. */
export const LoaderLottie = ({ containerStyles, lottieStyles }: LoaderLottieProps) => (
  <Box styles={{ position: 'absolute', zIndex: 5, pointerEvents: 'none', ...containerStyles }}>
    <Lottie loop animationData={Animations.getLoading()} {...lottieStyles} native={{ resizeMode: 'cover' }} />
  </Box>
);
