import { useDesignSystemTheme } from '@vantor/core/screen-kit';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { Easing, ReduceMotion, useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';

const OPACITY_DELAY = 2000;
const FADE = { duration: 900, easing: Easing.sin };
const MAX_OPACITY = 1;
const MIN_OPACITY = 0;

/** Marks a movement that the customer hasn't seen yet, for a while. */
export const Highlight = () => {
  const { colorPalette, borderRadius } = useDesignSystemTheme();
  const opacity = useSharedValue(MAX_OPACITY);
  // Those who want less motion are shown it as long: otherwise the delay would be left out.
  useEffect(() => opacity.set(withDelay(OPACITY_DELAY, withTiming(MIN_OPACITY, FADE), ReduceMotion.Never)), [opacity]);
  const style = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return (
    <Animated.View style={[styles.mark, { backgroundColor: colorPalette.color_06[50], borderRadius: borderRadius.xxxSmall }, style]} />
  );
};

const styles = StyleSheet.create({ mark: { ...StyleSheet.absoluteFill, left: 8, right: 8 } });
