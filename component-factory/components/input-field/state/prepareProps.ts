import { propsWithDefaults } from '@component-factory/base';
import { pickBy } from 'es-toolkit';
import type { InputFieldProps, PreparedInputFieldProps } from '../types.ts';
import { initInputFieldProps } from './initInputFieldProps.ts';

const BUILT_IN = { size: 'xxxLarge', debounceTime: 200, clearButton: true, editable: true, errorMessage: [], infoMessage: [] } as const;

const isGiven = (value: unknown) => value !== undefined;

/** Fills a field's properties with the defaults of its kind, as far as they are on, and those of all fields. */
export function prepareProps(given: Omit<InputFieldProps, 'value'>, defaults: Partial<InputFieldProps> = {}): PreparedInputFieldProps {
  const usual = { ...BUILT_IN, spaceBetween: given._formField !== undefined };
  const props = propsWithDefaults(initInputFieldProps({ ...pickBy(defaults, Boolean), ...pickBy(given, isGiven) }), usual);
  const mark = (text?: string) => (text && props.required ? `${text}*` : text);
  return { ...props, label: mark(props.label), placeholder: mark(props.placeholder) };
}
