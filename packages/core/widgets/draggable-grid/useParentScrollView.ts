import { useMemo } from 'react';
import type Animated from 'react-native-reanimated';
import { type SharedValue, useAnimatedRef, useScrollOffset, useSharedValue } from 'react-native-reanimated';
import type { ParentScrollView } from './ParentScrollView.ts';

/** For a page's scroll view, which takes the `scrollView` as its reference and tells its height. */
export const useParentScrollView = (providedScrollY?: SharedValue<number>): ParentScrollView => {
  const scrollView = useAnimatedRef<Animated.ScrollView>();
  const scrollY = useScrollOffset(scrollView, providedScrollY);
  const scrollHeight = useSharedValue(0);
  const positionYOnScreen = useSharedValue(0);
  return useMemo(() => ({ scrollView, scrollY, scrollHeight, positionYOnScreen }), [scrollView, scrollY, scrollHeight, positionYOnScreen]);
};
