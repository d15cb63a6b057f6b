import { useState } from 'react';
import type { InteractionStatus } from '#theme/tokens.ts';
import { useInteractiveStatus } from './useInteractiveStatus.ts';

/** A pressable element's state, and the handlers that keep it; to be spread on a `Box`. */
export const useInteractiveHandlers = ({ selected, disabled }: { selected?: boolean; disabled?: boolean }, onPress?: () => void) => {
  const { status, setters } = useInteractiveStatus({ selected, disabled });
  const handlers = {
    onPress: () => {
      if (!disabled) onPress?.();
    },
    onTouchStart: () => setters.setPressed(true),
    onTouchEnd: () => setters.setPressed(false),
    web: {},
  };
  return { status, handlers };
};

type ViewHandler = (event?: unknown) => void;
type ViewHandlers = Partial<Record<'onPointerEnter' | 'onPointerLeave' | 'onPress' | 'onPressStart' | 'onPressEnd', ViewHandler>>;
type ViewOptions = { enabled?: boolean; initialStatus?: InteractionStatus; handlers?: ViewHandlers };

/** The same for a `View`. Without `enabled` it hands on the caller's own handlers alone. */
export const useInteractiveViewHandlers = ({ enabled = true, initialStatus = 'default', handlers = {} }: ViewOptions = {}): {
  status: InteractionStatus;
  handlers: ViewHandlers;
} => {
  const [status, setStatus] = useState(initialStatus);
  if (!enabled) return { status, handlers };
  const entering = (next: InteractionStatus, name: keyof ViewHandlers) => (event?: unknown) => {
    setStatus(next);
    handlers[name]?.(event);
  };
  return {
    status,
    handlers: {
      ...handlers,
      onPointerEnter: entering('hover', 'onPointerEnter'),
      onPointerLeave: entering('default', 'onPointerLeave'),
      onPressStart: entering('pressed', 'onPressStart'),
      onPressEnd: entering('default', 'onPressEnd'),
    },
  };
};
