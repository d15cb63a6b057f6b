import { type ReactNode, useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';

type FadeProps = {
  isVisible: boolean;
  duration?: number;
  /** Before it comes; it goes at once. */
  delay?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export const Fade = ({ isVisible, duration = 200, delay = 0, style, children }: FadeProps) => {
  const opacity = useSharedValue(0);
  useEffect(() => {
    const fade = withTiming(isVisible ? 1 : 0, { duration });
    opacity.set(isVisible && delay > 0 ? withDelay(delay, fade) : fade);
  }, [opacity, isVisible, duration, delay]);
  const look = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return <Animated.View style={[style, { pointerEvents: isVisible ? 'box-none' : 'none' }, look]}>{children}</Animated.View>;
};
