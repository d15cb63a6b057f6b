/*
 * Turns the theme's record for input fields into the measures, colours and elements for one state.
 * The hook returns a function instead of a snapshot, so a caller can pass the state later; that
 * function changes only with the record.
 */
import { assertDefined, type ElementSizeKey, type InputFieldRecord, useThemeSelector } from '@component-factory/base';
import { useCallback } from 'react';
import { nearestSize } from '#look/index.ts';
import type { InputFieldStatusFlags, InputFieldThemeSnapshot } from '../types.ts';

type FieldState = { size: ElementSizeKey } & Partial<InputFieldStatusFlags>;

/**
 * An error hides read-only, and read-only hides disabled.
 */
const statusOf = ({ isError, isReadonly, isDisabled }: FieldState) => {
  if (isError) return 'error';
  if (isReadonly) return 'readonly';
  return isDisabled ? 'disabled' : 'default';
};
const interactionOf = ({ isFocused, isHover }: FieldState) => {
  if (isFocused) return 'focused';
  return isHover ? 'hover' : 'idle';
};

function takeSnapshot({ tokens }: InputFieldRecord, state: FieldState): InputFieldThemeSnapshot {
  // A read-only, hovered field without text takes `color.readonly.hover.empty`; if it is focused
  // too, `focused` replaces `hover`. These entries are laid over the default colours, so they need
  // to name only what differs.
  const changes = tokens.color[statusOf(state)][interactionOf(state)][state.isFilled ? 'filled' : 'empty'];
  return {
    size: nearestSize(tokens.size, state.size) ?? tokens.size.xxxLarge,
    color: { ...tokens.defaultColors, ...changes },
    elements: tokens.elements,
  };
}

/** Gives the measures, colours and glyphs of a field in a state. */
export function useInputFieldTheme(): (state: FieldState) => InputFieldThemeSnapshot {
  const record = useThemeSelector(({ inputField }) => inputField);
  assertDefined(record, 'The theme of input fields');
  return useCallback((state) => takeSnapshot(record, state), [record]);
}
