import type { FocusEvent } from 'react-native';

/** Whether to show a focus; a phone gives it to a control from a keyboard only. */
export const isFocusVisible = (_event: FocusEvent): boolean => true;
