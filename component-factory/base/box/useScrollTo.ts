import { type RefCallback, type RefObject, useCallback, useRef } from 'react';
import type { BoxHandle } from './BoxHandle.ts';

/** How far to scroll so that the item stands in the middle; nothing while all of it is in view. */
const distance = (itemStart: number, itemLength: number, viewStart: number, viewLength: number): number => {
  const start = itemStart - viewStart;
  return start >= 0 && start + itemLength <= viewLength ? 0 : start + itemLength / 2 - viewLength / 2;
};

const bringIntoView = async (view: BoxHandle, item: BoxHandle) => {
  const [frame, place] = await Promise.all([
    view.measureInLayout({ forceNonNullable: true }),
    item.measureInLayout({ forceNonNullable: true }),
  ]);
  const x = distance(place.x, place.width, frame.x, frame.width);
  const y = distance(place.y, place.height, frame.y, frame.height);
  if (x === 0 && y === 0) return;
  const offset = view.getScrollOffset();
  view.scrollTo({ x: Math.max(0, offset.x + x), y: Math.max(0, offset.y + y) });
};

type ScrollTo = { scrollViewRef: RefObject<BoxHandle | null>; activeItemRef: RefCallback<BoxHandle> };

/** Scrolls a box to its chosen item: once they are drawn, and when another item takes over `activeItemRef`. */
export const useScrollTo = (_options: { align?: 'smart' } = {}): ScrollTo => {
  const scrollViewRef = useRef<BoxHandle>(null);
  const activeItemRef = useCallback((item: BoxHandle | null) => {
    if (!item) return;
    // The scrolling box gets its reference after the items within.
    queueMicrotask(() => {
      if (scrollViewRef.current) bringIntoView(scrollViewRef.current, item).catch(() => {}); // either was removed meanwhile
    });
  }, []);
  return { scrollViewRef, activeItemRef };
};
