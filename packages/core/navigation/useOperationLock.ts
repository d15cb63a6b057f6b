import { useIsFocused, useNavigation, usePreventRemove } from '@react-navigation/native';
import { noop } from 'es-toolkit';
import { useCallback, useEffect, useRef, useState } from 'react';

interface Lock {
  isHeld: boolean;
  /** What waits for it to open. */
  next?: () => void;
}

const OPEN: Lock = { isHeld: false };

/** Holds a page while something runs on it: no button, swipe or reset closes it. A page that is covered opens once it is in front again. */
export const useOperationLock = () => {
  const [{ isHeld, next }, setLock] = useState(OPEN);
  const isInFront = useIsFocused();
  const isClosed = isHeld || (next !== undefined && !isInFront);
  usePreventRemove(isClosed, noop);
  // That holds from the next drawing on: a busy phone hands over "Confirm" and "Back" before it.
  const navigation = useNavigation();
  const isRunning = useRef(false);
  useEffect(() => navigation.addListener('beforeRemove', (event) => isRunning.current && event.preventDefault()), [navigation]);
  // Ways out are open only after the drawing without the lock.
  useEffect(() => {
    if (isInFront) next?.();
  }, [next, isInFront]);

  const hold = useCallback(() => {
    isRunning.current = true;
    setLock({ isHeld: true });
  }, []);
  /** Opens the lock, then does what may close the page. */
  const release = useCallback((then?: () => void) => {
    const next = () => {
      setLock(OPEN);
      then?.();
    };
    isRunning.current = false;
    setLock({ isHeld: false, next });
  }, []);
  return { isHeld: isClosed, hold, release };
};
