import { resolveMask } from '@component-factory/base';
import { useEffect, useState } from 'react';
import { InputFieldContext } from '#input-field/index.ts';

/** The text that the field shows, for what is drawn after it; `readAgain` is for when the mask may have tidied it up. */
export function useShownText() {
  const { inputRef, props, onChangeObserver } = InputFieldContext.useInputFieldContext();
  const value = InputFieldContext.useInputFieldValue();
  const { mask, defaultValue } = props;
  const [text, setText] = useState(() => {
    const first = value ?? defaultValue ?? '';
    return mask ? resolveMask(first, mask).displayValue : String(first);
  });
  const [readAgain] = useState(() => () => {
    const input = inputRef.current;
    if (input) setText(input.maskHelpers?.maskedModelValues.displayValue ?? input.getValue());
  });
  useEffect(() => {
    const subscription = onChangeObserver.subscribe(readAgain);
    return () => subscription.unsubscribe();
  }, [onChangeObserver, readAgain]);
  // The field's owner may have refused what was typed.
  useEffect(readAgain, [readAgain, text, value]);
  return { text: mask || value === undefined ? text : String(value), readAgain };
}
