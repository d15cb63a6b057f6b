import { useState } from 'react';
import type { GestureResponderHandlers } from 'react-native';
import { useHandler } from '#tools/useHandler.ts';
import { createGestureResponder, type GestureEvent } from './gestureResponder.ts';

type Interaction = {
  interaction: (event: GestureEvent) => void;
  /** Wants touches that never move, as long as nothing inside the view takes them. */
  atTouch?: boolean;
};
/** Gives the handlers for a view; `useGestures` combines several. */
export type GestureBinding = (() => GestureResponderHandlers) & Interaction;

/** Several gestures on one view; empty entries are skipped. */
export const useGestures = (gestures: readonly (Interaction | null | undefined | false)[]): (() => GestureResponderHandlers) => {
  const atTouch = useHandler(() => gestures.some((gesture) => gesture && gesture.atTouch));
  const dispatch = useHandler((event: GestureEvent) => {
    for (const gesture of gestures) if (gesture) gesture.interaction(event);
  });
  const [handlers] = useState(() => createGestureResponder(dispatch, { atTouch }));
  return () => handlers;
};
