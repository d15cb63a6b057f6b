import { Box } from '@component-factory/base';
import type { ReactNode } from 'react';
import { useInputFieldContext } from '../state/InputFieldContext.ts';

/** Holds the box's content away from its left edge. */
export const InternalPaddingPolyfill = ({ children }: { children?: ReactNode }) => (
  <Box styles={{ flex: 1, marginLeft: useInputFieldContext().themeSnapshot.size.containerInnerPadding }}>{children}</Box>
);

/** Holds the input, with label and suggestion over each other. */
export const InputWrapper = ({ children }: { children?: ReactNode }) => <Box styles={{ flex: 1, position: 'relative' }}>{children}</Box>;
