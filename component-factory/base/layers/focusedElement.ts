import { TextInput } from 'react-native';

/** A phone doesn't say what its screen reader reads. */
export const focusedElement = (): undefined => undefined;
export const isFocusWithin = (_view: unknown): boolean => false;

export const isTextBeingWritten = (): boolean => Boolean(TextInput.State.currentlyFocusedInput());

/** A phone sees by itself to the focus of a page that comes back. */
export const FORGETS_PAGES = false;
