import { clamp } from 'es-toolkit';
import { useLayoutEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance } from 'react-native';
import { placeKeeping } from './placeKeeping';
import type { ChartLayout } from './useChartLayout.ts';

interface ChartScrollOptions {
  count: number;
  /** The bar at the right edge. */
  initialIndex: number;
  layout: ChartLayout;
  onMove: () => void;
}

/** Places are counted from the right end, where they stay the same when older bars come. */
export const useChartScroll = ({ count, initialIndex, layout: { barsInView, itemWidth }, onMove }: ChartScrollOptions) => {
  const last = Math.max(count - barsInView, 0);
  const scroller = useRef<ScrollViewInstance>(null);
  const [newest, setNewest] = useState(clamp(initialIndex, 0, last));
  /** In bars; between two of them while the chart moves. */
  const place = useRef(newest);

  const offsetOf = (index: number) => (last - clamp(index, 0, last)) * itemWidth;
  const [contentOffset] = useState({ x: offsetOf(newest), y: 0 });
  const moveTo = (index: number, animated = true) => scroller.current?.scrollTo({ x: offsetOf(index), animated });

  const whatMoves = placeKeeping ? itemWidth : offsetOf(0);
  // oxlint-disable-next-line react/exhaustive-deps -- only then is the place lost
  useLayoutEffect(() => moveTo(place.current, false), [whatMoves]);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentSize, layoutMeasurement, contentOffset } = nativeEvent;
    place.current = (contentSize.width - layoutMeasurement.width - contentOffset.x) / itemWidth;
    const index = clamp(Math.round(place.current), 0, last);
    if (index === newest) return;
    setNewest(index);
    onMove();
  };
  return {
    newest,
    oldest: Math.min(newest + barsInView, count) - 1,
    moveTo,
    scrolling: { ref: scroller, onScrollBeginDrag: onMove, onScroll, scrollEventThrottle: 16, contentOffset, ...placeKeeping },
  };
};
