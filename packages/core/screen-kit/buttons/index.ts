export { ConfirmationOperation } from './ConfirmationOperation.ts';
export { ContinueButton, type ContinueButtonProps } from './ContinueButton.tsx';
export { DebounceButton, type DebounceButtonProps, type DebounceOnPressOptions, useDebounceOnPress } from '@component-factory/components';
