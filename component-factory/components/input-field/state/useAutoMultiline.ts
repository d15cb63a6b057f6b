/*
 * Remembers whether a one-line field was switched to many lines, and opens the new line when that
 * happens. `setMultiline` only changes the state; the reaction to that change then edits the text
 * and focuses the input.
 */
import { type InputElementNative, useHandler, useValueChangeReaction } from '@component-factory/base';
import { type RefObject, useState } from 'react';
import type { InputFieldValue, PreparedInputFieldProps } from '../types.ts';

type Options = {
  inputElement: RefObject<InputElementNative | null>;
  value?: InputFieldValue;
  props: Pick<PreparedInputFieldProps, 'mask'>;
};

/** Lets a field of one line take many: it then starts its second line. */
export function useAutoMultiline({ inputElement, value, props }: Options) {
  const [forceMultiline, setForceMultiline] = useState(false);
  const setMultiline = useHandler((isMultiline: boolean) => {
    // A masked field keeps its state whatever is asked.
    if (!props.mask) setForceMultiline(isMultiline);
  });
  useValueChangeReaction(forceMultiline, (isForced) => {
    const input = inputElement.current;
    if (!isForced || !input) return;
    const text = String(value ?? input.getValue());
    // 'ab' becomes 'ab\n', but 'ab\n' stays, so no second break is added.
    input.updateValue(text.endsWith('\n') ? text : `${text}\n`);
    input.focus();
  });
  return { forceMultiline, setMultiline };
}
