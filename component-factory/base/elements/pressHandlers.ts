/*
 * Turns the press properties of an element into the handler properties that the platform expects.
 * Each callback goes through the adapter from `CoreHelpers.handleEvent`. Down, up and cancel
 * events of both pointers and touches also pass through `edge`, where they share one flag, so that
 * a press raising both kinds of event starts once and ends once.
 */
import { useState } from 'react';
import type { GestureResponderEvent, PointerEvent } from 'react-native';
import { CoreHelpers } from '#tools/CoreHelpers.ts';

/** Milliseconds. */
export const DELAY_LONG_PRESS = 800;

type Handler<E> = (event: { native: E }) => void;
type TouchOrPointer = GestureResponderEvent | PointerEvent;

export type PressProps = {
  onPress?: Handler<GestureResponderEvent>;
  onLongPress?: Handler<GestureResponderEvent>;
  /** Called once for each press, however many events the platform raises for it. */
  onPressStart?: Handler<TouchOrPointer>;
  /** Also when something else, such as a scroll, takes the touch over. */
  onPressEnd?: Handler<TouchOrPointer>;
  onPointerDown?: Handler<PointerEvent>;
  onPointerUp?: Handler<PointerEvent>;
  onPointerEnter?: Handler<PointerEvent>;
  onPointerLeave?: Handler<PointerEvent>;
  onTouchStart?: Handler<GestureResponderEvent>;
  onTouchEnd?: Handler<GestureResponderEvent>;
};

/**
 * The type check makes sure that each name is a key of `PressProps`, but not that none is left
 * out. A new handler has to be added here too, or `isPressable` won't count it.
 */
const NAMES = [
  'onPress',
  'onLongPress',
  'onPressStart',
  'onPressEnd',
  'onPointerDown',
  'onPointerUp',
  'onPointerEnter',
  'onPointerLeave',
  'onTouchStart',
  'onTouchEnd',
] as const satisfies readonly (keyof PressProps)[];

export const isPressable = (props: PressProps): boolean => NAMES.some((name) => props[name] !== undefined);

/** The platform's handlers for an element that can be pressed. */
export const usePressHandlers = (props: PressProps) => {
  const { onPressStart, onPressEnd } = props;
  // One object for the element's whole life, changed in place: handlers of later renders see the
  // same flag, and a press causes no render by itself.
  const [press] = useState(() => ({ isDown: false }));
  const adapt = CoreHelpers.handleEvent();

  const edge = <E extends TouchOrPointer>(down: boolean, onPressEdge?: Handler<TouchOrPointer>, onEvent?: Handler<E>) => {
    // With neither press callback there is nothing to track, and the plain event handlers are
    // passed on as they are.
    if (!onPressStart && !onPressEnd) return adapt(onEvent);
    return adapt((event: { native: E }) => {
      // If a pointer down and a touch start arrive for one press, the first finds false and sets
      // true, and the second finds true and isn't first. Up and cancel work the same way in the
      // other direction.
      const isFirst = press.isDown !== down;
      press.isDown = down;
      // A press callback takes the place of the plain handler of the same edge. With only
      // `onPressStart` given, the up edge still calls `onPointerUp` and `onTouchEnd`, and still
      // resets the flag for the next press.
      if (!onPressEdge) onEvent?.(event);
      else if (isFirst) onPressEdge(event);
    });
  };
  return {
    onPress: adapt(props.onPress),
    onLongPress: adapt(props.onLongPress),
    delayLongPress: DELAY_LONG_PRESS,
    onPointerDown: edge(true, onPressStart, props.onPointerDown),
    onPointerUp: edge(false, onPressEnd, props.onPointerUp),
    onPointerCancel: edge<PointerEvent>(false, onPressEnd),
    onTouchStart: edge(true, onPressStart, props.onTouchStart),
    onTouchEnd: edge(false, onPressEnd, props.onTouchEnd),
    onTouchCancel: edge<GestureResponderEvent>(false, onPressEnd),
    onPointerEnter: adapt(props.onPointerEnter),
    onPointerLeave: adapt(props.onPointerLeave),
  };
};
