import { Box } from '@component-factory/base';
import { render, screen, userEvent } from '@testing-library/react-native';
import { inAurelle as wrapper } from '#testing/inTheme.tsx';
import { ToggleButton, type ToggleButtonProps } from './index.ts';

test.each<[ToggleButtonProps, boolean, number]>([
  [{}, true, 1],
  [{ initialOn: true }, false, 1],
  [{ on: false, initialOn: true }, false, 1],
  [{ initialOn: true, disabled: true }, true, 0],
])('%j is on after a press: %s', async (props, checked, presses) => {
  const onPress = jest.fn();
  await render(<ToggleButton {...props} onPress={onPress} />, { wrapper });
  await userEvent.press(screen.getByRole('switch'));
  expect(screen.getByRole('switch', { checked })).toBeOnTheScreen();
  expect(onPress).toHaveBeenCalledTimes(presses);
});

test('without `onPress` it leaves touches to what it stands on', async () => {
  const onPress = jest.fn();
  const row = (
    <Box onPress={onPress}>
      <ToggleButton on testID="toggle" />
    </Box>
  );
  await render(row, { wrapper });
  expect(screen.queryByRole('switch')).toBeNull();
  await userEvent.press(screen.getByTestId('toggle'));
  expect(onPress).toHaveBeenCalledTimes(1);
});
