/*
 * Wraps the library's button so that a press goes into the subject of `useDebounceOnPress`, which
 * decides whether the handler runs. The same `operationStatus` steers that filter, the animation
 * at the end of the button and the busy state told to accessibility services.
 */
import { Button, type ButtonProps } from '@component-factory/components';
import { useDesignSystemTheme } from '#screen-kit/brand/index.ts';
import { ConfirmationOperation } from './ConfirmationOperation.ts';
import { type DebounceOnPressOptions, useDebounceOnPress } from './useDebounceOnPress.ts';

export type DebounceButtonProps = Omit<ButtonProps, 'onPress' | 'endContentAnimation'> &
  Partial<DebounceOnPressOptions> & {
    /** Shows no animation while the operation runs and when it is done. */
    hideLoading?: boolean;
  };

const useOperationAnimation = (operationStatus?: ConfirmationOperation): ButtonProps['endContentAnimation'] => {
  const { loading, check } = useDesignSystemTheme().lottieAnimations.button;
  // Loading repeats for as long as the status lasts, while the check mark plays once.
  if (operationStatus === ConfirmationOperation.loading) return { animationData: loading, loop: true };
  if (operationStatus === ConfirmationOperation.done) return { animationData: check, loop: false };
  return {};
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
  // Hiding takes away the animation only: the press filter and `busy` still get the real status.
  const animation = useOperationAnimation(hideLoading ? undefined : operationStatus);
  // The caller's `accessibilityState` is spread after this value, so a `busy` of its own wins.
  const busy = operationStatus === ConfirmationOperation.loading;
  return (
    <Button
      {...props}
      disabled={disabled}
      endContentAnimation={animation}
      accessibility={{ ...accessibility, accessibilityState: { busy, ...accessibility?.accessibilityState } }}
      onPress={(event) => onPressButton.next(event)}
    />
  );
};
