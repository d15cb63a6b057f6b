import { Box, type ElementSizeKey, Input, Platform, type SxSpace, useValueChangeReaction } from '@component-factory/base';
import { range } from 'es-toolkit';
import { useLayoutEffect, useRef, useState } from 'react';
import type { TextInputProps } from 'react-native';
import { Cell } from './Cell.tsx';

export type SegmentedInputProps = {
  /** The number of cells; without it there is nothing to enter. */
  length?: number;
  gap?: SxSpace;
  value?: string;
  /** Told each new code, as far as it is entered. One that was complete when the entry got the focus is typed over. */
  onChange?: (code: string) => void;
  onFocus?: () => void;
  /** What stands over each cell. */
  renderLabel?: (index: number) => string | number;
  /** What screen readers call the entry; else its labels. */
  name?: string;
  secureTextEntry?: boolean;
  size?: ElementSizeKey;
  inputFieldProps?: {
    native?: Omit<TextInputProps, 'style'> & { size?: ElementSizeKey };
    /** For web pages only. */
    web?: object;
    /** Told the whole text that was typed, pasted or filled in, also one that is too long. */
    onChangeValue?: (text: string) => void;
  };
};

/** The digits of a text, or the one code in a sentence that has other numbers too. */
const readCode = (text: string, length: number): string =>
  text.split(/\D+/).find((digits) => digits.length === length) ?? text.replaceAll(/\D/g, '');

/** What the phone told last, and the code that came of it. */
type Entry = { told: string; code: string };

/** The code after an edit. A phone that was typed on before the code reached it still edits what it told last. */
const editCode = (text: string, { told, code }: Entry): string => {
  if (text !== told && text.startsWith(told)) return code + text.slice(told.length);
  const isDigitOfCode = text.slice(0, -1) === code;
  return text === told.slice(0, -1) && !isDigitOfCode ? code.slice(0, -1) : text;
};

const ANDROID_9 = 28;
/** Where the caret is hidden, Android offers no menu to paste from; its colour is none anyway, but for Android 9, which can't change it. */
const CARET = { caretHidden: !Platform.is('android') || Platform.version === ANDROID_9 };
/** It takes the touches and the keyboard for all cells, and is never seen. */
const UNSEEN = { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%', color: 'transparent' } as const;

/** A short code, each digit in a cell of its own. */
export const SegmentedInput = ({
  length = 0,
  gap = 's4',
  value = '',
  onChange,
  onFocus,
  renderLabel,
  secureTextEntry = false,
  size = 'medium',
  inputFieldProps,
  ...props
}: SegmentedInputProps) => {
  const { size: fieldSize = size, ...native } = inputFieldProps?.native ?? {};
  const [isFocused, setFocused] = useState(false);
  const [entered, setEntered] = useState(value);
  /** The next digit begins anew. */
  const [isReplaced, setReplaced] = useState(false);
  // After the drawing, when the owner knows the code that `onChange` told.
  useValueChangeReaction(entered, (text) => inputFieldProps?.onChangeValue?.(text));
  const last = useRef<Entry>({ told: value, code: value });
  useLayoutEffect(() => {
    if (last.current.code !== value) last.current = { told: value, code: value };
  });
  if (length === 0) return null;

  const enter = (told: string) => {
    const previous = last.current.code;
    const text = editCode(told, last.current);
    const added = readCode(text.startsWith(previous) ? text.slice(previous.length) : text, length);
    const isBegun = isReplaced && previous === value && added;
    const digits = added.length >= length || isBegun ? added : readCode(text, length);
    const code = digits.slice(0, length);
    last.current = { told, code };
    setEntered(digits);
    if (code === previous) return;
    setReplaced(false);
    onChange?.(code);
  };
  const cells = range(length).map((index) => ({ character: value[index], label: renderLabel?.(index) }));
  const { name = cells.map(({ label }) => label).join(' ') } = props;
  const next = isReplaced ? 0 : Math.min(value.length, length - 1);
  return (
    <Box styles={{ position: 'relative', flexShrink: 1 }}>
      <Box styles={{ flexShrink: 1 }} sx={{ gap }} native={{ 'aria-hidden': true }}>
        {cells.map(({ character, label }, index) => (
          <Cell
            // oxlint-disable-next-line react/no-array-index-key -- a cell is known by its place
            key={index}
            size={size}
            fieldSize={fieldSize}
            character={character}
            isSecret={secureTextEntry}
            isFocused={isFocused && index === next}
            label={label}
          />
        ))}
      </Box>
      <Input
        value={value}
        onChange={enter}
        secureTextEntry={secureTextEntry}
        styles={UNSEEN}
        selectionColor="transparent"
        web={{ name }}
        onFocus={() => {
          setFocused(true);
          setReplaced(value.length === length);
          onFocus?.();
        }}
        onBlur={() => setFocused(false)}
        native={{ ...native, ...CARET, selection: { start: value.length, end: value.length } }}
      />
    </Box>
  );
};
