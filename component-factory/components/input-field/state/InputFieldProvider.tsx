/*
 * Gathers what the parts of an input field share and provides it through two contexts. Props are
 * merged with their defaults first; from them and the focus, hover and fill states come the
 * status, then the theme's sizes and colours, then the flags that depend on both. The controlled
 * `value` travels in a context of its own, apart from the kept main one, so a part that shows the
 * text must read it there.
 */
import {
  createSubject,
  type InputElementNative,
  InputUtils,
  type StyleRecord,
  useTypography,
  useValueChangeReaction,
} from '@component-factory/base';
import { type ReactNode, type Ref, type RefObject, useId, useRef, useState } from 'react';
import { useControlStatus } from '#control-status/index.ts';
import type {
  InputFieldChange,
  InputFieldContextValue,
  InputFieldFlags,
  InputFieldHandle,
  InputFieldProps,
  InputFieldThemeSnapshot,
} from '../types.ts';
import { isFilled } from './createFieldHandle.ts';
import { fieldFlags, statusFlags } from './fieldFlags.ts';
import { InputFieldContext, InputFieldValueContext } from './InputFieldContext.ts';
import { prepareProps } from './prepareProps.ts';
import { useAutoMultiline } from './useAutoMultiline.ts';
import { useFieldHandlers } from './useFieldHandlers.ts';
import { useInputFieldTheme } from './useInputFieldTheme.ts';
import { useKept, useKeptProps } from './useKept.ts';

export type InputFieldProviderProps = InputFieldProps & {
  ref?: Ref<InputFieldHandle>;
  /** Defaults of this kind of field. */
  defaultProps?: Partial<InputFieldProps>;
  children: (field: InputFieldContextValue) => ReactNode;
};

/** Whether the field shows a text. A masked one may show more than its owner holds, such as a lone "0". */
function useHasValue(
  { value, defaultValue }: Pick<InputFieldProps, 'value' | 'defaultValue'>,
  isMasked: boolean,
  input: RefObject<InputElementNative | null>,
) {
  // Starts from the given value, or from the default of an uncontrolled field.
  const [hasValue, setHasValue] = useState(() => isFilled(value ?? defaultValue));
  const [seen, setSeen] = useState(value);
  // Setting state while rendering makes React render again at once, before the children, so none
  // of them sees the new value with the old `hasValue`.
  if (!Object.is(seen, value)) {
    setSeen(value);
    setHasValue(isFilled(value));
  }
  // The owner may have refused what was typed.
  useValueChangeReaction([hasValue, value], () => {
    // What the input really displays decides: if typing set `hasValue` but the owner kept its
    // value empty, this takes it back. Without mask helpers the state stays as it is.
    const shown = input.current?.maskHelpers?.maskedModelValues.displayValue;
    if (shown !== undefined) setHasValue(isFilled(shown));
  });
  // A controlled field without a mask is judged by its value directly; the state serves
  // uncontrolled and masked ones.
  return [value === undefined || isMasked ? hasValue : isFilled(value), setHasValue] as const;
}

const useTextStyle = ({ size, color }: InputFieldThemeSnapshot, { isInline, isFilled: hasText }: InputFieldFlags): StyleRecord => {
  // An empty inline field has the regular weight, any other the theme's. Family and weight are
  // then both taken from `useTypography`, so that they fit each other.
  const fontWeight = isInline && !hasText ? 400 : size.contentFontWeight;
  const { fontFamily, fontWeight: faceWeight } = useTypography({ fontWeight });
  return { fontFamily, fontWeight: faceWeight, fontSize: size.contentFontSize, lineHeight: size.contentSize, color: color.inputColor };
};

/** Holds a field's state and hands it to the parts that it is built of. While a text is typed they all stay as they are, but for those that show it. */
export const InputFieldProvider = ({ ref, defaultProps, children, value, ...given }: InputFieldProviderProps) => {
  const [defaultValue] = useState(given.defaultValue); // later ones change nothing
  // `value` was split off above, so typing in a controlled field doesn't alter these props.
  const rawProps = useKeptProps({ ...given, defaultValue });
  const settings = prepareProps(rawProps, defaultProps);
  const inputId = useId();
  const inputRef = useRef<InputElementNative>(null);
  // The initialiser runs once, so observers and handlers share one subject for the field's
  // lifetime.
  const [onChangeObserver] = useState(() => createSubject<InputFieldChange>());
  const [isFocused, setFocused] = useState(false);
  const [hasValue, setHasValue] = useHasValue({ value, defaultValue }, settings.mask !== undefined, inputRef);
  const { forceMultiline, setMultiline } = useAutoMultiline({ inputElement: inputRef, value, props: settings });
  const { isMultiline, multilineProps } = InputUtils.checkIsMultiline(settings, forceMultiline);

  const interaction = useControlStatus({ disabled: !settings.editable || settings.disabled || settings.readOnly });
  const status = statusFlags(settings, { isFilled: hasValue, isFocused, isHover: interaction.status === 'hover' });
  // Must stand between its neighbours: the theme is chosen by the status, and the flags need the
  // sizes that come out of it.
  const themeSnapshot = useInputFieldTheme()({ ...status, size: settings.size });
  const flags = fieldFlags(settings, status, themeSnapshot.size, { isControlled: value !== undefined, isMultiline, hasValue });
  const placeholder = flags.shouldUseLabelAsThePlaceholder ? settings.label : settings.placeholder;
  // The order matters: the multiline props override the settings, and a label that serves as
  // placeholder overrides both.
  const props = { ...settings, ...multilineProps, placeholder };

  const context = useKept<InputFieldContextValue>({
    inputId,
    inputRef,
    onChangeObserver,
    themeSnapshot,
    rawProps,
    props,
    flags,
    styles: { input: useTextStyle(themeSnapshot, flags) },
    interaction: { ...interaction, flags: status },
    handlers: useFieldHandlers({ inputRef, value, props, flags, setFocused, setHasValue, setMultiline, onChangeObserver }, ref),
  });
  return (
    <InputFieldContext value={context}>
      <InputFieldValueContext value={value}>{children(context)}</InputFieldValueContext>
    </InputFieldContext>
  );
};
