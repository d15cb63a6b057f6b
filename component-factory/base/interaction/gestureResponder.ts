import { type GestureResponderEvent, type GestureResponderHandlers, PanResponder, type PanResponderGestureState } from 'react-native';

/** Pairs hold the horizontal and the vertical part. */
export type GestureEvent = {
  event: GestureResponderEvent;
  first: boolean;
  last: boolean;
  /** On a release: the finger neither moved nor stayed. */
  tap: boolean;
  /** Way since the gesture started. */
  offset: [number, number];
  /** Latest position on the screen. */
  movement: [number, number];
  /** Without a sign. */
  velocity: [number, number];
  direction: [number, number];
};

const TAP_TIME = 100;

const limit = (value: number) => Math.min(1, Math.max(-1, value));

const describe = (
  event: GestureResponderEvent,
  { dx, dy, moveX, moveY, vx, vy }: PanResponderGestureState,
  phase: Pick<GestureEvent, 'first' | 'last' | 'tap'>,
): GestureEvent => ({
  event,
  ...phase,
  offset: [dx, dy],
  movement: [moveX, moveY],
  velocity: [Math.abs(vx), Math.abs(vy)],
  direction: [limit(dx), limit(dy)],
});

type Claim = { atTouch?: () => boolean };

/** Turns the touches of a view into gesture events. It takes a touch over when the finger moves, or at once if asked to. */
export const createGestureResponder = (
  handler: (event: GestureEvent) => void,
  { atTouch = () => false }: Claim = {},
): GestureResponderHandlers => {
  let tapTimer: ReturnType<typeof setTimeout> | undefined;
  const release = (cancelled: boolean) => (event: GestureResponderEvent, gesture: PanResponderGestureState) => {
    const tap = !cancelled && tapTimer !== undefined && gesture.dx === 0 && gesture.dy === 0;
    clearTimeout(tapTimer);
    tapTimer = undefined;
    handler(describe(event, gesture, { first: false, last: true, tap }));
  };
  return PanResponder.create({
    onStartShouldSetPanResponder: atTouch,
    onStartShouldSetPanResponderCapture: () => false,
    onMoveShouldSetPanResponder: () => true,
    onMoveShouldSetPanResponderCapture: () => true,
    onPanResponderTerminationRequest: () => false,
    onShouldBlockNativeResponder: () => true,
    onPanResponderGrant: (event, gesture) => {
      clearTimeout(tapTimer);
      tapTimer = setTimeout(() => {
        tapTimer = undefined;
      }, TAP_TIME);
      handler(describe(event, gesture, { first: true, last: false, tap: false }));
    },
    onPanResponderMove: (event, gesture) => handler(describe(event, gesture, { first: false, last: false, tap: false })),
    onPanResponderRelease: release(false),
    onPanResponderTerminate: release(true),
  }).panHandlers;
};
