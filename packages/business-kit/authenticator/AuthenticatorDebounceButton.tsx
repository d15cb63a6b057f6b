import { assertDefined, useTheme } from '@component-factory/base';
import { Button, type ButtonProps } from '@component-factory/components';
import { OperationStatus } from '#credentials/OperationStatus.ts';
import { type DebounceOptions, useAuthenticatorDebounceOnPress } from './useAuthenticatorDebounceOnPress.ts';

export type AuthenticatorDebounceButtonProps = Omit<ButtonProps, 'onPress' | 'endContentAnimation'> &
  Partial<DebounceOptions> & {
    /** Shows no animation while the operation runs and when it is done. */
    hideLoading?: boolean;
  };

const useOperationAnimation = (operationStatus?: OperationStatus): ButtonProps['endContentAnimation'] => {
  const theme = useTheme();
  assertDefined(theme, 'The theme');
  const { loading, check } = theme.lottieAnimations.button;
  if (operationStatus === OperationStatus.Loading) return { animationData: loading, loop: true };
  return operationStatus === OperationStatus.Done ? { animationData: check, loop: false } : undefined;
};

/** A button that a double tap presses once, and that shows how far its operation is. */
export const AuthenticatorDebounceButton = ({
  operationStatus,
  hideLoading = false,
  debounceTimeMs = 300,
  disabled,
  onPress,
  ...props
}: AuthenticatorDebounceButtonProps) => {
  const { onPressButton } = useAuthenticatorDebounceOnPress({ debounceTimeMs, disabled, operationStatus, onPress });
  return (
    <Button
      {...props}
      disabled={disabled}
      endContentAnimation={useOperationAnimation(hideLoading ? undefined : operationStatus)}
      accessibility={{ accessibilityState: { busy: operationStatus === OperationStatus.Loading } }}
      onPress={(event) => onPressButton.next(event)}
    />
  );
};
