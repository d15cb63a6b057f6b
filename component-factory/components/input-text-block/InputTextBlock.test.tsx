/*
 * Draws the whole block in a theme and checks it from outside: the hidden text that sets the
 * width, the character counter, and what stands at the end. Text reaches the field as a value, a
 * default or typed input, with and without a mask. One test also guards the cost of typing, by
 * counting how often a reader of the field's context is drawn.
 */
import { INPUT_MASKS } from '@component-factory/base';
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { InputFieldContext } from '#input-field/index.ts';
import { inAurelle as wrapper } from '#testing/inTheme.tsx';
import { InputTextBlock, type InputTextBlockProps } from './index.ts';

const draw = (props: InputTextBlockProps = {}) => render(<InputTextBlock testID="input" {...props} />, { wrapper });
/**
 * Looked up anew at each call, so that assertions see the props of the latest draw.
 */
const input = () => screen.getByTestId('input');
/** The texts that the eye doesn't see; the first makes the room. */
const room = () => screen.getAllByText(/./, { includeHiddenElements: true })[0];
/**
 * Shows thousands with a point and decimals with a comma: 1234.5 becomes "1.234,5".
 */
const amount = () => INPUT_MASKS.CURRENCY_BASE({ thousandsSeparator: '.' });

// The rows follow the order of choice in `TextRoom`: the text or its dots, then the placeholder,
// then "0". Spaces are expected back as non-breaking ones.
test.each<[string, InputTextBlockProps, string]>([
  ['its text, with room for spaces', { value: 'My vault ' }, 'My\u00A0vault\u00A0'],
  ['its first text', { defaultValue: 'vault' }, 'vault'],
  ['its amount as it is shown', { value: 1234.5, mask: amount() }, '1.234,5'],
  ['its placeholder', { placeholder: 'Name' }, 'Name'],
  ['a figure', { value: '' }, '0'],
  ['as many dots as the secret is long', { defaultValue: '1234', secureTextEntry: true }, '••••'],
])('the block is as wide as %s', async (_, props, text) => {
  await draw(props);
  expect([room()?.props.children, room()?.props['aria-hidden']]).toEqual([text, true]);
});

test('the block grows with what is typed, tidied up or given by its owner', async () => {
  const { rerender } = await draw({ mask: amount(), useMaskedValue: true });
  // `type` leaves the input when it is done, and that blur makes the block read the text again;
  // the trailing comma has gone by then.
  await userEvent.type(input(), '1234,');
  expect(room()).toHaveTextContent('1.234');
  // The field had no `value` until now, so this also covers a number that comes from the owner:
  // 9876 has to pass through the mask before it sets the width.
  await rerender(<InputTextBlock testID="input" mask={amount()} value={9876} />);
  expect([room()?.props.children, input().props.value]).toEqual(['9.876', '9.876']);
});

test('typing draws input, room and counter again, and nothing else', async () => {
  const onDraw = jest.fn();
  const Probe = () => {
    // Reading the context ties the probe to it: if typing changed the context's value, React would
    // draw the probe again.
    InputFieldContext.useInputFieldContext();
    onDraw();
    return null;
  };
  const Owner = () => {
    const [value, setValue] = useState('v');
    return (
      <InputTextBlock
        testID="input"
        value={value}
        onChange={(text) => setValue(text)}
        suffix="EUR"
        showCharacterCounter
        infoMessage={[<Probe key="probe" />]}
      />
    );
  };
  await render(<Owner />, { wrapper });
  // Forgets the draws of mounting, so that only those caused by typing count.
  onDraw.mockClear();
  await fireEvent.changeText(input(), 'vault');
  expect([room()?.props.children, screen.getByText('5')]).toEqual(['vault', expect.anything()]);
  expect(onDraw).not.toHaveBeenCalled();
});

test.each<[string, InputTextBlockProps, string | null]>([
  ['of the text', {}, '5'],
  ['and the most that there can be', { maxLength: 24 }, '5/24'],
  ['never of an amount', { maxLength: 24, mask: amount() }, null],
])('it counts the characters %s', async (_, props, count) => {
  await draw({ ...props, showCharacterCounter: true });
  await fireEvent.changeText(input(), '12345');
  // An unlimited count is a number among the children, hence `toString`; a missing counter gives
  // null.
  expect(screen.queryByText(/^5(\/24)?$/)?.props.children.toString() ?? null).toBe(count);
});

test.each<[string, InputTextBlockProps, [own: boolean, edit: boolean, clear: boolean]]>([
  ['the edit icon', {}, [false, true, false]],
  ['the caller’s element', { customEndElement: <Text>own</Text> }, [true, false, false]],
  ['nothing', { showDefaultActionElement: false }, [false, false, false]],
  ['nothing when it can’t be edited', { editable: false, customEndElement: <Text>own</Text> }, [false, false, false]],
  ['the clear button when it is to stay', { showDefaultActionElement: false, forceClearButtonState: true }, [false, false, true]],
])('behind the text stands %s', async (_, props, expected) => {
  await draw({ defaultValue: 'vault', ...props });
  const clear = () => screen.queryByRole('button', { name: 'Limpar' }) !== null;
  const stands = [
    screen.queryByText('own') !== null,
    screen.queryByTestId('cf-icon-edit', { includeHiddenElements: true }) !== null,
    clear(),
  ];
  expect(stands).toEqual(expected);
  // Focus brings the clear button in place of whatever stood there, as the field has text; only
  // the field that can't be edited stays without it.
  await fireEvent(input(), 'focus');
  expect(clear()).toBe(props.editable !== false);
});
