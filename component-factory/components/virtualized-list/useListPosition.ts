import { useHandler } from '@component-factory/base';
import type { FlashListRef, ViewToken } from '@shopify/flash-list';
import { clamp } from 'es-toolkit';
import { useEffect, useRef } from 'react';
import { useReducedMotion } from 'react-native-reanimated';
import type { VirtualizedListProps } from './types.ts';

/** Until the list stands two items before the one that it moves to. */
const OPENING = 200;

/** Knows which item is current, sends the list to others and follows the customer's swipes. */
export const useListPosition = <T>({ data, mode, scrollToIndex, onIndexChanged, native }: VirtualizedListProps<T>) => {
  const list = useRef<FlashListRef<T>>(null);
  const current = useRef(0);
  /** Where the list was sent, until it gets there. */
  const target = useRef<number>(undefined);
  const isCalm = useReducedMotion() === true;

  const scrollTo = useHandler((index: number, atOnce?: boolean) => {
    if (index !== current.current) target.current = index;
    current.current = index;
    void list.current?.scrollToIndex({ index: clamp(index, 0, Math.max(0, data.length - 1)), animated: !atOnce && !isCalm });
    onIndexChanged?.(index);
  });

  useEffect(() => {
    if (!scrollToIndex || scrollToIndex === current.current) return undefined;
    if (mode === 'horizontal') {
      scrollTo(scrollToIndex, true);
      return undefined;
    }
    const timer = setTimeout(() => scrollTo(scrollToIndex), OPENING);
    return () => clearTimeout(timer);
  }, [scrollToIndex, mode, scrollTo]);

  const followSwipe = useHandler(({ viewableItems: [page] }: { viewableItems: ViewToken<T>[] }) => {
    if (!page) return;
    const index = page.index ?? current.current;
    if (target.current !== undefined) {
      if (index === target.current) target.current = undefined;
      return;
    }
    const last = current.current;
    current.current = index;
    if (index !== last) native?.onSlide?.(index > last ? 'next' : 'prev', index);
    onIndexChanged?.(index);
  });
  const release = useHandler(() => {
    target.current = undefined;
  });
  return { list, current, scrollTo, followSwipe, release };
};
