export { DebounceButton, type DebounceButtonProps } from './DebounceButton.tsx';
export { type DebounceOnPressOptions, useDebounceOnPress } from './useDebounceOnPress.ts';
