import { useColorToken, useSprings, useValueChangeReaction } from '@component-factory/base';
import type { CircleGraphProps } from './types.ts';

type CircleGraphAnimation = Required<Pick<CircleGraphProps, 'data' | 'strokeWidth' | 'animated'>> &
  Pick<CircleGraphProps, 'onSegment'> & {
    circumference: number;
    /** How much of the ring each segment has, and where it begins. */
    distributedData: readonly number[];
    offsets: readonly number[];
    /** What an arc leaves free of its segment. */
    gap: number;
  };

const SPRING = { tension: 120, friction: 30 };

/** Lets the arcs of a ring grow from its top and slide to their places. */
export const useCircleGraphAnimation = ({
  circumference,
  data,
  distributedData,
  gap,
  offsets,
  strokeWidth,
  onSegment,
  animated,
}: CircleGraphAnimation) => {
  const toColor = useColorToken();
  const targets = data.map((_, index) => {
    const { opacity = 1, strokeWidth: width = strokeWidth, color } = onSegment?.(index) ?? {};
    return {
      opacity,
      length: opacity === 1 ? (distributedData[index] ?? 0) : 0,
      start: offsets[index] ?? 0,
      strokeWidth: width,
      ...(color && { color: toColor(color) }), // without one, an arc keeps the colour that it has
    };
  });
  const [springs, api] = useSprings(data.length, (index) => ({
    from: { opacity: 1, length: 0, start: 0, strokeWidth, color: '#000000', ...targets[index], ...(animated && { length: 0, start: 0 }) },
  }));
  useValueChangeReaction(targets, () => api.start((index) => ({ to: targets[index] ?? {}, config: SPRING, immediate: !animated })), {
    onMount: animated,
  });

  const animation = (index: number) => {
    const spring = springs[index];
    if (!spring) return {};
    const { length, start, ...values } = spring;
    return {
      ...values,
      // In a browser an animated `stroke` stays as it is.
      stroke: 'currentColor',
      // One dash, then nothing. A phone would take a blank after the comma for another dash.
      strokeDasharray: length.to([gap, gap + circumference], [`0,${circumference}`, `${circumference},${circumference}`], 'clamp'),
      strokeDashoffset: start.to([0, 1], [0, -1]),
    };
  };
  return { animation, api, springs };
};
