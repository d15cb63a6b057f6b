import { type ReactNode, useEffect, useId } from 'react';
import Animated, { cancelAnimation, useAnimatedProps, useSharedValue, withDelay, withRepeat, withTiming } from 'react-native-reanimated';
import { ClipPath, Defs, G, LinearGradient, Rect, Stop, Svg } from 'react-native-svg';

const AnimatedRect = Animated.createAnimatedComponent(Rect);
const LIGHT = '#f8f8f8';
const BAND = '#f1f0f0';
const PAUSE = 500;
const SWEEP = 2000;

/** How far the band has come, from 0 to 1, again and again. */
const useSweep = () => {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(withRepeat(withDelay(PAUSE, withTiming(1, { duration: SWEEP })), -1));
    return () => cancelAnimation(progress);
  }, [progress]);
  return progress;
};

/** Stands in place of what is being loaded, in an outline that its children draw. */
export const Skeleton = ({ children }: { children?: ReactNode }) => {
  const id = useId();
  const [outline, band] = [`outline-${id}`, `band-${id}`];
  const progress = useSweep();
  const animatedProps = useAnimatedProps(() => ({ x: `${progress.get() * 200 - 100}%` }));
  return (
    <Svg width="100%" height="100%">
      <Defs>
        <ClipPath id={outline}>{children}</ClipPath>
        <LinearGradient id={band} x1="0%" x2="100%" y1="0%" y2="0%">
          <Stop offset={0} stopColor={LIGHT} />
          <Stop offset={0.5} stopColor={BAND} />
          <Stop offset={1} stopColor={LIGHT} />
        </LinearGradient>
      </Defs>
      <G clipPath={`url(#${outline})`}>
        <Rect width="100%" height="100%" fill={LIGHT} />
        <AnimatedRect width="100%" height="100%" fill={`url(#${band})`} animatedProps={animatedProps} />
      </G>
    </Svg>
  );
};
