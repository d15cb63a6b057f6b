import { useHandler } from '@component-factory/base';
import { throttle } from 'es-toolkit';
import { useMemo } from 'react';

const INTERVAL = 1000;

/** The callback for a button that a double tap shall press once. */
export const useThrottleCallback = <A extends unknown[]>(handler: (...args: A) => void, interval = INTERVAL) => {
  const latest = useHandler(handler);
  const callback = useMemo(() => throttle(latest, interval, { edges: ['leading'] }), [latest, interval]);
  return { callback };
};
