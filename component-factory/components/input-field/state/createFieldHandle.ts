/*
 * Builds the object through which a field's owner reads and steers it. The handle keeps no copy of
 * the field's state: its members ask `latest` and the input behind `inputRef` at the moment of
 * use, so one handle can serve every drawing.
 */
import type { InputFieldContextValue, InputFieldHandle, InputFieldValue } from '../types.ts';

export type DrawnField = { value?: InputFieldValue; setHasValue: (hasValue: boolean) => void } & Pick<
  InputFieldContextValue,
  'inputRef' | 'props' | 'onChangeObserver'
>;

/**
 * The number 0 is filled, as it is compared as the text '0'.
 */
export const isFilled = (value?: InputFieldValue): boolean => value !== undefined && String(value) !== '';

/** What the field's reference receives. `latest` gives the field as it was last drawn. */
export function createFieldHandle(latest: () => DrawnField): InputFieldHandle {
  const input = () => latest().inputRef.current;
  return {
    get isActive() {
      return input()?.isActive ?? false;
    },
    get element() {
      return input()?.element ?? null;
    },
    getValue() {
      const { value, props } = latest();
      const masked = input()?.maskHelpers?.maskedModelValues;
      // With a mask the input's own model answers, ahead of `value`.
      if (masked) return props.useMaskedValue ? masked.displayValue : masked.unmaskedValue;
      return value === undefined ? input()?.getValue() : String(value);
    },
    setNativeValue(text) {
      input()?.setNativeValue(text);
      // The field is told here directly, as its flag and its observers must follow the new text;
      // `onChange` is not called from this method.
      latest().setHasValue(isFilled(text));
      latest().onChangeObserver.next({ value: text });
    },
    updateValue: (text) => input()?.updateValue(text),
    clear() {
      input()?.clear();
      latest().props.onClear?.();
    },
    focus: () => input()?.focus(),
    blur: () => input()?.blur(),
    select: (start, end) => input()?.select(start, end),
    scrollToEnd: () => input()?.scrollToEnd(),
  };
}
