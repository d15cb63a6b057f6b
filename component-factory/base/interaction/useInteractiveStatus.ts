import { useMemo, useState } from 'react';
import type { InteractionStatus } from '#theme/tokens.ts';

type StatusOptions = {
  selected?: boolean;
  disabled?: boolean;
  /** Tells a selected element under the pointer from others. */
  extendedStatus?: boolean;
};

export type StatusSetters = Record<'setHover' | 'setPressed' | 'setSelected' | 'setFocused', (on: boolean) => void>;

/** An element's state, as its theme record is keyed by. */
export const useInteractiveStatus = ({ selected = false, disabled = false, extendedStatus = false }: StatusOptions = {}): {
  status: InteractionStatus;
  setters: StatusSetters;
} => {
  const [isHovered, setHover] = useState(false);
  const [isPressed, setPressed] = useState(false);
  const [isSelected, setSelected] = useState(false);
  const [isFocused, setFocused] = useState(false);
  const setters = useMemo(() => ({ setHover, setPressed, setSelected, setFocused }), []);

  const currentStatus = (): InteractionStatus => {
    const chosen = selected || isSelected;
    if (disabled) return 'disabled';
    if (isPressed) return 'pressed';
    if (isHovered) return chosen && extendedStatus ? 'selectedHover' : 'hover';
    if (isFocused) return 'focused';
    return chosen ? 'selected' : 'default';
  };
  return { status: currentStatus(), setters };
};
