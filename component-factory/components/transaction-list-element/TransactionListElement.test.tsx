import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { inAurelle as wrapper } from '#testing/inTheme.tsx';
import { TransactionListElement, type TransactionListElementProps } from './index.ts';

const onPress = jest.fn();
const onMenu = jest.fn();
const menu = { type: 'menu', onPress: onMenu } as const;
const middleContent = { title: { text: 'Water' } };

test('its menu is a button, or an action of a row that is one itself', async () => {
  const { rerender } = await render(<TransactionListElement endContent={menu} />, { wrapper });
  await fireEvent.press(screen.getByRole('button', { name: 'Mais opções' }));
  expect(onMenu).toHaveBeenCalledTimes(1);

  await rerender(<TransactionListElement middleContent={middleContent} endContent={menu} onPress={onPress} />);
  const row = screen.getByRole('button');
  expect(row.props.accessibilityActions).toEqual([{ name: 'menu', label: 'Mais opções' }]);
  await fireEvent(row, 'accessibilityAction', { nativeEvent: { actionName: 'menu' } });
  expect([onMenu.mock.calls.length, onPress.mock.calls.length]).toEqual([2, 0]);
});

test.each<[TransactionListElementProps['endContent'], string[]]>([
  [{ type: 'custom', otherContent: <Text>Own</Text> }, ['Water', 'Own']],
  [{ type: 'custom', textsContent: { title: { text: '-1' } } }, ['Water', '-1']],
  [{ textsContent: { title: { text: '-1' }, description: { type: 'custom', content: <Text>9</Text> } } }, ['Water', '-1', '9']],
])('ends with %j', async (endContent, texts) => {
  await render(<TransactionListElement middleContent={middleContent} endContent={endContent} />, { wrapper });
  expect(screen.getAllByText(/./).map(({ props }) => props.children as string)).toEqual(texts);
});

test('its checkbox is named after the row', async () => {
  await render(<TransactionListElement middleContent={middleContent} endContent={{ type: 'checkbox' }} />, { wrapper });
  expect(screen.getByRole('checkbox', { name: 'Water' })).toBeOnTheScreen();
});
