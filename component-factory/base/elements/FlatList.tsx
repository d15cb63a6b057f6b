/*
 * Wraps FlashList in a measured view and adds index tracking, gaps and a handle for scrolling.
 * Each scroll event passes its offset to the shared scroll tracking and then to the caller. The
 * handle works the other way: it asks the tracking for the current index and moves the list,
 * through FlashList or the tracking's own scrolling. The viewport's length is shared through a
 * ref, which the layout keeps up to date.
 */
import { FlashList, type FlashListRef, type ListRenderItemInfo } from '@shopify/flash-list';
import { throttle } from 'es-toolkit';
import { type ReactElement, type ReactNode, type Ref, useCallback, useImperativeHandle, useMemo, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewProps } from 'react-native';
import { n } from '#styles/lengths.ts';
import type { LengthText } from '#theme/tokens.ts';
import { useHandler } from '#tools/useHandler.ts';
import type { ScrollToIndex } from './listScrolling.ts';
import { type ScrollToOffset, useScrollTracking } from './useScrollController.ts';
import { View } from './View.tsx';

type Length = number | LengthText;
export type FlatListItem<T, X> = { item: T; index: number; extraData: X };

export type FlatListHandle = {
  getOffset: (index: number) => number;
  getCurrentIndex: () => number;
  scrollTo: (params: ScrollToOffset) => void;
  scrollToIndex: (params: ScrollToIndex & { viewPosition?: number; viewOffset?: number }) => void;
  scrollNext: () => void;
  scrollPrev: () => void;
};

export type FlatListProps<T, X = undefined> = Pick<ScrollViewProps, 'snapToAlignment' | 'snapToInterval'> & {
  data: readonly T[];
  /** Draws as a component does: it may use hooks. */
  renderItem: (row: FlatListItem<T, X>) => ReactNode;
  keyExtractor?: (item: T, index: number) => string;
  /** Given to every item; they are drawn again when it changes. */
  extraData?: X;
  /** An item's length along the scroll axis. */
  estimatedItemSize: number;
  /** Between the items. */
  gap?: number;
  horizontal?: boolean;
  direction?: 'horizontal' | 'vertical';
  height?: Length;
  width?: Length;
  /** Fills the list's parent across the scroll axis. */
  stretch?: boolean;
  showScrollbar?: boolean;
  /** The item that the list opens on. */
  initialIndex?: number;
  /** How far past that item's start it opens. */
  initialOffset?: number;
  onScroll?: (offset: number) => void;
  onIndexChange?: (index: number) => void;
  /** Told how much room all items take, as far as their sizes are known. */
  onContentSizeChange?: ScrollViewProps['onContentSizeChange'];
  /** Called once, when the first items stand. */
  onLoad?: () => void;
  testID?: string;
  ref?: Ref<FlatListHandle>;
};

/**
 * Milliseconds in which further steps are dropped after one has been taken.
 */
const STEP_PAUSE = 200;
const FILL = { flex: 1 };

type ItemProps<T, X> = FlatListItem<T, X> & Pick<FlatListProps<T, X>, 'renderItem'>;
/**
 * Hooks in renderItem belong to this component's instance. Called straight from drawItem, they
 * would have no keyed component of their own to keep their state in.
 */
const Item = <T, X>({ renderItem, ...row }: ItemProps<T, X>) => renderItem(row);

export const FlatListComponent = <T, X = undefined>({
  data,
  renderItem,
  keyExtractor,
  extraData,
  estimatedItemSize,
  gap = 0,
  horizontal,
  direction,
  height,
  width,
  stretch,
  snapToAlignment,
  snapToInterval,
  showScrollbar = false,
  initialIndex = 0,
  initialOffset = 0,
  onScroll,
  onIndexChange,
  onContentSizeChange,
  onLoad,
  testID,
  ref,
}: FlatListProps<T, X>): ReactElement => {
  // Either property is enough: a direction of "horizontal" holds even when horizontal is false.
  const isHorizontal = horizontal === true || direction === 'horizontal';
  // Starts with the length asked for, as nothing has been measured yet. A ref, because a new
  // measure needs no new drawing.
  const viewport = useRef(n(isHorizontal ? width : height));
  const scrolling = useScrollTracking<FlashListRef<T>>({
    list: {
      count: data.length,
      itemSize: estimatedItemSize,
      gap,
      // A getter, so that each read finds the latest measure; a plain value would stay as it was
      // when this render ran.
      get viewport() {
        return viewport.current;
      },
    },
    initialIndex,
    onIndexChange,
  });
  const { handleScroll, getCurrentIndex, scrollTo, getOffset } = scrolling;
  const list = scrolling.ref;

  // The tracking hears of the offset first, so it is up to date when the caller's onScroll runs.
  const followScroll = useHandler(({ nativeEvent: { contentOffset } }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const offset = isHorizontal ? contentOffset.x : contentOffset.y;
    handleScroll(offset);
    onScroll?.(offset);
  });
  const showIndex = useHandler((target: Parameters<FlatListHandle['scrollToIndex']>[0]) => {
    // Centring and scroll modes go to the tracking's own scrolling. Other targets go to FlashList,
    // which understands viewPosition and viewOffset; their index is clamped first.
    if (target.center || target.scrollMode) scrolling.scrollToIndex(target);
    else void list.current?.scrollToIndex({ ...target, index: scrolling.clampIndex(target.index) });
  });
  // Memoised because the throttle keeps its pause in itself, and a new one would forget it. Calls
  // at 0, 100 and 250 ms move the list at 0 and 250. Both directions share it, so a step back
  // right after a step forward is dropped as well. A step past either end is clamped in showIndex.
  const step = useMemo(
    () => throttle((items: number) => showIndex({ index: getCurrentIndex() + items, animated: true }), STEP_PAUSE, { edges: ['leading'] }),
    [showIndex, getCurrentIndex],
  );
  useImperativeHandle(ref, () => ({
    getOffset,
    getCurrentIndex,
    scrollTo,
    scrollToIndex: showIndex,
    scrollNext: () => step(1),
    scrollPrev: () => step(-1),
  }));

  const lastIndex = data.length - 1;
  const drawItem = useCallback(
    ({ item, index, extraData: extra }: ListRenderItemInfo<T>) => {
      // The gap is a margin after each item but the last: three items with a gap of 8 get 8, 8 and
      // 0. When items are appended, lastIndex changes and the former last one gets its margin.
      const space = index === lastIndex ? 0 : gap;
      return (
        <View styles={isHorizontal ? { marginRight: space } : { marginBottom: space }}>
          {/* The key, because the view of an item that has left is used for another. */}
          <Item key={keyExtractor?.(item, index) ?? index} renderItem={renderItem} item={item} index={index} extraData={extra as X} />
        </View>
      );
    },
    [renderItem, keyExtractor, lastIndex, gap, isHorizontal],
  );

  const across = stretch ? '100%' : undefined;
  return (
    <View
      styles={{ width: (!isHorizontal && across) || width, height: (isHorizontal && across) || height }}
      onLayout={(layout) => {
        // The layout is undefined when the view goes away; the last measure is then kept.
        if (layout) viewport.current = isHorizontal ? layout.width : layout.height;
      }}
      testID={testID}
    >
      <FlashList
        ref={list}
        style={FILL}
        data={data}
        renderItem={drawItem}
        keyExtractor={keyExtractor}
        extraData={extraData}
        initialScrollIndex={initialIndex}
        initialScrollIndexParams={{ viewOffset: initialOffset }}
        horizontal={isHorizontal}
        snapToAlignment={snapToAlignment}
        snapToInterval={snapToInterval}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={showScrollbar}
        showsVerticalScrollIndicator={showScrollbar}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onScroll={followScroll}
        onContentSizeChange={onContentSizeChange}
        onLoad={onLoad && (() => onLoad())}
      />
    </View>
  );
};

/** A long list of items of one size, which draws only those in sight and reuses their views. */
export const FlatList = FlatListComponent;
