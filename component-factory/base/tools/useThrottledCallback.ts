import { throttle } from 'es-toolkit';
import { useEffect, useMemo } from 'react';
import { useHandler } from './useHandler.ts';

/** Calls back at most once in `interval` milliseconds, with the first and the last call of a burst. */
export function useThrottledCallback<A extends unknown[]>(callback: (...args: A) => void, interval = 50) {
  const handler = useHandler(callback);
  const throttled = useMemo(() => throttle(handler, interval), [handler, interval]);
  useEffect(() => () => throttled.cancel(), [throttled]);
  return throttled;
}
