import { clamp } from 'es-toolkit';

export type ListMeasures = {
  count: number;
  itemSize: number;
  gap: number;
  /** The visible length along the scroll axis. */
  viewport: number;
};
export type ScrollToIndex = {
  index: number;
  animated?: boolean;
  /** Brings the item's middle to the middle. */
  center?: boolean;
  /** "if-needed" leaves an item that can be seen where it is. */
  scrollMode?: 'if-needed' | (string & {});
};

const stepOf = ({ itemSize, gap }: ListMeasures) => itemSize + gap;

export const indexAt = (offset: number, list: ListMeasures): number => Math.floor(offset / stepOf(list));
export const clampIndex = (index: number, { count }: ListMeasures): number => clamp(index, 0, Math.max(0, count - 1));
export const offsetOf = (index: number, list: ListMeasures): number => clamp(index * stepOf(list), 0, list.count * stepOf(list));

/** Where to scroll to for an item; nothing when it may stay where it is. */
export const offsetToShow = ({ index, center, scrollMode }: ScrollToIndex, scrolled: number, list: ListMeasures): number | undefined => {
  const offset = offsetOf(index, list);
  if (scrollMode !== 'if-needed') return center ? offset - (list.viewport - list.itemSize) / 2 : offset;
  const isBelow = scrolled + list.viewport - stepOf(list) < offset;
  if (isBelow) return offset - list.viewport + list.itemSize;
  return scrolled > offset ? offset : undefined;
};

const OVERSCAN = 4;

export type ScrollState = { scrollOffset: number; isScrolling: boolean; scrollDirection: 'forward' | 'backward' };

/** The items worth drawing: those in sight and some around them, fewer behind the direction of travel. */
export const drawnRange = ({ scrollOffset, isScrolling, scrollDirection }: ScrollState, list: ListMeasures): number[] => {
  if (list.count === 0) return [];
  const step = stepOf(list);
  const current = indexAt(scrollOffset, list);
  const first = clampIndex(current, list);
  const last = clampIndex(current + Math.ceil((list.viewport + scrollOffset - current * step) / step) - 1, list);
  const before = isScrolling && scrollDirection !== 'backward' ? 1 : OVERSCAN;
  const after = isScrolling && scrollDirection !== 'forward' ? 1 : OVERSCAN;
  const start = Math.max(0, first - before);
  const end = Math.min(list.count - 1, last + after);
  return Array.from({ length: end - start + 1 }, (_, index) => start + index);
};
