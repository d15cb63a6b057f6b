import { Box, type BoxHandle, type BoxMeasurement, type SpacingToken, useBreakpoint } from '@component-factory/base';
import { SegmentedInput, type SegmentedInputProps } from '@component-factory/components';
import { useRef } from 'react';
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

const KEYBOARD = { keyboardType: 'numeric' } as const;
const FROM_MESSAGE = { ...KEYBOARD, autoComplete: 'one-time-code' } as const;

/** A code with a cell for each character. */
export const CodeEntry = ({ isSecret = false, onFocus, ...input }: CodeEntryProps) => {
  const { inputSize, inputField } = useAuthenticatorBlockTheme();
  const size = inputSize[useBreakpoint()];
  const box = useRef<BoxHandle>(null);
  const reportFocus = () => {
    const gone = () => undefined;
    if (onFocus) box.current?.measureInLayout({ forceNonNullable: true }).then(onFocus, gone);
  };
  return (
    <Box ref={box} styles={{ flexShrink: 1 }}>
      <SegmentedInput
        {...input}
        size={size}
        secureTextEntry={isSecret}
        onFocus={reportFocus}
        inputFieldProps={{ native: { ...(isSecret ? KEYBOARD : FROM_MESSAGE), ...inputField } }}
      />
    </Box>
  );
};
