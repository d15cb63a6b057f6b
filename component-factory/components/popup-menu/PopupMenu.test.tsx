import type { BoxHandle } from '@component-factory/base';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';
import { inAurelle as wrapper } from '#testing/inTheme.tsx';
import { PopupMenu, type PopupMenuHandle, type PopupMenuProps } from './index.ts';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const ITEMS = [{ content: 'Latest' }, { content: 'Largest', description: 'First' }, { content: <Text>Own</Text> }];

const draw = async (props: Partial<PopupMenuProps> = {}) => {
  const ref = createRef<PopupMenuHandle>();
  await render(<PopupMenu ref={ref} anchorRef={createRef<BoxHandle>()} items={ITEMS} visible {...props} />, { wrapper });
  await pass(200);
  return { use: (step: (menu: PopupMenuHandle) => void) => act(async () => step(ref.current!)) };
};
const choose = async (name: RegExp) => {
  await fireEvent.press(screen.getByRole('button', { name }));
  await pass(200);
};
const selected = () => screen.queryAllByRole('button', { selected: true }).map((row) => screen.getAllByRole('button').indexOf(row));

test('a choice closes the menu, which remembers it; chosen again, it is given up', async () => {
  const onCloseRequest = jest.fn();
  const { use } = await draw({ onCloseRequest });
  await choose(/Largest/);
  expect([screen.queryByRole('button'), onCloseRequest.mock.calls]).toEqual([null, [[]]]);
  await use((menu) => menu.show());
  expect(selected()).toEqual([1]);
  await choose(/Largest/);
  await use((menu) => menu.show());
  expect(selected()).toEqual([]);
});

test('with `onPress` the caller has the selection', async () => {
  const onPress = jest.fn();
  const { use } = await draw({ onPress, hideOnClick: false, initialSelectedIndex: 0 });
  await choose(/Largest/);
  expect([onPress.mock.calls, selected()]).toEqual([[[1, 'Largest']], [0]]);
  await use((menu) => menu.setActiveItem(1));
  expect(selected()).toEqual([1]);
});

test('an empty menu says so', async () => {
  await draw({ items: [], emptyFilterContent: <Text>Nothing</Text> });
  expect(screen.getByText('Nothing')).toBeOnTheScreen();
});
