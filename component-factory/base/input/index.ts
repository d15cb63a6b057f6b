export { InputUtils } from './checkIsMultiline.ts';
export { Input } from './Input.tsx';
export type { ChangeSource, InputElementNative, InputProps, MaskHelpers } from './types.ts';
export { textInputARIAProps, useTextInputProps } from './useTextInputProps.ts';
