/*
 * Presses the text and the box of a `TextCheckbox` and checks both the state that the checkbox
 * reports and the number of calls to `onPress`.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { inAurelle as wrapper } from '#testing/inTheme.tsx';
import { TextCheckbox, type TextCheckboxProps } from './index.ts';

// The second column is the state after the press: an enabled box flips, a disabled one keeps its
// initial state, whichever of the two ways it was disabled. `onPress` is called once in every row.
test.each<[TextCheckboxProps['checkBox'], boolean]>([
  [undefined, true],
  [{ initialChecked: true }, false],
  [{ disabled: true }, false],
  [{ status: 'disabled', initialChecked: true }, true],
])('with %j a press on the text leaves the box checked: %s', async (checkBox, checked) => {
  const onPress = jest.fn();
  await render(<TextCheckbox checkBox={checkBox} title={{ text: 'Terms' }} description={{ text: 'New' }} onPress={onPress} />, { wrapper });
  await userEvent.press(screen.getByText('Terms'));
  expect(screen.getByRole('checkbox', { name: 'Terms, New', checked })).toBeOnTheScreen();
  expect(onPress).toHaveBeenCalledTimes(1);
});

// Box and surrounding text share one handler, so a press that reached both would flip twice and
// end unchecked.
test('a press on the box counts once', async () => {
  const onPress = jest.fn();
  await render(<TextCheckbox title={{ text: 'Terms' }} onPress={onPress} />, { wrapper });
  await userEvent.press(screen.getByRole('checkbox'));
  expect(screen.getByRole('checkbox', { checked: true })).toBeOnTheScreen();
  expect(onPress).toHaveBeenCalledTimes(1);
});
