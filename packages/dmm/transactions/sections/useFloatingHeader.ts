import { useHandler } from '@component-factory/base';
import { useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

/** Until the header is measured. */
const USUAL_HEIGHT = 120;
const LEAVING = { duration: 50, easing: Easing.inOut(Easing.ease) };
const RETURNING = { duration: 200, easing: Easing.inOut(Easing.ease) };

/** What lies over the start of a list leaves with the rows unless it is held, and is back as soon as the customer turns round. */
export const useFloatingHeader = (isHeld: boolean) => {
  const [height, setHeight] = useState(USUAL_HEIGHT);
  const translateY = useSharedValue(0);
  const offset = useRef(0);
  const target = useRef(0);

  const follow = useHandler((y: number) => {
    const next = y > offset.current && !isHeld ? -Math.min(y, height) : 0;
    if (y !== offset.current && next !== target.current) {
      target.current = next;
      translateY.set(withTiming(next, next < 0 ? LEAVING : RETURNING));
    }
    offset.current = y;
  });
  const reset = useHandler(() => {
    target.current = 0;
    translateY.set(0);
  });
  const style = useAnimatedStyle(() => ({ transform: [{ translateY: translateY.get() }] }));
  const measure = useHandler(({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height));
  return { height, style, measure, follow, reset };
};
