import { useState } from 'react';
import type { GestureResponderHandlers } from 'react-native';
import { useHandler } from '#tools/useHandler.ts';
import { createGestureResponder, type GestureEvent } from './gestureResponder.ts';

/** Gives the handlers for the view whose touches are followed. */
export const useInteraction = (handler: (event: GestureEvent) => void): (() => GestureResponderHandlers) => {
  const latest = useHandler(handler);
  const [handlers] = useState(() => createGestureResponder(latest));
  return () => handlers;
};
