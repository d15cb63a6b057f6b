import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { act, createRef, Profiler, useLayoutEffect, useState } from 'react';
import { INPUT_MASKS } from '#masks/index.ts';
import { TestProvider } from '#theme/TestProvider.tsx';
import { Input } from './Input.tsx';
import type { InputElementNative, InputProps } from './types.ts';

const dots = () => INPUT_MASKS.CURRENCY_BASE({ thousandsSeparator: '.', max: 9_999_999 });
const draw = (props: InputProps) => render(<Input testID="input" {...props} />, { wrapper: TestProvider });
const input = () => screen.getByTestId('input');
const shown = () => input().props.value as string;

test('typing reports the plain number, the shown text and its source', async () => {
  const onChange = jest.fn();
  await draw({ mask: dots(), onChange });
  await userEvent.type(input(), '1234,5');
  expect(shown()).toBe('1.234,5');
  expect(onChange).toHaveBeenLastCalledWith('1234.5', '1.234,5', 'input');
});

/** A key as a phone tells it, with its own text, which the mask's may not have replaced yet. */
const tellKey = async (text: string, caret = text.length) => {
  await fireEvent(input(), 'change', { nativeEvent: { selection: { start: caret, end: caret } } });
  await fireEvent.changeText(input(), text);
};
test.each([
  ['digits', ['1234', '1.2345', '1.23456'], '123.456'],
  ['cents', ['1500', '1.5000', '1.5000,', '1.5000,5'], '15.000,5'],
  ['deletions', ['12345', '12.34', '12.3'], '123'],
  ['a new amount after as many deletions as there were digits', ['6.347', '6.34', '6.3', '6.', '6', '65'], '5'],
  ['a cent too many that is deleted at once', ['1234,56', '1234,567', '1234,56'], '1.234,56'],
])('keys that are pressed faster than the phone draws are all counted: %s', async (_, told, expected) => {
  await draw({ mask: dots() });
  for (const text of told) await tellKey(text);
  expect(shown()).toBe(expected);
});

test('an amount can be pasted over a selected one that begins alike', async () => {
  await draw({ mask: dots() });
  await tellKey('1');
  await fireEvent(input(), 'selectionChange', { nativeEvent: { selection: { start: 0, end: 1 } } });
  await tellKey('1.234,56');
  expect(shown()).toBe('1.234,56');
});

test('a digit that was typed over selected ones can be deleted again, also where the platform tells its caret first', async () => {
  await draw({ mask: INPUT_MASKS.DATE_CUSTOM({ pattern: 'DD/MM/YYYY' }), defaultValue: '12/03/2026' });
  const tellCaret = (start: number, end = start) => fireEvent(input(), 'selectionChange', { nativeEvent: { selection: { start, end } } });
  await tellCaret(7, 9);
  await tellCaret(9);
  await tellKey('12/03/276', 8);
  await tellCaret(8);
  await tellKey('12/03/26', 7);
  expect(shown()).toBe('12/03/26');
});

test('a key after a refused paste counts, also where the platform tells its caret first', async () => {
  await draw({ mask: dots() });
  for (const text of ['99', '9912/03/2026']) await tellKey(text);
  await fireEvent(input(), 'selectionChange', { nativeEvent: { selection: { start: 3, end: 3 } } });
  await tellKey('991');
  expect(shown()).toBe('991');
});

test('a text without a mask is reported as it is', async () => {
  const onChange = jest.fn();
  const ref = createRef<InputElementNative>();
  await draw({ ref, mask: {}, onChange });
  await fireEvent.changeText(input(), 'a');
  expect(onChange.mock.calls).toEqual([['a', undefined, 'input']]);
  expect(ref.current?.getValue()).toBe('a');
});

type Stored = string | number;
const store: Record<string, (unmasked: string, masked?: string) => Stored> = {
  'a number': (unmasked) => Number(unmasked),
  'a plain number text': (unmasked) => unmasked,
  'the shown text': (_unmasked, masked = '') => masked,
};
test.each(Object.keys(store))('an owner that keeps %s doesn’t disturb typing', async (kind) => {
  const Owner = () => {
    const [value, setValue] = useState<Stored>(kind === 'a number' ? 0 : '');
    return (
      <Input
        testID="input"
        mask={{ ...dots(), decimalScale: 3 }}
        value={value || ''}
        onChange={(unmasked, masked) => setValue(store[kind]!(unmasked, masked))}
      />
    );
  };
  await render(<Owner />, { wrapper: TestProvider });
  await userEvent.type(input(), '1,055');
  expect(shown()).toBe('1,055');
  await userEvent.clear(input());
  await userEvent.type(input(), '1000,05');
  expect(shown()).toBe('1.000,05');
});

test.each([{ mask: dots() }, {}])('an owner that hears of a key one drawing late gets no older text written back: %j', async (props) => {
  const drawn: string[] = [];
  const Owner = () => {
    const [typed, setTyped] = useState('');
    const [value, setValue] = useState('');
    useLayoutEffect(() => setValue(typed), [typed]);
    return (
      <Profiler id="owner" onRender={(_id, phase) => phase === 'mount' || drawn.push(shown())}>
        <Input testID="input" {...props} value={value} onChange={setTyped} />
      </Profiler>
    );
  };
  await render(<Owner />, { wrapper: TestProvider });
  for (const text of ['1', '12', '125']) await fireEvent.changeText(input(), text);
  expect(drawn.filter((text, index) => text !== drawn[index - 1])).toEqual(['1', '12', '125']);
});

test('a new value is shown without a report; the default value only starts an input', async () => {
  const onChange = jest.fn();
  const { rerender } = await draw({ mask: dots(), defaultValue: 12.5, onChange });
  expect(shown()).toBe('12,5');
  await rerender(<Input testID="input" mask={dots()} value="1.234,56" defaultValue={12.5} onChange={onChange} />);
  expect(shown()).toBe('1.234,56');
  expect(onChange).not.toHaveBeenCalled();
});

test('the reference changes the text, with a report or without', async () => {
  const onChange = jest.fn();
  const ref = createRef<InputElementNative>();
  await draw({ ref, mask: dots(), onChange });

  await act(async () => ref.current?.updateValue('1234.5'));
  expect(onChange).toHaveBeenLastCalledWith('1234.5', '1.234,5', 'ref');
  expect(ref.current?.maskHelpers?.maskedModelValues).toMatchObject({ displayValue: '1.234,5', typedValue: 1234.5 });
  await act(async () => ref.current?.setNativeValue('7'));
  expect([shown(), onChange.mock.calls.length]).toEqual(['7', 1]);
  await act(async () => ref.current?.clear());
  expect([shown(), onChange.mock.lastCall]).toEqual(['', ['', '', 'ref']]);
});

test('the reference keeps its handle, so it can be state', async () => {
  const handles: (InputElementNative | null)[] = [];
  const Owner = () => {
    const [handle, setHandle] = useState<InputElementNative | null>(null);
    handles.push(handle);
    return <Input testID="input" ref={setHandle} mask={dots()} />;
  };
  await render(<Owner />, { wrapper: TestProvider });
  await userEvent.type(input(), '12');
  expect(new Set(handles).size).toBe(2);
  expect(handles.at(-1)?.getValue()).toBe('12');
});

test('an Android web view gets a plain limit in place of the mask', async () => {
  jest.replaceProperty(globalThis, 'navigator', { userAgent: 'Mozilla/5.0 (Linux; Android 14; Pixel 8; wv) Chrome/130' } as Navigator);
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  await draw({ mask: dots(), maxLength: 5 });
  await fireEvent.changeText(input(), '1234567');
  expect([shown(), input().props.maxLength]).toEqual(['12345', undefined]);
  expect(warn).toHaveBeenCalledWith('Your mask is not being applied due to a limitation on Android Webview.');
  jest.restoreAllMocks();
});

test('leaving the input tidies the amount up', async () => {
  await draw({ mask: dots() });
  await fireEvent.changeText(input(), '12,');
  await fireEvent(input(), 'blur');
  expect(shown()).toBe('12');
});

test('an input of several lines has no mask and a height by its lines', async () => {
  await draw({ mask: dots(), numberOfLines: 3 });
  await fireEvent.changeText(input(), 'Ana\nRui');
  expect(shown()).toBe('Ana\nRui');
  const { lineHeight, height } = input().props.style as { lineHeight: number; height: number };
  expect(height).toBe(3 * lineHeight);
});

test.each<[string, InputProps['value'], string, string]>([
  ['keeps its amount', 12, '128', '12'],
  ['keeps its amount when the field is emptied', 12, '', '12'],
  ['holds nothing for a lone zero', '', '0', '0'],
  ['holds nothing for the start of a small amount', 0, '0,', '0,'],
])('an owner that %s', async (_, value, typed, expected) => {
  await draw({ mask: dots(), value });
  await fireEvent.changeText(input(), typed);
  expect(shown()).toBe(expected);
});
