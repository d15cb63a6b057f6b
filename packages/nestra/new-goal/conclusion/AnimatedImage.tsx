import { Image, useScreenDimensions } from '@component-factory/base';
import { useDesignSystemTheme } from '@vantor/core/screen-kit';
import { MathAnimation } from '@vantor/core/utilities';
import { useEffect, useState } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';

const SIDE = 64;
const INSET = 24;
const IMAGE_SCALE_DELAY = 400;
const IMAGE_SCALE_DURATION = 200;
const IMAGE_TRANSLATE_DELAY = 850;
const IMAGE_TRANSLATE_DURATION = 300;
const CONTROL_POINT = { x: 10, y: 200 };

/** The goal's picture: it appears in the middle of the screen and flies to its place in a curve. */
export const AnimatedImage = ({ image }: { image?: string }) => {
  const { borderRadius, colorPalette } = useDesignSystemTheme();
  const { width, height } = useScreenDimensions();
  const [start] = useState({ x: width / 2 - SIDE / 2 - INSET, y: height / 3 });
  const growth = useSharedValue(0);
  const flight = useSharedValue(0);
  useEffect(() => {
    growth.set(withDelay(IMAGE_SCALE_DELAY, withTiming(1, { duration: IMAGE_SCALE_DURATION })));
    flight.set(withDelay(IMAGE_TRANSLATE_DELAY, withTiming(1, { duration: IMAGE_TRANSLATE_DURATION })));
  }, [growth, flight]);

  const style = useAnimatedStyle(() => ({
    opacity: growth.get(),
    transform: [
      { translateX: MathAnimation.calcBezierQuad(flight.get(), start.x, CONTROL_POINT.x, 0) },
      { translateY: MathAnimation.calcBezierQuad(flight.get(), start.y, CONTROL_POINT.y, 0) },
      { scale: growth.get() },
    ],
  }));
  const frame = { width: SIDE, height: SIDE, overflow: 'hidden', backgroundColor: colorPalette.color_01[80] } as const;
  return (
    <Animated.View style={[frame, { borderRadius: borderRadius.xxxSmall }, style]}>
      <Image source={image} resizeMode="cover" />
    </Animated.View>
  );
};
