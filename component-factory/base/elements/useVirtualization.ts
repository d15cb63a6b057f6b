/*
 * Works out the window of items to draw and their places from the scroll state and the list's
 * measures. It keeps no state and calls no React hook, so the caller has to pass a fresh scroll
 * state with each render.
 */
import type { ViewStyle } from 'react-native';
import { n } from '#styles/lengths.ts';
import { drawnRange, indexAt, type ListMeasures, type ScrollState } from './listScrolling.ts';

type VirtualizationParams = ScrollState & {
  data: readonly unknown[];
  estimatedItemSize: number;
  gap?: number;
  horizontal?: boolean;
  direction?: 'horizontal' | 'vertical';
  height?: number | string;
  width?: number | string;
};

/** Which items of a list to draw, and where. */
export const useVirtualization = ({
  data,
  estimatedItemSize,
  gap = 0,
  horizontal,
  direction,
  height,
  width,
  ...scroll
}: VirtualizationParams) => {
  // Either property is enough; `horizontal={false}` doesn't overrule a horizontal direction.
  const isHorizontal = horizontal || direction === 'horizontal';
  const list: ListMeasures = { count: data.length, itemSize: estimatedItemSize, gap, viewport: n(isHorizontal ? width : height) };
  // Items lie at fixed steps of size plus gap: with 40 and 10, item 3 starts at 150. Items are
  // placed absolutely, so their drawn size never moves their neighbours.
  const getItemOffset = (index: number) => index * (estimatedItemSize + gap);
  return {
    currentIndex: indexAt(scroll.scrollOffset, list),
    rangeIndexes: drawnRange(scroll, list),
    getItemOffset,
    getItemStyles: (index: number): ViewStyle =>
      isHorizontal
        ? { position: 'absolute', top: 0, left: getItemOffset(index), height: '100%', width: estimatedItemSize }
        : { position: 'absolute', top: getItemOffset(index), left: 0, height: estimatedItemSize, width: '100%' },
    // Counts a gap for each item, the last included: three items of 40 with a gap of 10 give 150.
    getTotalSize: () => getItemOffset(data.length),
  };
};

export const checkNeedsScrolling = ({ containerSize, listSize }: { containerSize: number; listSize: number }): boolean =>
  containerSize < listSize;
