import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { type IKeyboardState, useKeyboardState } from 'react-native-keyboard-controller';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { interfaceInitialState } from '#state/index.ts';
import { useBaseline } from './useBaseline.ts';

test.each([
  [false, 83, 0, 0],
  [16, 83, 0, 16],
  [16, 83, 300, 316],
  [true, 83, 0, 35],
  [true, undefined, 300, 300],
])('with %s, a bar of %s and a keyboard of %s a drawer rests at %s', async (bottomSafeArea, nativeBottomBarHeight, height, baseline) => {
  jest.mocked(useKeyboardState).mockImplementation((select?: (state: IKeyboardState) => unknown) => select?.({ height } as IKeyboardState));
  const store = legacy_createStore(() => ({ appState: { interface: { ...interfaceInitialState, nativeBottomBarHeight } } }));
  const wrapper = ({ children }: { children?: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = await renderHook(() => useBaseline(bottomSafeArea), { wrapper });
  expect(result.current).toBe(baseline);
});
