import { useRef } from 'react';
import { useHandler } from '#tools/useHandler.ts';
import type { GestureEvent } from './gestureResponder.ts';
import { type GestureBinding, useGestures } from './useGestures.ts';

const LONGEST_TAP = 500;
const WIDEST_TAP = 10;

/** Calls back when the view is tapped: touched shortly, with a finger that hardly moves. */
export const useTap = (callback: () => void): GestureBinding => {
  const touchedAt = useRef(0);
  const moved = useRef(false);
  const interaction = useHandler(({ first, last, offset: [x, y] }: GestureEvent) => {
    if (first) {
      touchedAt.current = Date.now();
      moved.current = false;
    }
    moved.current ||= Math.hypot(x, y) > WIDEST_TAP;
    if (last && !moved.current && Date.now() - touchedAt.current <= LONGEST_TAP) callback();
  });
  const gesture = { interaction, atTouch: true };
  return Object.assign(useGestures([gesture]), gesture);
};
