import { useCallback, useContext, useMemo, useSyncExternalStore } from 'react';
import type { SelectableContext } from './createContext.tsx';

/** What the selector picks of the nearest provider's value, or of the default without one. */
export const useContextSelector = <T, R>(context: SelectableContext<T>, selector: (value: T) => R): R => {
  const source = useContext(context.source);
  const subscribe = useCallback(
    (changed: () => void) => {
      source.listeners.add(changed);
      return () => source.listeners.delete(changed);
    },
    [source],
  );
  /** A selector may make a new record each time: it is asked once for each value. */
  const pick = useMemo(() => {
    let latest: { value: T; picked: R } | undefined;
    return () => {
      if (!latest || latest.value !== source.value) latest = { value: source.value, picked: selector(source.value) };
      return latest.picked;
    };
  }, [source, selector]);
  return useSyncExternalStore(subscribe, pick);
};
