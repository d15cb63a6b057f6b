/*
 * Checks the ring's geometry, its final dash offset and whether `onEnd` is called.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useCircularProgressBarController } from './useCircularProgressBarController.ts';

const circleConfigs = { size: 48, thickness: 4 };

// Radius 22 makes a circle of 44 * PI; an end of 25 leaves three quarters open, 33 * PI. Offset 12
// is expected unchanged, while 0 gives the same as none.
test.each([
  [{ progress: { end: 25 } }, 33 * Math.PI],
  [{ progress: { end: 25 }, offset: 0 }, 33 * Math.PI],
  [{ progress: { end: 25 }, offset: 12 }, 12],
  [{}, 44 * Math.PI],
])('a ring with %j', async (options, expected) => {
  jest.useFakeTimers();
  const onEnd = jest.fn();
  const { result } = await renderHook(() =>
    useCircularProgressBarController({ duration: 100, circleConfigs, events: { onEnd }, ...options }),
  );
  await act(() => jest.advanceTimersByTimeAsync(200));
  expect(result.current.circleProps).toMatchObject({ center: 24, radius: 22 });
  expect(result.current.StrokeDashoffset.get()).toBeCloseTo(expected);
  expect(onEnd).toHaveBeenCalledTimes('progress' in options ? 1 : 0);
  jest.useRealTimers();
});
