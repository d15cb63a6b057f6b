import { type ComponentRef, useRef } from 'react';
import { TextInput } from 'react-native';
import { INPUT_MASKS, type MaskDefinition } from '#masks/index.ts';
import { useColorToken } from '#theme/access/useColorToken.ts';
import { isAndroidWebview } from '#tools/isAndroidWebview.ts';
import { changeOf, type InputChange } from './changeOf';
import { checkIsMultiline } from './checkIsMultiline.ts';
import { readClipboard } from './readClipboard';
import type { InputProps } from './types.ts';
import { useInputHandle } from './useInputHandle.ts';
import { useInputText } from './useInputText.ts';
import { textInputARIAProps, useTextInputProps } from './useTextInputProps.ts';

const isMask = (mask: InputProps['mask']): mask is MaskDefinition => mask !== undefined && 'mask' in mask;

/** An Android web view doesn't keep to a length limit; there a mask takes its place. */
function chooseMask({ mask, maxLength, ...props }: InputProps): { mask?: MaskDefinition; maxLength?: number } {
  const given = isMask(mask) && !checkIsMultiline(props).isMultiline ? mask : undefined;
  if (maxLength === undefined || !isAndroidWebview()) return { mask: given, maxLength };
  if (given) console.warn('Your mask is not being applied due to a limitation on Android Webview.');
  return { mask: INPUT_MASKS.MAX_LENGTH(maxLength) };
}

/** The design system's text input. A mask keeps its text in shape. */
export function Input({
  ref,
  value,
  defaultValue,
  onChange,
  onRefused,
  onKeyPress,
  onPaste,
  onPress,
  onFocus,
  onBlur,
  native,
  ...props
}: InputProps) {
  const { mask, maxLength } = chooseMask(props);
  const text = useInputText({ mask, value, defaultValue, onChange, onRefused });
  const element = useRef<ComponentRef<typeof TextInput>>(null);
  const change = useRef<InputChange>(undefined);
  const toColor = useColorToken();
  const lines = useTextInputProps(props);
  useInputHandle(ref, element, text);

  const reportPaste = async (added: string) => {
    if (added.length > 1 && (await readClipboard()) === added) onPaste?.(added);
  };

  return (
    <TextInput
      ref={element}
      allowFontScaling={false}
      autoCorrect={false}
      underlineColorAndroid="transparent"
      value={text.shown}
      selection={text.selection}
      maxLength={maxLength}
      secureTextEntry={props.secureTextEntry}
      placeholder={props.placeholder}
      placeholderTextColor={toColor(props.placeholderTextColor)}
      selectionColor={toColor(props.selectionColor)}
      inputMode={props.inputMode}
      editable={props.editable}
      autoFocus={props.autoFocus}
      testID={props.testID}
      onChange={(event) => {
        change.current = changeOf(event);
      }}
      onChangeText={(next) => {
        if (onPaste && text.shown === '') void reportPaste(next);
        text.edit(next, change.current);
        change.current = undefined;
      }}
      onSelectionChange={({ nativeEvent }) => text.noteSelection(nativeEvent.selection)}
      onKeyPress={({ nativeEvent }) => onKeyPress?.(nativeEvent.key)}
      onPressOut={(event) => onPress?.({ native: event })}
      onFocus={(event) => onFocus?.({ native: event })}
      onBlur={(event) => {
        text.settle();
        onBlur?.({ native: event });
      }}
      {...lines}
      {...native}
      {...textInputARIAProps(props)}
      style={lines.style}
    />
  );
}
