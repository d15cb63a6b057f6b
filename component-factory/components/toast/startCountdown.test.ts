/*
 * Holds and resumes a countdown on fake timers and checks the exact millisecond at which it ends.
 */
import { startCountdown } from './startCountdown.ts';

test('held time doesn’t count, however often it is held', () => {
  jest.useFakeTimers();
  const onEnd = jest.fn();
  const { pause, resume } = startCountdown(3000, onEnd);
  jest.advanceTimersByTime(1000);
  pause();
  jest.advanceTimersByTime(2000);
  pause();
  resume();
  resume();
  // 1000 ms ran before the hold, so 2000 are left; the repeated calls must change nothing.
  jest.advanceTimersByTime(1999);
  expect(onEnd).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(onEnd).toHaveBeenCalledTimes(1);
});
