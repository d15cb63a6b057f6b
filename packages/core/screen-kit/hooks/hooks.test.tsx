import { act, renderHook } from '@testing-library/react-native';
import { useCallbackWithFakeLoading, useDelayedValue, useOnFirstRenderWhen, useThrottleCallback } from './index.ts';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

test('a value that is held stays for the delay, unless it comes back', async () => {
  const isVisible = (current: boolean) => current;
  const { result, rerender } = await renderHook(({ value }: { value: boolean }) => useDelayedValue(value, isVisible, 400), {
    initialProps: { value: false },
  });
  const change = async (value: boolean, wait: number) => {
    await rerender({ value });
    await pass(wait);
    return result.current;
  };
  expect(await change(true, 0)).toBe(true);
  expect(await change(false, 300)).toBe(true);
  expect(await change(true, 300)).toBe(true);
  expect(await change(false, 300)).toBe(true);
  await pass(100);
  expect(result.current).toBe(false);
});

test('a retry runs at once and shows as loading for a while', async () => {
  const action = jest.fn();
  const { result } = await renderHook(() => useCallbackWithFakeLoading(action, 1500));
  await act(async () => result.current.callback());
  expect(action).toHaveBeenCalledTimes(1);
  await pass(1499);
  expect(result.current.loading).toBe(true);
  await pass(1);
  expect(result.current.loading).toBe(false);
});

test('of a burst only the first call counts, none comes later', async () => {
  const action = jest.fn();
  const { result, rerender } = await renderHook(() => useThrottleCallback((name: string) => action(name)));
  result.current.callback('first');
  await rerender(undefined);
  result.current.callback('second');
  await pass(2000);
  result.current.callback('third');
  expect(action.mock.calls).toEqual([['first'], ['third']]);
});

test('an action that waits for its condition runs once', async () => {
  const action = jest.fn();
  const { rerender } = await renderHook(({ count }: { count: number }) => useOnFirstRenderWhen(() => count > 1, action, [count]), {
    initialProps: { count: 0 },
  });
  for (const [count, runs] of [
    [1, 0],
    [2, 1],
    [3, 1],
  ] as const) {
    await rerender({ count });
    expect(action).toHaveBeenCalledTimes(runs);
  }
});
