import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { KeyboardController, type KeyboardEventData, KeyboardEvents } from 'react-native-keyboard-controller';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { interfaceInitialState } from '#state/index.ts';
import { useBaseline } from './useBaseline.ts';

const rest = async (bottomSafeArea: number | boolean, nativeBottomBarHeight?: number) => {
  const store = legacy_createStore(() => ({ appState: { interface: { ...interfaceInitialState, nativeBottomBarHeight } } }));
  const wrapper = ({ children }: { children?: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const addListener = jest.mocked(KeyboardEvents.addListener).mockClear();
  const { result } = await renderHook(() => useBaseline(bottomSafeArea), { wrapper });
  const tell = (event: string, height: number) =>
    act(async () => addListener.mock.calls.forEach(([name, listener]) => name === event && listener({ height } as KeyboardEventData)));
  return { result, tell };
};

test.each([
  [false, 83, 0, 0],
  [16, 83, 0, 16],
  [16, 83, 300, 316],
  [true, 83, 0, 35],
  [true, undefined, 300, 300],
])('with %s, a bar of %s and a keyboard of %s a drawer rests at %s', async (bottomSafeArea, bar, keyboard, baseline) => {
  const { result, tell } = await rest(bottomSafeArea, bar);
  await tell('keyboardWillShow', keyboard);
  expect(result.current).toBe(baseline);
});

test('a keyboard that is there again after a look at another application lifts the drawer, too', async () => {
  const { result, tell } = await rest(false);
  await tell('keyboardWillShow', 300);
  await tell('keyboardDidHide', 0);
  expect(result.current).toBe(0);
  await tell('keyboardDidShow', 300);
  expect(result.current).toBe(300);
});

test('a drawer that takes the keyboard’s place doesn’t wait until that has gone', async () => {
  const { result, tell } = await rest(false);
  await tell('keyboardWillShow', 300);
  await tell('keyboardWillHide', 0);
  expect(result.current).toBe(0);
});

test('a keyboard that goes while the drawer is first drawn lifts it no more', async () => {
  const state = jest.mocked(KeyboardController.state);
  state.mockReturnValueOnce({ ...state(), height: 300 });
  const { result } = await rest(false);
  expect(result.current).toBe(0);
});
