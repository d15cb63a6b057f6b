/*
 * Checks the block as a user meets it: the text's room and counter, the button that clears it, and
 * the messages below. The block is drawn through `InputTextBlock.V1` in a theme, and the messages
 * also on their own.
 */
import { INPUT_MASKS, type InputElementNative } from '@component-factory/base';
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { createRef } from 'react';
import { AurelleIconSet } from '@component-factory/icons';
import { InputTextBlock } from '#input-text-block/index.ts';
import { inAurelle as wrapper } from '#testing/inTheme.tsx';
import { AdditionalInfo, type AdditionalInfoProps, type InputTextBlockV1Props } from './index.ts';

/**
 * `testID` comes before the given properties, so a test could replace it.
 */
const draw = (props: InputTextBlockV1Props = {}) => render(<InputTextBlock.V1 testID="input" {...props} />, { wrapper });
const input = () => screen.getByTestId('input');
/** The hidden text that the input lies over. */
const room = () => screen.getAllByText(/./, { includeHiddenElements: true })[0]?.props.children;

test('it is as wide as the text that it shows, and counts it', async () => {
  // The counter goes by the shown text: 1234.5 becomes '1.234,5', which is 7 characters with its
  // separators, out of 9.
  await draw({ input: { defaultValue: 1234.5, mask: INPUT_MASKS.CURRENCY_BASE({ thousandsSeparator: '.' }), maxLength: 9 } });
  // `getByText` throws if the counter is not there, so its place in the list needs no closer
  // match.
  expect([room(), screen.getByText('7/9')]).toEqual(['1.234,5', expect.anything()]);
  await fireEvent.changeText(input(), '12');
  expect([room(), screen.getByText('2/9')]).toEqual(['12', expect.anything()]);
});

test('while it is written in, a button clears it', async () => {
  const ref = createRef<InputElementNative>();
  const onChange = jest.fn();
  await draw({ ref, actionIcon: { icon: AurelleIconSet.Edit.Outline }, input: { defaultValue: 'vault', onChange } });
  // Looked up anew at each call, since the button comes and goes with the focus; `queryByRole`
  // gives null where `getByRole` would throw.
  const clear = () => screen.queryByRole('button', { name: 'Limpar' });
  expect(clear()).toBeNull();
  // The focus has to come first, as the slot draws the button only while the block is focused.
  await fireEvent(input(), 'focus');
  await userEvent.press(clear()!);
  // Clearing must both report the empty text to the owner and empty the input itself.
  expect([onChange.mock.lastCall[0], ref.current?.getValue()]).toEqual(['', '']);
  await fireEvent(input(), 'blur');
  expect(clear()).toBeNull();
});

// The last column is the number of icons: two errors share one, and a note has none.
test.each<[AdditionalInfoProps, string[], number]>([
  [{ errorMessage: ['One', 'Two'], infoMessage: ['Note'] }, ['One', 'Two'], 1],
  [{ errorMessage: [], infoMessage: ['Note'] }, ['Note'], 0],
])('%j: errors come before notes, with one icon for all', async (messages, texts, icons) => {
  await render(<AdditionalInfo {...messages} />, { wrapper });
  expect(screen.getAllByText(/./).map(({ props }) => props.children)).toEqual(texts);
  // Hidden elements are included, so an icon kept from screen readers still counts.
  expect(screen.queryAllByTestId(/cf-icon/, { includeHiddenElements: true })).toHaveLength(icons);
});
