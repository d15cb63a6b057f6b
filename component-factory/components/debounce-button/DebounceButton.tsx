/*
 * Wraps the design system's button so that presses go through the subject of `useDebounceOnPress`
 * before they reach the owner's `onPress`. The operation's status goes two ways: to that hook,
 * which ignores presses during Loading and Done, and to the animation at the button's end.
 * `hideLoading` cuts off the second way alone, so presses are held back all the same.
 */
import { assertDefined, useTheme } from '@component-factory/base';
import { Button, type ButtonProps } from '#button/index.ts';
import { type DebounceOnPressOptions, useDebounceOnPress } from './useDebounceOnPress.ts';

export type DebounceButtonProps = Omit<ButtonProps, 'onPress' | 'endContentAnimation'> &
  Partial<DebounceOnPressOptions> & {
    /** Shows no animation while the operation runs and when it is done. */
    hideLoading?: boolean;
  };

/**
 * Undefined for a status without an animation, and for none at all, which is how `hideLoading`
 * switches it off.
 */
const useOperationAnimation = (operationStatus: DebounceButtonProps['operationStatus']): ButtonProps['endContentAnimation'] => {
  const theme = useTheme();
  assertDefined(theme, 'The theme');
  const { loading, check } = theme.lottieAnimations.button;
  if (operationStatus === 'Loading') return { animationData: loading, loop: true };
  return operationStatus === 'Done' ? { animationData: check, loop: false } : undefined;
};

/** A button that a double tap presses once, and that shows how far its operation is. */
export const DebounceButton = ({
  operationStatus,
  hideLoading = false,
  debounceTimeMs = 300,
  disabled,
  onPress,
  accessibility,
  ...props
}: DebounceButtonProps) => {
  const { onPressButton } = useDebounceOnPress({ debounceTimeMs, disabled, operationStatus, onPress });
  // Screen readers learn of it even with `hideLoading`; a `busy` from the owner's own
  // `accessibilityState` is spread later and wins.
  const busy = operationStatus === 'Loading';
  return (
    <Button
      {...props}
      disabled={disabled}
      endContentAnimation={useOperationAnimation(hideLoading ? undefined : operationStatus)}
      accessibility={{ ...accessibility, accessibilityState: { busy, ...accessibility?.accessibilityState } }}
      onPress={(event) => onPressButton.next(event)}
    />
  );
};
