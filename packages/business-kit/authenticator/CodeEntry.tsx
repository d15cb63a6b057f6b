import { Box, type BoxHandle, type BoxMeasurement, type SpacingToken, useBreakpoint } from '@component-factory/base';
import { SegmentedInput, type SegmentedInputProps } from '@component-factory/components';
import { useRef } from 'react';
import { Keyboard } from 'react-native';
import { useAuthenticatorBlockTheme } from '#theme/BusinessUIProvider.tsx';

export type CodeEntryProps = Pick<SegmentedInputProps, 'value' | 'onChange' | 'renderLabel'> & {
  /** What a screen reader calls it. */
  name: string;
  length: number;
  gap: SpacingToken;
  onFocus?: (layout: BoxMeasurement) => void;
  /** The customer's own code: it is masked, and no message brings it. */
  isSecret?: boolean;
};

const FROM_MESSAGE = { keyboardType: 'numeric', autoComplete: 'one-time-code' } as const;
/** Nothing that keeps passwords may offer to keep it. */
const FROM_MEMORY = { keyboardType: 'numeric', autoComplete: 'off' } as const;

/** A code with a cell for each character. */
export const CodeEntry = ({ isSecret = false, onFocus, onChange, ...input }: CodeEntryProps) => {
  const { inputSize, inputField } = useAuthenticatorBlockTheme();
  const size = inputSize[useBreakpoint()];
  const box = useRef<BoxHandle>(null);
  const reportFocus = () => {
    const gone = () => undefined;
    if (onFocus) box.current?.measureInLayout({ forceNonNullable: true }).then(onFocus, gone);
  };
  const change = (code: string) => {
    onChange?.(code);
    // What confirms the code may lie under the keyboard. Without one on the screen, the customer goes on in the field.
    if (code.length === input.length && Keyboard.isVisible()) Keyboard.dismiss();
  };
  return (
    <Box ref={box} styles={{ flexShrink: 1 }}>
      <SegmentedInput
        {...input}
        onChange={change}
        size={size}
        secureTextEntry={isSecret}
        onFocus={reportFocus}
        inputFieldProps={{ native: { ...(isSecret ? FROM_MEMORY : FROM_MESSAGE), ...inputField } }}
      />
    </Box>
  );
};
