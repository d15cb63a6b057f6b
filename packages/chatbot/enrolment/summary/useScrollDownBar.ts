import { useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useAnimatedReaction, useAnimatedScrollHandler, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** So near to its end the page has been read. */
const END_ZONE = 45;

/** When the bar is seen that leads to the end of the page: never where the end is in view from the start. */
export const useScrollDownBar = () => {
  const [isHidden, setIsHidden] = useState(true);
  const heights = useRef({ view: 0, content: 0 });
  const offset = useSharedValue(0);
  const target = useSharedValue(1);

  const onScroll = useAnimatedScrollHandler(({ layoutMeasurement, contentOffset, contentSize }) => {
    offset.set(contentOffset.y);
    target.set(layoutMeasurement.height + contentOffset.y >= contentSize.height - END_ZONE ? 0 : 1);
  });
  useAnimatedReaction(
    () => target.get(),
    (opacity, before) => {
      if (before !== null && opacity !== before) scheduleOnRN(setIsHidden, opacity === 0);
    },
  );
  const barStyle = useAnimatedStyle(() => ({ opacity: withTiming(target.get(), { duration: 500 }) }));
  const measure = (measured: { view: number } | { content: number }) => {
    Object.assign(heights.current, measured);
    const { view, content } = heights.current;
    if (view === 0 || content === 0) return;
    const isAtEnd = view + offset.get() >= content - END_ZONE;
    target.set(isAtEnd ? 0 : 1); // a phone that is turned may leave the end, or come to it, without scrolling
    setIsHidden(isAtEnd);
  };
  const scrollProps = {
    onScroll,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => measure({ view: nativeEvent.layout.height }),
    onContentSizeChange: (_width: number, height: number) => measure({ content: height }),
    scrollEventThrottle: 16,
  };
  return { isHidden, hide: () => setIsHidden(true), scrollProps, barStyle };
};
