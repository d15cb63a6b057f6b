import { isEqual } from 'es-toolkit';
import { useEffect, useEffectEvent, useRef } from 'react';

/** Calls back after each change of a value's content; with `onMount` also at the start. */
export function useValueChangeReaction<T>(value: T, callback: (next: T, previous?: T) => void, { onMount = false } = {}): void {
  const seen = useRef<{ value: T }>(undefined);
  const react = useEffectEvent(callback);

  useEffect(() => {
    const last = seen.current;
    if (last && isEqual(last.value, value)) return;
    seen.current = { value };
    if (last || onMount) react(value, last?.value);
  });
}
