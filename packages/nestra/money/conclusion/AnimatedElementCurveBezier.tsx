import { MathAnimation } from '@vantor/core/utilities';
import { type ReactNode, useEffect } from 'react';
import type { ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';

export interface Point {
  x: number;
  y: number;
}

interface CurveProps {
  /** Away from its own place, as are the other two. */
  startAnchor: Point;
  controlPoint: Point;
  endAnchor: Point;
  delay: number;
  duration: number;
  style?: ViewStyle;
  children: ReactNode;
}

/** Moves what it holds along a curve, once. */
export const AnimatedElementCurveBezier = ({ startAnchor, controlPoint, endAnchor, delay, duration, style, children }: CurveProps) => {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(withDelay(delay, withTiming(1, { duration })));
  }, [progress, delay, duration]);
  const place = useAnimatedStyle(() => ({
    transform: [
      { translateX: MathAnimation.calcBezierQuad(progress.get(), startAnchor.x, controlPoint.x, endAnchor.x) },
      { translateY: MathAnimation.calcBezierQuad(progress.get(), startAnchor.y, controlPoint.y, endAnchor.y) },
    ],
  }));
  return <Animated.View style={[style, place]}>{children}</Animated.View>;
};
