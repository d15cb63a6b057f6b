import {
  Box,
  Input,
  type InputElementNative,
  type InputProps,
  Platform,
  type PlainColor,
  useDebouncedCallback,
  useValueChangeReaction,
} from '@component-factory/base';
import { ComposedElement, type ComposedElementProps } from '@component-factory/components';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { useChatInputTheme } from './chatInputTheme.ts';

/** With "camera" it is the brand's glyph, which the other properties may change. */
export type ChatInputIcon = ComposedElementProps & { type: string };

export type ChatInputHandle = {
  /** The text that stands in the field now, whether it was reported or not. */
  getValue: () => string;
  focus: () => void;
  blur: () => void;
  clear: () => void;
};

export type ChatInputProps = Pick<InputProps, 'testID' | 'placeholder' | 'autoFocus' | 'onFocus' | 'onBlur' | 'native' | 'web'> & {
  /** Replaces the text whenever it changes; the input keeps its text itself. */
  value?: string;
  /** Told the text once it has rested for `debounce` milliseconds. */
  onChange?: (text: string) => void;
  debounce?: number;
  icon?: ChatInputIcon;
  borderColor?: PlainColor;
  ref?: Ref<ChatInputHandle>;
};

const MAX_LINES = 5;
const AT_THE_END = { alignSelf: 'flex-end', ...(Platform.is('android') && { paddingBottom: 2 }) } as const;

const EndIcon = ({ type, icon, ...element }: ChatInputIcon) => {
  const { camera } = useChatInputTheme();
  const glyph = type === 'camera' ? { ...camera, ...icon, svgProps: { ...camera.svgProps, ...icon?.svgProps } } : icon;
  return (
    <Box styles={AT_THE_END}>
      <ComposedElement mode="full" size="xSmall" {...element} icon={glyph} />
    </Box>
  );
};

/** The field in which a customer writes to the assistant. */
export const ChatInput = ({ value, onChange, debounce, icon, borderColor, placeholder, native, web, ref, ...props }: ChatInputProps) => {
  const theme = useChatInputTheme();
  const input = useRef<InputElementNative>(null);
  const report = useDebouncedCallback((text: string) => onChange?.(text), debounce ?? theme.defaultDebounceTime);

  useValueChangeReaction(value, (next = '') => {
    report.cancel();
    input.current?.setNativeValue(next);
  });
  useImperativeHandle(
    ref,
    () => ({
      getValue: () => input.current?.getValue() ?? '',
      focus: () => input.current?.focus(),
      blur: () => input.current?.blur(),
      clear: () => input.current?.clear(),
    }),
    [],
  );

  return (
    <Box
      tabIndex={-1}
      accessibility={{ native: { accessible: false } }} // screen readers go to the input itself
      onPress={() => input.current?.focus()}
      styles={{ ...theme.container, ...(borderColor && { borderColor }) }}
    >
      <Input
        {...props}
        ref={input}
        defaultValue={value}
        placeholder={placeholder}
        web={{ name: placeholder, ...web }}
        onChange={report}
        maxNumberOfLines={native?.multiline ? MAX_LINES : 1}
        native={{ ...native, autoCorrect: true }}
        placeholderTextColor={theme.placeholderColor}
        appearance={theme.appearance}
        styles={theme.text}
      />
      {icon && icon.type !== 'none' && <EndIcon {...icon} />}
    </Box>
  );
};
