import { useEffect, useEffectEvent, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { Subject, throttle, timer } from 'rxjs';

export type DebounceOnPressOptions = {
  /** After a press, for how long further ones are ignored. */
  debounceTimeMs: number;
  disabled?: boolean;
  /** How far the operation is. Presses are ignored while it is loading or done. Another status ends the waiting time. */
  operationStatus?: 'Confirm' | 'Pending' | 'Loading' | 'Done';
  onPress?: (event?: GestureResponderEvent) => void;
};

/** Whoever pushes presses into `onPressButton` has the first of a burst handled, and no other. */
export const useDebounceOnPress = ({ debounceTimeMs, disabled, operationStatus, onPress }: DebounceOnPressOptions) => {
  const [onPressButton] = useState(() => new Subject<GestureResponderEvent | undefined>());
  const isOpen = !disabled && operationStatus !== 'Loading' && operationStatus !== 'Done';
  const press = useEffectEvent((event?: GestureResponderEvent) => {
    if (isOpen) onPress?.(event);
  });
  const waitingTime = useEffectEvent(() => timer(debounceTimeMs));

  useEffect(() => {
    const presses = onPressButton.pipe(throttle(() => waitingTime())).subscribe((event) => press(event));
    return () => presses.unsubscribe();
  }, [onPressButton, operationStatus]);

  return { onPressButton };
};
