/*
 * Gathers what is offered of the input field: the two ready fields, the text highlight and the
 * types. Three modules are exported whole, so their members are reached through InputFieldContext,
 * InputFieldFactory or InputFieldTheme.
 */
import * as InputFieldFactory from './InputFieldFactory.tsx';
import * as InputFieldContext from './state/index.ts';
import * as InputFieldTheme from './state/useInputFieldTheme.ts';

export { InputFieldContext, InputFieldFactory, InputFieldTheme };
export { InputField } from './InputField.tsx';
export { InputFieldSelect, type InputFieldSelectProps } from './InputFieldSelect.tsx';
export type { SelectHandle } from './select/useSelect.tsx';
export type { SelectionChange } from './select/useSelection.ts';
export { TextHighlight, type TextHighlightProps } from './select/TextHighlight.tsx';
export type {
  InputFieldContextValue,
  InputFieldFlags,
  InputFieldHandle,
  InputFieldHandlers,
  InputFieldMask,
  InputFieldProps,
  InputFieldThemeSnapshot,
  PreparedInputFieldProps,
} from './types.ts';
