import { type ReactNode, useEffect } from 'react';
import { type StyleProp, useWindowDimensions, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

type EntranceProps = {
  from: 'right' | 'below';
  /** It is there at once. */
  isStill?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

const SPRING = { damping: 15, stiffness: 100, mass: 1 };

/** Springs to its place when it comes on screen. */
export const Entrance = ({ from, isStill = false, style, children }: EntranceProps) => {
  const { width } = useWindowDimensions();
  const offset = useSharedValue(isStill ? 0 : width);
  useEffect(() => offset.set(withSpring(0, SPRING)), [offset]);
  const place = useAnimatedStyle(() => {
    const way = offset.get();
    return { transform: [from === 'right' ? { translateX: way } : { translateY: way }] };
  });
  return <Animated.View style={[style, place]}>{children}</Animated.View>;
};
