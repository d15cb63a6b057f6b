import { inAurelle } from '@component-factory/components/testing';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Keyboard, Text } from 'react-native';
import { GestureHandlerRootView, State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { interfaceInitialState } from '#state/index.ts';
import { Drawer, type DrawerHandle, type DrawerProps } from './index.ts';

const store = legacy_createStore(() => ({ appState: { interface: interfaceInitialState } }));
const HEIGHT = 400;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const pass = () => act(() => jest.advanceTimersByTimeAsync(1500));

const draw = async (props: DrawerProps = {}) => {
  const told: string[] = [];
  const tell = (name: string) => () => void told.push(name);
  const ref = createRef<DrawerHandle>();
  const drawer = (visible?: boolean) => (
    <Provider store={store}>
      <GestureHandlerRootView>
        <Drawer
          ref={ref}
          visible={visible}
          onPressOverlay={tell('overlay')}
          onEndDrag={tell('drag')}
          onCollapsing={tell('collapsing')}
          onCloseEnd={tell('closed')}
          {...props}
        >
          <Text>Accounts</Text>
        </Drawer>
      </GestureHandlerRootView>
    </Provider>
  );
  const { rerender } = await render(drawer(), { wrapper: inAurelle });
  const settle = async (height = HEIGHT) => {
    const card = screen.queryByText('Accounts')?.parent?.parent?.parent;
    if (card) await fireEvent(card, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 390, height } } });
    await pass();
  };
  const call = async (operation: 'show' | 'hide', height?: number) => {
    await act(async () => ref.current?.[operation]());
    await settle(height);
  };
  const control = async (visible: boolean) => {
    await rerender(drawer(visible));
    await settle();
  };
  return { told, ref, call, control };
};
const isThere = () => screen.queryByText('Accounts') !== null;

test('its handle and its owner show and hide it; who comes last is heeded', async () => {
  const { told, ref, call, control } = await draw();
  await call('show');
  expect([isThere(), ref.current?.isVisible()]).toEqual([true, true]);
  await control(true);
  await call('hide');
  expect([isThere(), ref.current?.isVisible()]).toEqual([false, false]);
  await control(false);
  await control(true);
  expect(isThere()).toBe(true);
  await control(false);
  expect(told).toEqual(['collapsing', 'closed', 'collapsing', 'closed']);
});

test('it tells once that it leaves, also when its content changes on the way', async () => {
  const { told, call } = await draw();
  await call('show');
  await call('hide', HEIGHT / 2);
  expect(told).toEqual(['collapsing', 'closed']);
});

test.each([
  ['gives the keyboard up', {}, 1],
  ['leaves the keyboard to one in the drawer', { keepsKeyboard: true }, 0],
])('a field below %s', async (_, props, times) => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockClear();
  const { call } = await draw(props);
  await call('show');
  await call('show');
  expect(dismiss).toHaveBeenCalledTimes(times);
});

test.each([
  ['half of it in sight stays', HEIGHT / 2, []],
  ['less than half of it in sight goes', HEIGHT / 2 + 1, ['drag', 'collapsing', 'closed']],
])('a drawer released with %s', async (_, way, expected) => {
  const { told, call } = await draw();
  await call('show');
  const at = (translationY: number) => ({ translationY, translationX: 0, velocityY: 0, velocityX: 0 });
  await act(async () =>
    fireGestureHandler(getByGestureTestId('drawer-handle'), [
      { state: State.BEGAN, ...at(0) },
      { state: State.ACTIVE, ...at(0) },
      { state: State.ACTIVE, ...at(way) },
      { state: State.END, ...at(way) },
    ]),
  );
  await pass(); // until its owner has heard of it
  await pass();
  expect(told).toEqual(expected);
});

test('a tap beside it hides it, unless its owner has other plans', async () => {
  const { told, call } = await draw({ overlayProps: { testID: 'overlay' } });
  await call('show');
  await fireEvent.press(screen.getByTestId('overlay', { includeHiddenElements: true }));
  await pass();
  expect([isThere(), told]).toEqual([false, ['overlay', 'collapsing', 'closed']]);

  const onPress = jest.fn();
  const stubborn = await draw({ overlayProps: { testID: 'stubborn', onPress } });
  await stubborn.call('show');
  await fireEvent.press(screen.getByTestId('stubborn', { includeHiddenElements: true }));
  await pass();
  expect([isThere(), onPress.mock.calls.length, stubborn.told]).toEqual([true, 1, []]);
});

test('who can neither pull it nor reach beside it closes it by its handle', async () => {
  const { told, call } = await draw();
  await call('show');
  await fireEvent.press(screen.getByRole('button', { name: 'Fechar' }));
  await pass();
  expect([told, isThere()]).toEqual([['overlay', 'collapsing', 'closed'], false]);
});
