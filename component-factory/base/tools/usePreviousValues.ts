import { useEffect, useRef } from 'react';

/** The value at the previous drawing; nothing at the first. */
export function usePreviousValues<T>(value: T): T | undefined {
  const previous = useRef<T>(undefined);
  useEffect(() => {
    previous.current = value;
  });
  // oxlint-disable-next-line react/refs -- a state would tell the last other value
  return previous.current;
}
