import { DOUBLE_TAP } from '@component-factory/base';
import { useLayoutEffect, useRef } from 'react';

/** For a press that closes something: the second tap of the double tap that opened it isn't one. */
export const usePressAfterOpening = <Event extends unknown[]>(isOpen: boolean, onPress?: (...event: Event) => void) => {
  const openedAt = useRef(0);
  // Before anything can be touched: on a slow phone, the second tap may come sooner than other effects.
  useLayoutEffect(() => {
    if (isOpen) openedAt.current = Date.now();
  }, [isOpen]);
  return (
    onPress &&
    ((...event: Event) => {
      if (Date.now() - openedAt.current >= DOUBLE_TAP) onPress(...event);
    })
  );
};
