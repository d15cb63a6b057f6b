import { TextInput } from 'react-native';

/** A phone doesn't say what its screen reader reads. */
export const focusedElement = (): undefined => undefined;

export const isTextBeingWritten = (): boolean => Boolean(TextInput.State.currentlyFocusedInput());
