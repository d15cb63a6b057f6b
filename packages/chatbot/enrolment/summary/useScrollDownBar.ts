import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useAnimatedReaction, useAnimatedScrollHandler, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** So near to its end the page has been read. */
const END_ZONE = 45;
/** From this height on all of the shorter page is seen. */
const TALL_VIEW = 733;

/** When the bar is seen that leads to the end of the page. */
export const useScrollDownBar = (isLongPage: boolean) => {
  const [isHidden, setIsHidden] = useState(false);
  const target = useSharedValue(1);

  const onScroll = useAnimatedScrollHandler(({ layoutMeasurement, contentOffset, contentSize }) => {
    target.set(layoutMeasurement.height + contentOffset.y >= contentSize.height - END_ZONE ? 0 : 1);
  });
  useAnimatedReaction(
    () => target.get(),
    (opacity, before) => {
      if (before !== null && opacity !== before) scheduleOnRN(setIsHidden, opacity === 0);
    },
  );
  const barStyle = useAnimatedStyle(() => ({ opacity: withTiming(target.get(), { duration: 500 }) }));
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => setIsHidden(!isLongPage && nativeEvent.layout.height >= TALL_VIEW);

  return { isHidden, hide: () => setIsHidden(true), scrollProps: { onScroll, onLayout, scrollEventThrottle: 16 }, barStyle };
};
