import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { inAurelle as wrapper, styleOf } from '#testing/inTheme.tsx';
import { NavigationList, NavigationListItem } from './index.ts';

const slot = (text: string) => ({ content: <Text>{text}</Text> });

test('rows tell of presses, unless they are disabled or have nothing to show', async () => {
  const onPress = jest.fn();
  const items = [{ middleContent: slot('Help'), onPress }, { middleContent: slot('Later'), onPress, disabled: true }, { onPress }];
  await render(<NavigationList items={items} />, { wrapper });
  const rows = screen.getAllByRole('button');
  expect(rows.map(({ props }) => props.accessibilityState.disabled === true)).toEqual([false, true]);
  for (const text of ['Help', 'Later']) await fireEvent.press(screen.getByText(text));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test("a row's styles and those of its parts lie over the theme's", async () => {
  const startContent = { ...slot('Icon'), containerProps: { margin: 2 } };
  await render(<NavigationListItem testID="row" height={68} padding={0} startContent={startContent} />, { wrapper });
  const row = styleOf(screen.getByTestId('row'));
  expect([row.height, row.padding, row.paddingTop]).toEqual([68, 0, undefined]);
  const part = styleOf(screen.getByText('Icon').parent!);
  expect([part.margin, part.marginRight]).toEqual([2, undefined]);
});
