import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { useHandler } from '#tools/useHandler.ts';
import type { GestureEvent } from './gestureResponder.ts';
import { type GestureBinding, useGestures } from './useGestures.ts';

export type DragDirection = 'x' | 'y' | 'up' | 'down' | 'left' | 'right';
/** As the gesture's event, reduced to the drag's axis; all 0 while the drag isn't active. */
export type DragEvent = {
  event: GestureResponderEvent;
  first: boolean;
  last: boolean;
  active: boolean;
  offset: number;
  movement: number;
  velocity: number;
};

const AXIS: Record<DragDirection, 0 | 1> = { x: 0, left: 0, right: 0, y: 1, up: 1, down: 1 };
/** The sign that a drag's way must have; 0 for either. */
const SIGN: Record<DragDirection, -1 | 0 | 1> = { x: 0, y: 0, up: -1, left: -1, down: 1, right: 1 };

const follows = (direction: DragDirection, offset: number) => offset !== 0 && offset * SIGN[direction] >= 0;

/** Reports a gesture's start, its moves in the drag's direction and, wherever the finger is by then, its release. */
export const useDrag = (
  direction: DragDirection,
  handler: (drag: DragEvent) => void,
  { timeUntilDrag = 0 }: { timeUntilDrag?: number } = {},
): GestureBinding => {
  const active = useRef(true);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const axis = AXIS[direction];

  const interaction = useHandler(({ event, first, last, offset, movement, velocity }: GestureEvent) => {
    if (first) {
      clearTimeout(timer.current);
      active.current = !(timeUntilDrag > 0);
      if (!active.current)
        timer.current = setTimeout(() => {
          active.current = true;
        }, timeUntilDrag);
    }
    if (first || last || follows(direction, offset[axis])) {
      const measure = (pair: [number, number]) => (active.current ? pair[axis] : 0);
      handler({
        event,
        first,
        last,
        active: active.current,
        offset: measure(offset),
        movement: measure(movement),
        velocity: measure(velocity),
      });
    }
    if (last) {
      clearTimeout(timer.current);
      active.current = false;
    }
  });
  return Object.assign(useGestures([{ interaction }]), { interaction });
};
