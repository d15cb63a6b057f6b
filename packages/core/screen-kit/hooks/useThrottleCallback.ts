import { useHandler } from '@component-factory/base';
import { throttle } from 'es-toolkit';
import { useMemo } from 'react';

const INTERVAL = 1000;
/** For buttons that a customer presses one after the other: as long as a double tap lasts. */
export const DOUBLE_TAP = 300;

/** The callback for a button that a double tap shall press once. */
export const useThrottleCallback = <A extends unknown[]>(handler: (...args: A) => void, interval = INTERVAL) => {
  const latest = useHandler(handler);
  const callback = useMemo(() => throttle(latest, interval, { edges: ['leading'] }), [latest, interval]);
  return { callback };
};
