import type { ComponentRef, Ref } from 'react';
import type { BlurEvent, FocusEvent, GestureResponderEvent, TextInput, TextInputProps } from 'react-native';
import type { MaskDefinition, MaskedValues } from '#masks/index.ts';
import type { StyleRecord } from '#styles/types.ts';
import type { ColorValue, TypographyAppearance } from '#theme/tokens.ts';

/** A customer's edit, or a call through the input's reference. */
export type ChangeSource = 'input' | 'ref';

export type InputProps = {
  /** A number is only for amounts; as text "1.234" it would be read as it is written. */
  value?: string | number;
  defaultValue?: string | number;
  mask?: MaskDefinition | Record<string, never>;
  /** With a mask: the text without its formatting, and as it is shown. */
  onChange?: (value: string, maskedValue: string | undefined, source: ChangeSource) => void;
  /** Told what the input holds again where its owner didn't take a change over. */
  onRefused?: (value: string, maskedValue: string | undefined) => void;
  onKeyPress?: (key: string) => void;
  /** Told when text is pasted into the empty input. */
  onPaste?: (text: string) => void;
  onPress?: (event: { native: GestureResponderEvent }) => void;
  onFocus?: (event: { native: FocusEvent }) => void;
  onBlur?: (event: { native: BlurEvent }) => void;
  /** Told the height of an input that grows. */
  onContentSizeChange?: (height: number) => void;
  appearance?: TypographyAppearance;
  styles?: StyleRecord;
  /** A fixed number of lines. */
  numberOfLines?: number;
  /** The number of lines that the input grows to. */
  maxNumberOfLines?: number;
  /** What screen readers are told; without it, whatever can't be edited counts as disabled. */
  disabled?: boolean;
  placeholderTextColor?: ColorValue;
  selectionColor?: ColorValue;
  /** Further properties of the platform's input; a style among them is ignored. */
  native?: TextInputProps;
  web?: { name?: string };
  ref?: Ref<InputElementNative>;
} & Pick<TextInputProps, 'maxLength' | 'secureTextEntry' | 'placeholder' | 'inputMode' | 'editable' | 'autoFocus' | 'testID'>;

export type MaskHelpers = {
  readonly maskedModelValues: MaskedValues;
  /** What the input would hold for a text. */
  resolve: (text: string) => MaskedValues;
  updateCursor: (position: number) => void;
  /** Moves the caret to the nearest position where typing is possible. */
  alignCursor: () => void;
};

/** What the input's reference receives. */
export type InputElementNative = {
  readonly element: ComponentRef<typeof TextInput> | null;
  readonly isActive: boolean;
  /** Only with a mask. */
  readonly maskHelpers?: MaskHelpers;
  /** The text without its mask. */
  getValue: () => string;
  /** Changes the text and reports it. */
  updateValue: (text: string) => void;
  /** Changes the text without a report; an input with a `value` goes on showing that. */
  setNativeValue: (text: string) => void;
  clear: () => void;
  select: (start: number, end?: number) => void;
  focus: () => void;
  blur: () => void;
  /** Inputs of a phone follow their caret by themselves. */
  scrollToEnd: () => void;
};
