import { useEffect, useEffectEvent, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { Subject, throttle, timer } from 'rxjs';
import { ConfirmationOperation } from './ConfirmationOperation.ts';

type PressEvent = GestureResponderEvent | undefined;

export type DebounceOnPressOptions = {
  /** After a press, for how long further ones are ignored. */
  debounceTimeMs: number;
  disabled?: boolean;
  /** Presses are ignored while it is loading or done. Another status ends the waiting time. */
  operationStatus?: ConfirmationOperation;
  onPress?: (event?: GestureResponderEvent) => void;
};

/** Whoever pushes presses into `onPressButton` has the first of a burst handled, and no other. */
export const useDebounceOnPress = ({ debounceTimeMs, disabled, operationStatus, onPress }: DebounceOnPressOptions) => {
  const [onPressButton] = useState(() => new Subject<PressEvent>());
  const isOpen = !disabled && operationStatus !== ConfirmationOperation.loading && operationStatus !== ConfirmationOperation.done;
  const press = useEffectEvent((event: PressEvent) => {
    if (isOpen) onPress?.(event);
  });
  const waitingTime = useEffectEvent(() => timer(debounceTimeMs));

  useEffect(() => {
    const subscription = onPressButton.pipe(throttle(() => waitingTime())).subscribe((event) => press(event));
    return () => subscription.unsubscribe();
  }, [onPressButton, operationStatus]);

  return { onPressButton };
};
