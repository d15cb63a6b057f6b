import { Image, type ImageSource } from '@component-factory/base';
import { useDesignSystemTheme } from '@vantor/core/screen-kit';
import { MathAnimation } from '@vantor/core/utilities';
import { useEffect } from 'react';
import Animated, { Easing, interpolate, useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import type { Point } from './AnimatedElementCurveBezier.tsx';
import * as times from './conclusionTimes.ts';

interface AnimatedImagesProps {
  source?: ImageSource;
  isRound: boolean;
  /** It flies in along a curve… */
  animation1: { startX: number; controlPoint: Point; endX: number };
  /** …goes to the other one… */
  animation2: { start: number; end: number };
  /** …and may step aside while it shrinks to its own size. */
  animation3?: { translateTo: Point };
}

const START_2 = times.ANIMATION_1_DELAY + times.ANIMATION_1_DURATION + times.ANIMATION_2_DELAY;
const START_3 = START_2 + times.ANIMATION_2_DURATION + times.ANIMATION_3_DELAY;
const FLYING = { duration: times.ANIMATION_1_DURATION, easing: Easing.bezier(0.75, 0, 0, 1) };
const MEETING = { duration: times.ANIMATION_2_DURATION, easing: Easing.bezier(0.4, 0, 0, 1) };
const SHRINKING = { duration: times.ANIMATION_3_DURATION };
const ASIDE = { x: 0, y: 0 };
const { ANIMATION_1_SCALE_IMAGE: MIDDLE, INITIAL_SCALE_IMAGE: LARGE, INITIAL_SIZE_IMAGE: SIDE } = times;

/** One side of the transfer. */
export const AnimatedImages = ({ source, isRound, animation1, animation2, animation3 }: AnimatedImagesProps) => {
  const { colorPalette } = useDesignSystemTheme();
  const flight = useSharedValue(0);
  const meeting = useSharedValue(0);
  const shrinking = useSharedValue(0);
  useEffect(() => {
    flight.set(withDelay(times.ANIMATION_1_DELAY, withTiming(1, FLYING)));
    meeting.set(withDelay(START_2, withTiming(1, MEETING)));
    shrinking.set(withDelay(START_3, withTiming(1, SHRINKING)));
  }, [flight, meeting, shrinking]);

  const { startX, controlPoint, endX } = animation1;
  const { start, end } = animation2;
  const { x, y } = animation3?.translateTo ?? ASIDE;
  const place = useAnimatedStyle(() => {
    const left = meeting.get() > 0 ? interpolate(meeting.get(), [0, 1], [start, end]) : undefined;
    const scale =
      shrinking.get() > 0 ? interpolate(shrinking.get(), [0, 1], [MIDDLE, 1]) : interpolate(flight.get(), [0, 1], [LARGE, MIDDLE]);
    return {
      transform: [
        { translateX: (left ?? MathAnimation.calcBezierQuad(flight.get(), startX, controlPoint.x, endX)) + x * shrinking.get() },
        { translateY: MathAnimation.calcBezierQuad(flight.get(), 0, controlPoint.y, 0) + y * shrinking.get() },
        { scale },
      ],
    };
  });
  const frame = {
    width: SIDE,
    height: SIDE,
    overflow: 'hidden',
    borderWidth: 2,
    borderRadius: isRound ? 64 : 8,
    borderColor: colorPalette.color_01[50],
    backgroundColor: colorPalette.color_01[80],
  } as const;
  return (
    <Animated.View style={[frame, place]}>
      <Image source={source} resizeMode="cover" />
    </Animated.View>
  );
};
