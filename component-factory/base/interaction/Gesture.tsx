import type { ReactElement } from 'react';
import { GestureDetector, useLongPressGesture, usePanGesture, useSimultaneousGestures } from 'react-native-gesture-handler';

type PanMove = { translationX: number; translationY: number; velocityX: number; velocityY: number };
type GestureProps = {
  children: ReactElement;
  longPress?: { onStart?: () => void; onEnd?: () => void };
  pan?: { onUpdate?: (event: PanMove) => void; onEnd?: (event: PanMove) => void };
};

/** Recognises a hold and a drag on its child. */
export const Gesture = ({ children, longPress, pan }: GestureProps) => {
  const hold = useLongPressGesture({
    disableReanimated: true,
    enabled: longPress !== undefined,
    shouldCancelWhenOutside: false,
    maxDistance: Number.MAX_SAFE_INTEGER,
    onActivate: () => longPress?.onStart?.(),
    onDeactivate: () => longPress?.onEnd?.(),
  });
  const drag = usePanGesture({
    disableReanimated: true,
    enabled: pan !== undefined,
    onUpdate: (event) => pan?.onUpdate?.(event),
    onDeactivate: (event) => pan?.onEnd?.(event),
  });
  return <GestureDetector gesture={useSimultaneousGestures(hold, drag)}>{children}</GestureDetector>;
};
