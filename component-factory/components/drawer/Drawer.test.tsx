import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { GestureHandlerRootView, State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { inAurelle as wrapper } from '#testing/inTheme.tsx';
import { Drawer, type DrawerDrag, type DrawerDragOutcome, type DrawerProps } from './index.ts';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const pass = (milliseconds = 1500) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

const HEIGHT = 400;
const draw = async (props: DrawerProps = {}) => {
  const told: string[] = [];
  const drawer = (visible: boolean) => (
    <GestureHandlerRootView>
      <Drawer {...props} visible={visible} onStatusChange={(status) => told.at(-1) === status || told.push(status)}>
        <Text>Accounts</Text>
      </Drawer>
    </GestureHandlerRootView>
  );
  const { rerender } = await render(drawer(false), { wrapper });
  const show = async (visible: boolean) => {
    await rerender(drawer(visible));
    if (visible)
      await fireEvent(screen.getByText('Accounts').parent!, 'layout', { nativeEvent: { layout: { width: 390, height: HEIGHT } } });
    await pass();
  };
  const pull = async (way: number) => {
    const at = (translationY: number) => ({ translationY, translationX: 0, velocityY: 0, velocityX: 0 });
    await act(async () =>
      fireGestureHandler(getByGestureTestId('drawer-handle'), [
        { state: State.BEGAN, ...at(0) },
        { state: State.ACTIVE, ...at(0) },
        { state: State.ACTIVE, ...at(way) },
        { state: State.END, ...at(way) },
      ]),
    );
    await pass();
  };
  return { told, show, pull };
};

test('it comes when its content is measured and goes when it has left the screen', async () => {
  const { told, show } = await draw();
  expect(screen.queryByText('Accounts')).toBeNull();
  await show(true);
  expect(told).toEqual(['expanding', 'open']);
  await show(false);
  expect(told.slice(2)).toEqual(['collapsing', 'closed']);
  expect(screen.queryByText('Accounts')).toBeNull();
  await show(true);
  expect(told.slice(4)).toEqual(['expanding', 'open']);
});

test.each<[string, DrawerDragOutcome, string[]]>([
  ['comes back', undefined, ['adjusting', 'open']],
  ['stays', null, ['adjusting']],
  ['goes to a size', 100, ['adjusting', 'open']],
  ['leaves', 0, ['adjusting', 'collapsing', 'closed']],
])('a released drawer %s as its owner answers', async (_, outcome, statuses) => {
  const onDrag = jest.fn<DrawerDragOutcome, [DrawerDrag]>(() => outcome);
  const { told, show, pull } = await draw({ onDrag, baseline: 16 });
  await show(true);
  await pull(150);
  expect(onDrag).toHaveBeenLastCalledWith({ offset: 150, size: HEIGHT - 150, distance: expect.any(Number), baseline: 16 });
  expect(told.slice(2)).toEqual(statuses);
});
