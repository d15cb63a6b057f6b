/*
 * Chooses what the grid scrolls in: the page's scroll view when the caller passes one, else a
 * scroll view of its own. Either way the body gets the same set of shared values, which dragging
 * reads to keep an item under the finger and to scroll near an edge. The choice is between two
 * components, so the hooks for the own scroll view run just where it exists.
 */
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedRef, useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { DraggableGridBody, type GridBodyProps } from './DraggableGridBody.tsx';
import type { ParentScrollView } from './ParentScrollView.ts';
import { GRID } from './SharedGrid.ts';

export type DraggableGridProps<T> = GridBodyProps<T> & {
  /** Without one the grid scrolls by itself. */
  parentScrollView?: ParentScrollView;
};

const ScrollingGrid = <T extends { id: string | number }>(props: GridBodyProps<T>) => {
  const scrollView = useAnimatedRef<Animated.ScrollView>();
  const scrollY = useSharedValue(0);
  const scrollHeight = useSharedValue(0);
  // Stays 0, so nothing is taken off the visible height when the room below a held item is worked
  // out: 600 high, with an item of 100 shown at 350, leaves 150.
  const positionYOnScreen = useSharedValue(0);
  const scroll = useMemo(
    () => ({ scrollView, scrollY, scrollHeight, positionYOnScreen }),
    [scrollView, scrollY, scrollHeight, positionYOnScreen],
  );
  // A held item's gesture reacts to this value and shifts the item by as much as the content has
  // scrolled.
  const follow = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));
  return (
    <Animated.ScrollView
      ref={scrollView}
      bounces={false}
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      onScroll={follow}
      scrollEventThrottle={GRID.scrollEventThrottle}
      onLayout={({ nativeEvent }) => scrollHeight.set(nativeEvent.layout.height)}
      style={styles.scroll}
    >
      <DraggableGridBody {...props} scroll={scroll} />
    </Animated.ScrollView>
  );
};

/** Items in columns, which the customer puts in order: each can be picked up and dragged to another place. */
export const DraggableGrid = <T extends { id: string | number }>({ parentScrollView, ...props }: DraggableGridProps<T>) =>
  parentScrollView ? <DraggableGridBody {...props} scroll={parentScrollView} /> : <ScrollingGrid {...props} />;

const styles = StyleSheet.create({ scroll: { flex: 1 } });
