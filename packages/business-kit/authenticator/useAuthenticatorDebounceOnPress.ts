import type { ButtonProps } from '@component-factory/components';
import { useEffect, useEffectEvent, useState } from 'react';
import { Subject, throttle, timer } from 'rxjs';
import { OperationStatus } from '#credentials/OperationStatus.ts';

type PressEvent = Parameters<NonNullable<ButtonProps['onPress']>>[0];

export type DebounceOptions = {
  /** After a press, for how long further ones are ignored. */
  debounceTimeMs: number;
  disabled?: boolean;
  /** Presses are ignored while it is loading or done. Another status ends the waiting time. */
  operationStatus?: OperationStatus;
  onPress?: ButtonProps['onPress'];
};

/** Whoever pushes presses into `onPressButton` has the first of a burst handled, and no other. */
export const useAuthenticatorDebounceOnPress = ({ debounceTimeMs, disabled, operationStatus, onPress }: DebounceOptions) => {
  const [onPressButton] = useState(() => new Subject<PressEvent>());
  const isOpen = !disabled && operationStatus !== OperationStatus.Loading && operationStatus !== OperationStatus.Done;
  const press = useEffectEvent((event: PressEvent) => {
    if (isOpen) onPress?.(event);
  });
  const waitingTime = useEffectEvent(() => timer(debounceTimeMs));

  useEffect(() => {
    const presses = onPressButton.pipe(throttle(() => waitingTime())).subscribe((event) => press(event));
    return () => presses.unsubscribe();
  }, [onPressButton, operationStatus]);

  return { onPressButton };
};
