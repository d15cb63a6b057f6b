/*
 * Plays scripts against `useDebounceOnPress` on fake timers and counts the calls that reach
 * `onPress`. In a script a number moves the clock on by so many milliseconds, 'press' pushes into
 * the subject, and an object draws the hook again with those options.
 */
import { act, renderHook } from '@testing-library/react-native';
import { type DebounceOnPressOptions, useDebounceOnPress } from './index.ts';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

type Step = number | 'press' | Pick<DebounceOnPressOptions, 'operationStatus' | 'disabled'>;

// The fourth case presses again after 100 of the 300 ms; it counts because the change of status
// has subscribed anew and so dropped the running wait.
test.each<[string, Step[], number]>([
  ['a double tap counts once, though the screen is drawn again in between', ['press', {}, 100, 'press'], 1],
  ['a later press counts', ['press', 300, 'press'], 2],
  ['none counts while the operation runs or is done', [{ operationStatus: 'Loading' }, 'press', { operationStatus: 'Done' }, 'press'], 0],
  [
    'the first counts at once when the operation has failed',
    ['press', { operationStatus: 'Loading' }, 100, { operationStatus: 'Confirm' }, 'press'],
    2,
  ],
  ['none counts while it is disabled', [{ disabled: true }, 'press'], 0],
])('%s', async (_, steps, count) => {
  const pressed = jest.fn();
  const { result, rerender } = await renderHook(
    (options: Exclude<Step, number | string>) => useDebounceOnPress({ debounceTimeMs: 300, ...options, onPress: () => pressed() }),
    { initialProps: {} },
  );
  // Each step is awaited, so that effects of a new status have run before the next press. An
  // object replaces the options of earlier steps, it isn't merged with them.
  for (const step of steps) {
    if (step === 'press') await act(async () => result.current.onPressButton.next(undefined));
    else if (typeof step === 'number') await act(() => jest.advanceTimersByTimeAsync(step));
    else await rerender(step);
  }
  expect(pressed).toHaveBeenCalledTimes(count);
});
