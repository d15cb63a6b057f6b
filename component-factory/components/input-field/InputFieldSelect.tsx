/*
 * Turns the properties of a select into those of a plain input field. The useSelect hook does the
 * conversion, and its result goes either to InputField or to the caller's children function.
 */
import type { ReactNode, Ref } from 'react';
import { InputField } from './InputField.tsx';
import type { SelectSource } from './select/composeOptions.ts';
import { DefaultItem } from './select/DefaultItem.tsx';
import { type SelectProps, useSelect } from './select/useSelect.tsx';
import type { InputFieldHandle, InputFieldProps } from './types.ts';

export type InputFieldSelectProps<S extends SelectSource = SelectSource> = SelectProps<S> & {
  ref?: Ref<InputFieldHandle>;
  /** Draws another field with the same properties. */
  children?: (select: { inputFieldProps: InputFieldProps }) => ReactNode;
};

/** An input field whose text is chosen from a list. */
const Select = <S extends SelectSource>({
  ref,
  children,
  renderItem = DefaultItem,
  clearButton = false,
  ...props
}: InputFieldSelectProps<S>) => {
  // Both are named again after the spread because they were taken out of props to get their
  // defaults.
  const inputFieldProps = useSelect({ ...props, renderItem, clearButton });
  // Only the field drawn here receives ref; a caller that draws its own through children attaches
  // one itself.
  return children ? children({ inputFieldProps }) : <InputField ref={ref} {...inputFieldProps} />;
};

export const InputFieldSelect = Object.assign(Select, { displayName: 'InputFieldSelect', DefaultItem });
