/*
 * Follows the scroll offset of a list and works out from it which item is current. Offsets come in
 * through `handleScroll` and are kept in a ref, while commands go out through `ref` to the
 * platform list, whose own scroll events then bring the new offset back. `useScrollController`
 * builds on the same tracking but copies each state into React state, so its component renders
 * again with every change.
 */
import { useEffect, useRef, useState } from 'react';
import { useHandler } from '#tools/useHandler.ts';
import { clampIndex, indexAt, type ListMeasures, offsetOf, offsetToShow, type ScrollState, type ScrollToIndex } from './listScrolling.ts';

export type ScrollToOffset = { offset: number; animated?: boolean };
/** A platform list. */
export type ScrollTarget = { scrollToOffset: (params: ScrollToOffset) => void };

/**
 * Milliseconds without a scroll event after which scrolling counts as ended.
 */
const QUIET_TIME = 150;
const AT_REST: ScrollState = { scrollOffset: 0, isScrolling: false, scrollDirection: 'forward' };

type ScrollTracking = {
  list: ListMeasures;
  /** Where it stands before the first scroll event. */
  initialIndex?: number;
  onIndexChange?: (index: number) => void;
  /** Told of every scroll event and of the end of scrolling. */
  onState?: (state: ScrollState) => void;
};

/** Knows by arithmetic alone which item of a list is current, and scrolls others into view. Nothing is drawn again for it. */
export const useScrollTracking = <T extends ScrollTarget>({ list, initialIndex = 0, onIndexChange, onState }: ScrollTracking) => {
  const ref = useRef<T>(null);
  // Starting from the offset of the initial item gives a right index and direction before any
  // event. Only the first render's `initialIndex` counts.
  const state = useRef<ScrollState>({ ...AT_REST, scrollOffset: offsetOf(initialIndex, list) });
  const quiet = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Stops a waiting timer when the component goes away, so that `onState` isn't called afterwards.
  useEffect(() => () => clearTimeout(quiet.current), []);

  const setState = useHandler((next: ScrollState) => {
    // The ref is written first, so a listener that asks for the current index already gets the new
    // one.
    state.current = next;
    onState?.(next);
  });
  const getCurrentIndex = useHandler(() => clampIndex(indexAt(state.current.scrollOffset, list), list));
  const handleScroll = useHandler((offset: number) => {
    const { scrollOffset, scrollDirection } = state.current;
    // Has to be read before `setState` replaces the offset; read later, it would equal the new
    // index and no change would be reported.
    const lastIndex = getCurrentIndex();
    const moved = offset > scrollOffset ? 'forward' : 'backward';
    // An event with an unchanged offset keeps the former direction instead of counting as
    // backward.
    setState({ scrollOffset: offset, isScrolling: true, scrollDirection: offset === scrollOffset ? scrollDirection : moved });
    clearTimeout(quiet.current);
    quiet.current = setTimeout(() => setState({ ...state.current, isScrolling: false }), QUIET_TIME);
    if (getCurrentIndex() !== lastIndex) onIndexChange?.(getCurrentIndex());
  });

  const scrollTo = ({ offset, animated = false }: ScrollToOffset) => ref.current?.scrollToOffset({ offset, animated });
  const scrollToIndex = (target: ScrollToIndex) => {
    const offset = offsetToShow(target, state.current.scrollOffset, list);
    // When `offsetToShow` gives no offset, the list stays where it is.
    if (offset !== undefined) scrollTo({ offset, animated: target.animated });
  };
  // Counts from the tracked offset, not from the goal of a running animation: at item 4, two calls
  // before the next scroll event both aim at item 5.
  const scrollBy = (items: number) => scrollToIndex({ index: getCurrentIndex() + items, animated: true });
  return {
    ref,
    handleScroll,
    getCurrentIndex,
    scrollTo,
    scrollToIndex,
    scrollNext: () => scrollBy(1),
    scrollPrev: () => scrollBy(-1),
    clampIndex: (index: number) => clampIndex(index, list),
    getOffset: (index: number) => offsetOf(index, list),
  };
};

type ScrollControllerOptions = {
  data: readonly unknown[];
  estimatedItemSize: number;
  gap?: number;
  height?: number;
  onIndexChange?: (index: number) => void;
};

/** The same for a component that draws by the scroll state. */
export const useScrollController = ({ data, estimatedItemSize, gap = 0, height = 0, onIndexChange }: ScrollControllerOptions) => {
  const [state, setState] = useState(AT_REST);
  const list = { count: data.length, itemSize: estimatedItemSize, gap, viewport: height };
  // The getter is left out of the result, which carries `currentIndex` as a value of this render
  // instead.
  const { getCurrentIndex: _, ...tracking } = useScrollTracking({ list, onIndexChange, onState: setState });
  return { ...tracking, ...state, currentIndex: clampIndex(indexAt(state.scrollOffset, list), list) };
};
