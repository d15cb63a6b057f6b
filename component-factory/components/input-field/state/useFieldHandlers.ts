/*
 * Joins what happens in the input to the field's state and its owner's listeners. The handle and
 * most handlers are made once and ask `latest` for the current properties when they run, so they
 * can stay the same while the properties change. Only the debounced report is made apart, as it
 * needs a hook of its own.
 */
import { useDebouncedCallback, useHandler } from '@component-factory/base';
import { type Ref, useImperativeHandle, useState } from 'react';
import type { InputFieldFlags, InputFieldHandle, InputFieldHandlers } from '../types.ts';
import { createFieldHandle, type DrawnField, isFilled } from './createFieldHandle.ts';

type Field = DrawnField & Pick<InputFieldHandlers, 'setMultiline'> & { flags: InputFieldFlags; setFocused: (isFocused: boolean) => void };

const createHandlers = (handle: InputFieldHandle, latest: () => Field): Omit<InputFieldHandlers, 'handleOnChangeValue'> => ({
  focus: handle.focus,
  clear: handle.clear,
  setHasValue: latest().setHasValue,
  setMultiline: latest().setMultiline,
  handleOnFocus() {
    const { props, flags, setFocused } = latest();
    // A disabled, read-only or non-editable field neither reports focus nor counts as focused.
    if (!flags.isEnabled) return;
    props.onFocus?.();
    props.$_onFocus?.();
    setFocused(true);
  },
  handleOnBlur() {
    const { props, setFocused } = latest();
    setFocused(false);
    props.onBlur?.();
    props.$_onBlur?.();
  },
  handleOnContainerPress() {
    const { props, inputRef } = latest();
    props.onPress?.('container');
    handle.focus();
    const masked = inputRef.current?.maskHelpers?.maskedModelValues;
    // Puts the cursor behind the last character. The shown text is measured first: '1.234,5' has 7
    // characters, while the same text without its mask may be shorter and would leave the cursor
    // too early.
    handle.select((masked?.displayValue ?? handle.getValue() ?? '').length);
  },
  handleOnInputPress: () => latest().props.onPress?.('input'),
  handleOnChange(value, maskedValue) {
    const { props, setHasValue } = latest();
    setHasValue(isFilled(value));
    props.onChange?.(value, maskedValue);
    props.$_onChange?.(value, maskedValue);
  },
});

/** The field's handlers, and the handle for its references: the same for its whole life. */
export function useFieldHandlers(field: Field, ref?: Ref<InputFieldHandle>): InputFieldHandlers {
  const latest = useHandler(() => field);
  const [handle] = useState(() => createFieldHandle(latest));
  // `setHasValue` and `setMultiline` are read here once, so the first ones given must work for the
  // field's whole life.
  const [handlers] = useState(() => createHandlers(handle, latest));
  useImperativeHandle(ref, () => handle, [handle]);
  useImperativeHandle(field.props._api, () => handle, [handle]);

  const handleOnChangeValue = useDebouncedCallback<Parameters<InputFieldHandlers['handleOnChangeValue']>>(
    (...change) => field.props.onChangeValue?.(...change),
    field.props.debounceTime,
  );
  return { ...handlers, handleOnChangeValue };
}
