/*
 * Presses links of each mode and checks which address reaches the platform, then checks the
 * message shown for a variant that the theme lacks.
 */
import { fireEvent, render } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { inAurelle as wrapper } from '#testing/inTheme.tsx';
import { Link, type LinkProps } from './index.ts';

test.each<[LinkProps, string[]]>([
  [{ link: 'https://example.com' }, ['https://example.com']],
  [{ link: '+351210000000', mode: 'tel' }, ['tel:+351210000000']],
  [{ link: 'a@example.com', mode: 'email' }, ['mailto:a@example.com']],
  [{ link: 'https://example.com', disabled: true }, []],
])('%j opens %j', async (props, opened) => {
  // Stands in for the platform's call, so that nothing is really opened.
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const onPress = jest.fn();
  const { getByRole } = await render(<Link {...props} middleContent="More" onPress={onPress} />, { wrapper });
  await fireEvent.press(getByRole('link'));
  // Flattened, the calls become a plain list of addresses; a disabled link must leave it empty.
  expect(openURL.mock.calls.flat()).toEqual(opened);
  expect(onPress).not.toHaveBeenCalled();
  // Gives back the real function, so that no row sees the calls of another.
  openURL.mockRestore();
});

test('a surface that the brand has no links for is named', async () => {
  const { getByText } = await render(<Link variant="hint" middleContent="More" />, { wrapper });
  // No size was given, yet the message names "medium".
  expect(getByText('Missing theme variant for Aurelle-hint-medium')).toBeOnTheScreen();
});
