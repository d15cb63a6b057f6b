import { type ControlState, type ControlSurface, Logger } from '@component-factory/base';
import { useEffect } from 'react';
import { useControlStatus } from '#control-status/index.ts';

export type ControlLookProps = {
  disabled?: boolean;
  error?: boolean;
  /** What the control stands on. */
  surface?: ControlSurface;
  /** @deprecated "dark" is the surface "onInverse". */
  variant?: 'light' | 'dark';
};

const stateOf = ({ disabled, error }: ControlLookProps, isHovered: boolean): ControlState => {
  if (disabled) return 'disabled';
  if (error) return 'error';
  return isHovered ? 'hovered' : 'enabled';
};

/** Where a checkbox or radio button finds its colours, and the handlers that follow a mouse. */
export function useControlLook(component: string, props: ControlLookProps) {
  const { disabled, surface = 'onDefault', variant } = props;
  const isOldSpelling = surface === 'onDefault' && variant === 'dark';
  useEffect(() => {
    if (isOldSpelling) Logger.deprecated(component, 'The `variant` prop is deprecated. Use `surface` instead.');
  });
  const { status, handlers } = useControlStatus({ disabled });
  const { onPointerEnter, onPointerLeave } = handlers;
  return {
    surface: isOldSpelling ? ('onInverse' as const) : surface,
    colorState: stateOf(props, status === 'hover'),
    handlers: { onPointerEnter, onPointerLeave },
  };
}
