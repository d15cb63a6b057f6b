import { useInteractiveStatus } from '@component-factory/base';
import { useMemo } from 'react';
import type { FocusEvent, PointerEvent } from 'react-native';
import { isFocusVisible } from './isFocusVisible';

/** Whether a control is pressed, under a mouse or chosen by keyboard, and the handlers that a `Box` follows it with. */
export const useControlStatus = (options: { selected?: boolean; disabled?: boolean } = {}) => {
  const { status, setters } = useInteractiveStatus(options);
  const handlers = useMemo(() => {
    const { setPressed, setHover, setFocused } = setters;
    return {
      onTouchStart: () => setPressed(true),
      onTouchEnd: () => setPressed(false),
      onPointerEnter: ({ nativeEvent }: PointerEvent) => setHover(nativeEvent.pointerType === 'mouse'),
      onPointerLeave: () => setHover(false),
      onFocus: (event: FocusEvent) => setFocused(isFocusVisible(event)),
      onBlur: () => setFocused(false),
    };
  }, [setters]);
  return { status, handlers };
};
