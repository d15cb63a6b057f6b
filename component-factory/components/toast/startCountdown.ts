/**
 * Counts down with a timeout that `pause` clears and `resume` sets anew for the time that is left.
 * `timer` tells whether it is running, which makes a repeated call of either harmless.
 */
export type Countdown = Record<'pause' | 'resume', () => void>;

/** A timer that can be held. */
export const startCountdown = (milliseconds: number, onEnd: () => void): Countdown => {
  let left = milliseconds;
  let startedAt = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const resume = () => {
    if (timer !== undefined) return;
    startedAt = Date.now();
    timer = setTimeout(onEnd, left);
  };
  const pause = () => {
    if (timer === undefined) return;
    clearTimeout(timer);
    timer = undefined;
    // Held after 1000 of 3000 ms, 2000 are left for the next timeout.
    left -= Date.now() - startedAt;
  };
  resume();
  return { pause, resume };
};
