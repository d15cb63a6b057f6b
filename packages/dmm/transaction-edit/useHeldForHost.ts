import { useEffect, useEffectEvent, useState } from 'react';
import { PATIENCE } from '#commands/Command.ts';
import { useTellLate } from '#components/recalculation/useTellLate.ts';

/** Whether the customer has to stay on a page that the host waits for: without its result, but no longer than they have patience. */
export const useHeldForHost = (isWaiting: boolean): boolean => {
  const tellLate = useTellLate();
  const [isLate, setIsLate] = useState(false);
  const release = useEffectEvent(() => {
    setIsLate(true);
    tellLate();
  });
  useEffect(() => {
    if (!isWaiting) return undefined;
    const timer = setTimeout(release, PATIENCE);
    return () => {
      clearTimeout(timer);
      setIsLate(false);
    };
  }, [isWaiting]);
  return isWaiting && !isLate;
};
