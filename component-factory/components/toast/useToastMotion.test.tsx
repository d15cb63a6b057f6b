/*
 * Drives the motion hook without a toast around it, by calling its layout and pan handlers as the
 * gesture would. The first test checks which swipes count, the second when the end of one is
 * reported.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { LayoutChangeEvent } from 'react-native';
import { inAurelle as wrapper } from '#testing/inTheme.tsx';
import { useToastMotion } from './useToastMotion.ts';

/**
 * Only the height is filled in, hence the cast.
 */
const layout = { nativeEvent: { layout: { height: 60 } } } as LayoutChangeEvent;

// A swipe counts only towards the toast's own edge and only if it is long enough: at the top -24
// px does, while -12 is too short and 24 goes the wrong way.
test.each([
  ['top', -24, 1],
  ['top', -12, 0],
  ['top', 24, 0],
  ['bottom', 24, 1],
  ['bottom', -24, 0],
] as const)('at the %s a swipe of %d px', async (vertical, translationY, times) => {
  const onSwipeAway = jest.fn();
  const options = { isVisible: true, isHeld: false, placement: { vertical }, onSwipeAway };
  const { result } = await renderHook(() => useToastMotion(options), { wrapper });
  await act(() => {
    result.current.onLayout(layout);
    result.current.pan.onUpdate({ translationY });
    result.current.pan.onEnd({ translationY });
  });
  expect(onSwipeAway).toHaveBeenCalledTimes(times);
});

test('what was swiped away is told once it has slid out', async () => {
  jest.useFakeTimers();
  const onSwipedAway = jest.fn();
  const { result, rerender } = await renderHook(
    (isVisible: boolean) => useToastMotion({ isVisible, isHeld: false, onSwipeAway: jest.fn(), onSwipedAway }),
    { initialProps: true, wrapper },
  );
  // Gives the toast time to come in before it is swiped.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  result.current.onLayout(layout);
  result.current.pan.onEnd({ translationY: -24 });
  // `onSwipeAway` is a mock and hides nothing, so the test makes the toast invisible itself, as
  // its owner would. `onSwipedAway` must then wait for the slide out.
  await rerender(false);
  expect(onSwipedAway).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(1500));
  expect(onSwipedAway).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
