import { debounce } from 'es-toolkit';
import { useEffect, useMemo } from 'react';
import { useHandler } from './useHandler.ts';

/** Calls back once calls have paused for `delay` milliseconds; with `leading` also at the first one. Pending calls end with the component. */
export function useDebouncedCallback<A extends unknown[]>(callback: (...args: A) => void, delay = 300, { leading = false } = {}) {
  const handler = useHandler(callback);
  const debounced = useMemo(
    () => debounce(handler, delay, { edges: leading ? ['leading', 'trailing'] : ['trailing'] }),
    [handler, delay, leading],
  );
  useEffect(() => () => debounced.cancel(), [debounced]);
  return debounced;
}
