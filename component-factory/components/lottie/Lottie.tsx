import {
  type AnimationSource,
  cssToNativeStyle,
  type ElementSizeKey,
  type LengthText,
  type SizeVariant,
  type StyleRecord,
  useElementSizeWithTarget,
} from '@component-factory/base';
import LottieView, { type LottieViewProps } from 'lottie-react-native';
import { type Ref, useEffect } from 'react';
import { useReducedMotion } from 'react-native-reanimated';
import { LottieConstants } from './LottieConstants.ts';
import { StillLottie } from './StillLottie.tsx';

export type LottieProps = Omit<LottieViewProps, 'source' | 'style' | 'ref'> & {
  /** A Lottie document, or a packaged one of the app. */
  animationData?: AnimationSource | LottieViewProps['source'];
  width?: number | LengthText;
  height?: number | LengthText;
  /** An element size, which wins over width and height. */
  size?: ElementSizeKey;
  sizeVariant?: SizeVariant;
  styles?: StyleRecord;
  native?: { styles?: StyleRecord; resizeMode?: LottieViewProps['resizeMode'] };
  /** For web pages only. */
  web?: object;
  onAnimationComplete?: LottieViewProps['onAnimationFinish'];
  ref?: Ref<LottieView>;
};

const Missing = () => {
  useEffect(() => console.error('Property: `animationData` missing in the Lottie component'), []);
  return null;
};

/** Plays a vector animation. */
export const Lottie = ({
  animationData,
  width = LottieConstants.DEFAULT_WIDTH,
  height = LottieConstants.DEFAULT_HEIGHT,
  size,
  sizeVariant,
  autoPlay = true,
  styles,
  native,
  web: _web,
  onAnimationComplete,
  ...props
}: LottieProps) => {
  const side = useElementSizeWithTarget({ size, sizeVariant });
  const Player = useReducedMotion() ? StillLottie : LottieView;
  if (!animationData) return <Missing />;
  return (
    <Player
      source={animationData}
      autoPlay={autoPlay}
      onAnimationFinish={onAnimationComplete}
      resizeMode={native?.resizeMode}
      style={cssToNativeStyle({ ...styles, ...native?.styles, width: side ?? width, height: side ?? height })}
      {...props}
    />
  );
};
