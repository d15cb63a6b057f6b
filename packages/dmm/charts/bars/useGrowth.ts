import { useLayoutEffect, useRef } from 'react';
import { Easing, type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';

const GROWTH = { duration: 400, easing: Easing.out(Easing.cubic) };

/** How much of their height the bars have: they grow from the foot line, and glide when another amount is at the top. */
export const useGrowth = (top: number): SharedValue<number> => {
  const growth = useSharedValue(0);
  const topBefore = useRef<number>(undefined);
  useLayoutEffect(() => {
    if (topBefore.current) growth.set(Math.sqrt(top / topBefore.current));
    topBefore.current = top;
    growth.set(withTiming(1, GROWTH));
  }, [growth, top]);
  return growth;
};
