/*
 * Checks that a press is only reported to the owner, that a disabled button reports none, and that
 * the given accessibility state wins.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { inAurelle as wrapper } from '#testing/inTheme.tsx';
import { RadioButton } from './index.ts';

test('its owner decides, and may tell screen readers otherwise', async () => {
  const onPress = jest.fn();
  const { rerender } = await render(<RadioButton onPress={onPress} />, { wrapper });
  await fireEvent.press(screen.getByRole('radio', { checked: false }));
  expect(onPress).toHaveBeenCalledTimes(1);
  await rerender(<RadioButton disabled onPress={onPress} accessibility={{ accessibilityState: { checked: true } }} />);
  // `selected` still follows the absent `checked` prop, because the caller's state replaces just
  // the key that it names.
  await fireEvent.press(screen.getByRole('radio', { checked: true, selected: false, disabled: true }));
  expect(onPress).toHaveBeenCalledTimes(1);
});
