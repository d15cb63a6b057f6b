/*
 * Renders a header with a themed icon at the start and a custom element at the end, then presses
 * both.
 */
import { fireEvent, render } from '@testing-library/react-native';
import { Text } from 'react-native';
import { inAurelle } from '#testing/inTheme.tsx';
import { HeaderTitle } from './index.ts';

test("the sides show the theme's icons or the caller's element, and call their handlers", async () => {
  const onBack = jest.fn();
  const onMenu = jest.fn();
  const { getByRole, getByText } = await render(
    <HeaderTitle
      startContent={{ content: 'arrow', onPress: onBack }}
      middleContent={{ title: 'Vaults' }}
      endContent={{ type: 'custom', content: <Text>Menu</Text>, onPress: onMenu }}
    />,
    { wrapper: inAurelle },
  );
  getByText('Vaults');
  // The start content brings no label, so the button is found by the default one for going back.
  await fireEvent.press(getByRole('button', { name: 'Voltar' }));
  // The press on the text reaches the handler on the area around it.
  await fireEvent.press(getByText('Menu'));
  expect([onBack.mock.calls.length, onMenu.mock.calls.length]).toEqual([1, 1]);
});
