import { type DependencyList, useCallback, useInsertionEffect, useRef } from 'react';

/** A function that stays the same and calls the handler of the latest drawing, or of the latest change of `deps`. */
export function useHandler<A extends unknown[], R>(handler: (...args: A) => R, deps?: DependencyList): (...args: A) => R {
  const latest = useRef(handler);
  useInsertionEffect(() => {
    latest.current = handler;
    // oxlint-disable-next-line react/exhaustive-deps -- the caller says when the handler changes
  }, deps);
  return useCallback((...args: A) => latest.current(...args), []);
}
