import { Chip, type ChipProps } from '@component-factory/components';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';

type ChipAnimateProps = ChipProps & {
  /** Milliseconds until it comes; the later it comes, the slower. */
  renderDelay?: number;
  animated?: boolean;
  animationDuration?: number;
};

const RISE = 16;
const AT_ONCE = 20;
const easing = Easing.bezier(0.5, 0, 0.1, 1.3);
const styles = StyleSheet.create({ chip: { marginTop: 8, marginRight: 8 } });

/** A chip that rises into its place when it is first drawn. */
export const ChipAnimate = ({ renderDelay = 0, animated = false, animationDuration = 200, ...chip }: ChipAnimateProps) => {
  const progress = useSharedValue(0);
  useEffect(() => {
    const duration = animated ? animationDuration + renderDelay : AT_ONCE;
    progress.set(withDelay(animated ? renderDelay : 0, withTiming(1, { duration, easing })));
    // oxlint-disable-next-line react/exhaustive-deps -- it comes once
  }, []);
  const entrance = useAnimatedStyle(() => ({ opacity: progress.value, transform: [{ translateY: RISE * (1 - progress.value) }] }));
  return (
    <Animated.View style={[styles.chip, entrance]}>
      <Chip {...chip} />
    </Animated.View>
  );
};
