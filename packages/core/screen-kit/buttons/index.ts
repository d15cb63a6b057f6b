export { ConfirmationOperation } from './ConfirmationOperation.ts';
export { ContinueButton, type ContinueButtonProps } from './ContinueButton.tsx';
export { DebounceButton, type DebounceButtonProps } from './DebounceButton.tsx';
export { type DebounceOnPressOptions, useDebounceOnPress } from './useDebounceOnPress.ts';
