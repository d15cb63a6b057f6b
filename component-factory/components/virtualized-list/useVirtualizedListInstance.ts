import { clamp } from 'es-toolkit';
import { type Ref, type RefObject, useImperativeHandle } from 'react';
import type { VirtualizedListHandle } from './types.ts';

type Instance = {
  ref?: Ref<VirtualizedListHandle>;
  current: RefObject<number>;
  scrollTo: (index: number) => void;
  count: number;
};

/** The list's handle. */
export const useVirtualizedListInstance = ({ ref, current, scrollTo, count }: Instance): void => {
  const step = (by: number) => {
    const index = clamp(current.current + by, 0, Math.max(0, count - 1));
    scrollTo(index);
    return index;
  };
  useImperativeHandle(ref, () => ({ next: () => step(1), prev: () => step(-1), setIndex: scrollTo }));
};
