/** Minutes and seconds, as in 01:30. */
export const toClock = (seconds: number): string =>
  [Math.floor(seconds / 60) % 60, seconds % 60].map((part) => String(part).padStart(2, '0')).join(':');
