import { useEffect, useEffectEvent } from 'react';
import { Platform } from '#platform/Platform.ts';

type EventListenerOptions<E extends Event> = {
  target?: EventTarget | null;
  event: string;
  condition: boolean;
  listener: (event: E) => void;
};

/** Listens to a page element; on a phone to nothing. */
export const useEventListener = <E extends Event = Event>({ target, event, condition, listener }: EventListenerOptions<E>): void => {
  const heard = useEffectEvent(listener);
  useEffect(() => {
    if (!Platform.is('web') || !target || !condition) return undefined;
    const report = (happened: Event) => heard(happened as E);
    target.addEventListener(event, report);
    return () => target.removeEventListener(event, report);
  }, [target, event, condition]);
};
