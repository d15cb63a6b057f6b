import { useEffect, useState } from 'react';

/** Follows a value at once, except that it leaves those of which the predicate is true only after the delay. */
export const useDelayedValue = <T>(value: T, isHeld: (current: T) => boolean, delay: number): T => {
  const [current, setCurrent] = useState(value);
  const isWaiting = !Object.is(current, value) && isHeld(current);
  if (!isWaiting && !Object.is(current, value)) setCurrent(() => value);

  useEffect(() => {
    if (!isWaiting) return undefined;
    const timer = setTimeout(() => setCurrent(() => value), delay);
    return () => clearTimeout(timer);
  }, [isWaiting, value, delay]);

  return isWaiting ? current : value;
};
