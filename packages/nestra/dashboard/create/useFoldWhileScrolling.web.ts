import type { RefObject } from 'react';
import type { ButtonExpandedHandle } from './useExpansion.ts';

/** A browser tells each movement, but not when the first and the last one are. */
export const useFoldWhileScrolling = (button: RefObject<ButtonExpandedHandle | null>) => ({
  onScroll: () => {
    button.current?.collapse();
    button.current?.expand();
  },
});
