import { useSpringValueReaction } from '@component-factory/base';
import type { Offset } from './geometry.ts';

const GLIDE = { tension: 200, friction: 26 };

/** Jumps to its place while it appears, and glides to every later one. */
export const useAnimatedCoordinates = ({ coords: { top, left }, isAtRest }: { coords: Offset; isAtRest: boolean }) => {
  const options = { config: GLIDE, immediate: !isAtRest };
  return { top: useSpringValueReaction(top, options), left: useSpringValueReaction(left, options) };
};
