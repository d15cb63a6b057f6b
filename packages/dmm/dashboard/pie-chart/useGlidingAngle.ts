import { useEffect } from 'react';
import { type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import { FULL_TURN } from './arcs.ts';

const GLIDE = { duration: 400 };

interface GlideOptions {
  /** Stands at its angle at once. */
  isFixed?: boolean;
  /** Joins a chart that is there already: it comes out of the end of the circle. */
  isLate?: boolean;
}

/** An angle of the chart that moves to each new value. */
export const useGlidingAngle = (angle: number, { isFixed = false, isLate = false }: GlideOptions): SharedValue<number> => {
  const shown = useSharedValue(isLate ? FULL_TURN : angle);
  useEffect(() => shown.set(isFixed ? angle : withTiming(angle, GLIDE)), [shown, angle, isFixed]);
  return shown;
};
