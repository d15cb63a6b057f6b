/*
 * Keeps a copy in state of the text an input displays, so that other parts can be drawn from it.
 * It starts from `value` or `defaultValue`; later readings come from the input itself.
 */
import { type InputElementNative, type InputProps, useHandler, useValueChangeReaction } from '@component-factory/base';
import { useRef, useState } from 'react';

/** Follows the text that an input shows. */
export const useInputTextBlock = ({ value, defaultValue = '', onChange }: InputProps) => {
  const inputRef = useRef<InputElementNative>(null);
  const [text, setText] = useState(String(value ?? defaultValue));
  const readAgain = useHandler(() => {
    const input = inputRef.current;
    if (input) setText(input.maskHelpers?.maskedModelValues.displayValue ?? input.getValue());
  });
  useValueChangeReaction(value, readAgain, { onMount: true });
  const handleOnChange: InputProps['onChange'] = (next, maskedValue, source) => {
    // The caller hears of the change before the text is read back.
    onChange?.(next, maskedValue, source);
    readAgain();
  };
  return { inputRef, text, readAgain, handleOnChange };
};
