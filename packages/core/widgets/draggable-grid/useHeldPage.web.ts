import { useEffect } from 'react';
import type { SharedGrid } from './SharedGrid.ts';

/** A browser scrolls the page under a finger, unless the finger's moves are taken from it. */
export const useHeldPage = ({ content, heldId }: SharedGrid): void => {
  useEffect(() => {
    const frame: unknown = content.current;
    if (!(frame instanceof HTMLElement)) return undefined;
    const take = (event: TouchEvent) => heldId.get() !== '' && event.preventDefault();
    frame.addEventListener('touchmove', take, { passive: false });
    return () => frame.removeEventListener('touchmove', take);
  }, [content, heldId]);
};
