import { useCallback, useInsertionEffect, useRef } from 'react';

/** A function that stays the same and calls the handler of the latest drawing. */
export function useHandler<A extends unknown[], R>(handler: (...args: A) => R): (...args: A) => R {
  const latest = useRef(handler);
  useInsertionEffect(() => {
    latest.current = handler;
  });
  return useCallback((...args: A) => latest.current(...args), []);
}
