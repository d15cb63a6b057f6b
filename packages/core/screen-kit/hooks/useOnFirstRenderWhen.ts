import { useEffect, useEffectEvent, useRef } from 'react';

/** Runs the action once: as soon as the condition is true when one of the watched values changes, or at the start. */
export const useOnFirstRenderWhen = (condition: () => boolean, action: () => void, watched: readonly unknown[]): void => {
  const hasRun = useRef(false);
  const attempt = useEffectEvent(() => {
    if (hasRun.current || !condition()) return;
    hasRun.current = true;
    action();
  });
  // oxlint-disable-next-line react/exhaustive-deps -- the caller's list
  useEffect(() => attempt(), [...watched]);
};
