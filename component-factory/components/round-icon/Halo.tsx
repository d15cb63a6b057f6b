import type { RoundIconRecord } from '@component-factory/base';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

type Steps = RoundIconRecord['animations'];

/** Runs through the steps for ever. Their delays count from the start of a cycle, which is that of the last step. */
const pulse = (steps: Steps, key: 'opacity' | 'scale'): number => {
  const last = steps.at(-1);
  if (!last) return 1;
  const runs = steps.map(({ duration, delay, [key]: value }, index) => {
    const before = steps[index - 1] ?? { ...last, delay: 0 };
    return withDelay(delay - before.delay - before.duration, withTiming(value, { duration }));
  });
  return withDelay(last.duration, withRepeat(withSequence(...runs), -1));
};

const styles = StyleSheet.create({ behind: { position: 'absolute' } });

/** Grows from behind an icon and fades, again and again. */
export const Halo = ({ steps, children }: { steps: Steps; children: ReactNode }) => {
  const opacity = useSharedValue(steps[0]?.opacity ?? 1);
  const scale = useSharedValue(steps[0]?.scale ?? 1);
  useEffect(() => {
    opacity.set(pulse(steps, 'opacity'));
    scale.set(pulse(steps, 'scale'));
    return () => [opacity, scale].forEach(cancelAnimation);
  }, [steps, opacity, scale]);
  const moving = useAnimatedStyle(() => ({ opacity: opacity.value, transform: [{ scale: scale.value }] }));
  return <Animated.View style={[styles.behind, moving]}>{children}</Animated.View>;
};
