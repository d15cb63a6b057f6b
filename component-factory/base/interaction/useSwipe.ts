import type { GestureEvent } from './gestureResponder.ts';
import { type GestureBinding, useGestures } from './useGestures.ts';

export type SwipeDirection = 'up' | 'down' | 'left' | 'right';
const DIRECTIONS = { x: ['left', 'right'], y: ['up', 'down'] } as const;

/** Calls back once for each gesture that ends more than `threshold` pixels along the axis. */
export const useSwipe = (
  axis: 'x' | 'y',
  callback: (swipe: { direction: SwipeDirection }) => void,
  { threshold = 50 }: { threshold?: number } = {},
): GestureBinding => {
  const interaction = ({ last, offset: [x, y] }: GestureEvent) => {
    const [along, across] = axis === 'x' ? [x, y] : [y, x];
    if (last && Math.abs(along) > threshold && Math.abs(along) > Math.abs(across))
      callback({ direction: DIRECTIONS[axis][along > 0 ? 1 : 0] });
  };
  return Object.assign(useGestures([{ interaction }]), { interaction });
};
