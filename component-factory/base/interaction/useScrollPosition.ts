import { throttle } from 'es-toolkit';
import { useEffect, useState } from 'react';
import { Platform } from '#platform/Platform.ts';

/** How far the page is scrolled; a phone's screen never is. */
export const useScrollPosition = (throttleTime = 50, enabled = true): number => {
  const [offset, setOffset] = useState(0);
  useEffect(() => {
    if (!Platform.is('web') || !enabled) return undefined;
    const follow = throttle(() => setOffset(window.scrollY), throttleTime);
    window.addEventListener('scroll', follow);
    return () => {
      window.removeEventListener('scroll', follow);
      follow.cancel();
    };
  }, [throttleTime, enabled]);
  return offset;
};
