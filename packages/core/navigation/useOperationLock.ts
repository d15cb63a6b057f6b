import { usePreventRemove } from '@react-navigation/native';
import { noop } from 'es-toolkit';
import { useCallback, useEffect, useState } from 'react';

interface Lock {
  isHeld: boolean;
  /** What was waiting for it to open. */
  next?: () => void;
}

const OPEN: Lock = { isHeld: false };

/** Holds a page while something runs on it: no button, swipe or reset closes it. */
export const useOperationLock = () => {
  const [{ isHeld, next }, setLock] = useState(OPEN);
  usePreventRemove(isHeld, noop);
  // Ways out are open only after the drawing without the lock.
  useEffect(() => next?.(), [next]);

  const hold = useCallback(() => setLock({ isHeld: true }), []);
  /** Opens the lock, then does what may close the page. */
  const release = useCallback((then?: () => void) => setLock({ isHeld: false, next: then && (() => then()) }), []);
  return { isHeld, hold, release };
};
