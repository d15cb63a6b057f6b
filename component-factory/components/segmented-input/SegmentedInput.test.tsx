/*
 * Checks how typed, pasted and overtyped text becomes a code of digits. `draw` mounts the entry
 * under an owner that keeps the value in state, so a code that is told comes back as a prop. The
 * tests send whole field texts through `enter` and compare the codes and texts collected on the
 * way. Where a complete code is typed over, the focus event has to come first, since it arms the
 * replacement.
 */
import { fireEvent, render } from '@testing-library/react-native';
import { act, useState } from 'react';
import { inAurelle as wrapper } from '#testing/inTheme.tsx';
import { SegmentedInput, type SegmentedInputProps } from './index.ts';

const draw = async (props: SegmentedInputProps = {}) => {
  const codes: string[] = [];
  const texts: string[] = [];
  const Owner = () => {
    const [value, setValue] = useState('');
    const onChange = (code: string) => {
      codes.push(code);
      setValue(code);
    };
    // Reads `value` from the drawing it was made in, so each record shows which code the owner
    // held when the text was told.
    const inputFieldProps = { onChangeValue: (text: string) => texts.push(`${text} at ${value}`) };
    return <SegmentedInput length={4} name="Code" {...props} value={value} onChange={onChange} inputFieldProps={inputFieldProps} />;
  };
  const view = await render(<Owner />, { wrapper });
  return { ...view, codes, texts, enter: (text: string) => fireEvent.changeText(view.getByLabelText('Code'), text) };
};

test('it holds as many characters as it has cells, and tells the whole text once its owner knows the code', async () => {
  const { enter, codes, texts, queryByText } = await draw();
  await enter('1');
  await enter('12 34');
  await enter('12345');
  // The third edit, 12345, is cut to 1234 and equals the code before it: no code is told, but the
  // text still is.
  expect(codes).toEqual(['1', '1234']);
  expect(texts).toEqual(['1 at 1', '1234 at 1234', '12345 at 1234']);
  expect(queryByText('4', { includeHiddenElements: true })).toBeOnTheScreen();
});

test('a secret one writes nothing into its cells', async () => {
  const { enter, getByLabelText, queryByText } = await draw({ secureTextEntry: true });
  await enter('98');
  expect(getByLabelText('Code').props.secureTextEntry).toBe(true);
  // The cells are hidden from screen readers; without the option the query would find nothing even
  // if they showed the digits.
  expect(queryByText(/[98]/, { includeHiddenElements: true })).toBeNull();
});

test.each([
  ['a pasted sentence', ['O seu código de 50 € é 4321.'], ['4321']],
  ['no letters', ['1a', 'b2'], ['1', '2']],
  ['a whole code after another one', ['1234', '12344321'], ['1234', '4321']],
])('%s', async (_, typed, expected) => {
  const { enter, codes } = await draw();
  for (const text of typed) await enter(text);
  expect(codes).toEqual(expected);
});

test('a complete code that is touched again is typed over, digit by digit', async () => {
  const { enter, codes, getByLabelText } = await draw();
  await enter('1234');
  await fireEvent(getByLabelText('Code'), 'focus');
  // `1234x` adds no digit, so the replacement stays armed; `12345` then adds 5, which begins the
  // new code alone.
  for (const text of ['1234x', '12345', '56']) await enter(text);
  expect(codes).toEqual(['1234', '5', '56']);
});

/** The text of a phone that is typed on, key by key, before any code reaches it. */
test.each([
  ['in the middle of drawing', '123', '456'],
  ['with the first digit of the old code', '123', '145'],
  ['of a single digit', '111', '111'],
])('a code typed over by a hand that is faster than the answers, %s', async (_, old, next) => {
  const { enter, codes, getByLabelText } = await draw({ length: 3 });
  await enter(old);
  await fireEvent(getByLabelText('Code'), 'focus');
  let text = old;
  // The field's text grows on from the old code: after 123, the texts 1234, 12345 and 123456 must
  // give 4, 45 and 456.
  for (const digit of next) await enter((text += digit));
  expect(codes).toEqual([old, next.slice(0, 1), next.slice(0, 2), next]);
});

test.each([
  ['a digit taken back', ['1234', '123'], ['4', '']],
  ['a letter before it', ['123x', '123x4', '123x45'], ['4', '45']],
  ['the second digit, when the first has arrived', ['1231', '12', '124'], ['1', '12', '124']],
])('over 123, %s', async (_, texts, expected) => {
  const { enter, codes, getByLabelText } = await draw({ length: 3 });
  await enter('123');
  await fireEvent(getByLabelText('Code'), 'focus');
  for (const text of texts) await enter(text);
  expect(codes.slice(1)).toEqual(expected);
});

test('several keys that arrive at once', async () => {
  const { codes, getByLabelText, enter } = await draw({ length: 3 });
  await enter('123');
  await fireEvent(getByLabelText('Code'), 'focus');
  const { onChangeText } = getByLabelText('Code').props as { onChangeText: (text: string) => void };
  // One handler gets all three texts with no drawing between them, so its `value` and `isReplaced`
  // stay old. The entry's ref, updated in each call, is what turns 4 into 45 and 456 instead of
  // beginning anew.
  await act(async () => ['1234', '12345', '123456'].forEach(onChangeText));
  expect(codes.at(-1)).toBe('456');
});
