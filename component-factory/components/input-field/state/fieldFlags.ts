/*
 * Works out a field's yes-or-no state from its properties, without hooks or stored state.
 * `statusFlags` settles what the colours depend on, and `fieldFlags` takes flags of that kind,
 * adds the theme's measures and decides on label, placeholder and clear button.
 */
import type { InputFieldMeasures } from '@component-factory/base';
import type { InputFieldFlags, InputFieldStatusFlags, PreparedInputFieldProps } from '../types.ts';

type FieldState = Record<'isControlled' | 'isMultiline' | 'hasValue', boolean>;

/**
 * Messages make an error unless the field is disabled; `forceErrorStatus` does so even then.
 */
export const statusFlags = (
  { forceErrorStatus, errorMessage, disabled = false, readOnly = false }: PreparedInputFieldProps,
  state: Pick<InputFieldStatusFlags, 'isFilled' | 'isFocused' | 'isHover'>,
): InputFieldStatusFlags => ({
  ...state,
  isError: forceErrorStatus === true || (errorMessage.length > 0 && !disabled),
  isDisabled: disabled,
  isReadonly: readOnly,
});

/** All that a field's parts want to know about it, beside its look. */
export function fieldFlags(
  props: PreparedInputFieldProps,
  status: InputFieldStatusFlags,
  { labelAppearance, labelFontSizeActive }: InputFieldMeasures,
  { isControlled, isMultiline, hasValue }: FieldState,
): InputFieldFlags {
  const { label, placeholder, size, forceLabelState, forceClearButtonState, forceClearWhenHasValue } = props;
  const { isFocused, isFilled, isDisabled, isReadonly } = status;
  const isInline = size === 'small' || size === 'medium' || size === 'large';
  // The theme must give both measures, or the label can't float and may only stand in as
  // placeholder on an inline size.
  const hasFloatingLabel = labelAppearance !== undefined && labelFontSizeActive !== undefined;
  // The clear button needs a value and focus: with `hasValue` true and `isFocused` false it shows
  // only if one of the two force properties is set.
  return {
    ...status,
    isControlled,
    isMultiline,
    isInline,
    hasValue,
    isMasked: props.mask !== undefined,
    isEnabled: props.editable && !isDisabled && !isReadonly,
    isActive: forceLabelState === true || isFocused || Boolean(placeholder) || isFilled,
    shouldRenderLabel: Boolean(label) && hasFloatingLabel,
    shouldUseLabelAsThePlaceholder: isInline && Boolean(label) && !hasFloatingLabel && !placeholder,
    clearButtonIsVisible: forceClearButtonState === true || (hasValue && (isFocused || forceClearWhenHasValue === true)),
  };
}
