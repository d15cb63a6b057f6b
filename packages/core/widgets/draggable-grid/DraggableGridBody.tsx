import { pxToNumber, useHandler } from '@component-factory/base';
import { useActionLabels } from '@component-factory/components';
import { type ReactElement, type ReactNode, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedReaction, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useDesignSystemTheme } from '#screen-kit/brand/index.ts';
import { DraggableGridItem } from './DraggableGridItem.tsx';
import { exchange, type GridMode, keysOf, type Order } from './gridLayout.ts';
import type { ParentScrollView } from './ParentScrollView.ts';
import { PlaceControl } from './PlaceControl.tsx';
import { glide, GRID, type SharedGrid } from './SharedGrid.ts';
import type { ItemGestureOptions } from './useGestures.ts';
import { useSharedGrid } from './useSharedGrid.ts';

export type GridBodyProps<T> = Partial<Pick<ItemGestureOptions, 'editing' | 'enableLongPress'>> & {
  /** In their order. A new list takes the place of what the customer has moved. */
  data: readonly T[];
  renderItem: (item: T) => ReactElement;
  /** After each drop, with the items' keys in their order, and each one's place. */
  onDragEnd?: (keys: string[], order: Order) => void;
  numColumns?: number;
  margin?: number;
  /** Items stand side by side in turn, or each in the column that is shortest so far. */
  mode?: GridMode;
  /** The other items wiggle while one is held. */
  enableShakingAnimation?: boolean;
  /** What stands in the grid's place while it is loading. */
  externalLoading?: { isLoading: boolean; renderCustomLoadingAnimation: () => ReactNode };
};

type Item = { id: string | number };

const orderOf = (data: readonly Item[]): Order => Object.fromEntries(data.map(({ id }, place) => [String(id), place]));

/** Collects the items' heights; they count once all are known. */
const useMeasuring = (data: readonly Item[], { elements }: SharedGrid) => {
  const [heights] = useState(() => new Map<string, number>());
  const [isMeasured, setMeasured] = useState(false);
  const measure = useHandler((id: string, height: number) => {
    if (heights.get(id) === height) return;
    heights.set(id, height);
    if (!data.every((item) => heights.has(String(item.id)))) return;
    elements.set(Object.fromEntries(heights));
    setMeasured(true);
  });
  return { isMeasured: isMeasured || data.length === 0, measure };
};

/** As high as its items; it follows their moves. */
const useFrame = ({ layout }: SharedGrid, margin: number) => {
  const height = useSharedValue(0);
  useAnimatedReaction(
    () => layout.value?.contentHeight,
    (next, before) => {
      if (next === undefined) return;
      if (before) glide(height, next);
      else height.set(next);
    },
  );
  return useAnimatedStyle(() => ({ height: height.value + 2 * margin }));
};

/** The grid itself, in a view that scrolls. */
export const DraggableGridBody = <T extends Item>({
  data,
  renderItem,
  onDragEnd,
  numColumns = GRID.numColumns,
  margin = GRID.margin,
  mode = 'default',
  editing = true,
  enableLongPress,
  enableShakingAnimation = false,
  externalLoading,
  scroll,
}: GridBodyProps<T> & { scroll: ParentScrollView }) => {
  /** As it stands while nothing is held. */
  const [settled, settle] = useState(() => ({ data, order: orderOf(data) }));
  if (settled.data !== data) settle({ data, order: orderOf(data) });
  const { order } = settled;

  const grid = useSharedGrid({ order, numColumns, margin, mode, isShaking: enableShakingAnimation, scroll });
  const { positions } = grid;
  useEffect(() => positions.set(orderOf(data)), [data, positions]);
  const { isMeasured, measure } = useMeasuring(data, grid);
  const isLoading = !isMeasured || externalLoading?.isLoading === true;
  const frame = useFrame(grid, margin);
  const { move: label } = useActionLabels();
  const marginBottom = pxToNumber(useDesignSystemTheme().spacing.s3);

  const drop = useHandler((dropped: Order) => {
    settle({ data, order: dropped });
    onDragEnd?.(keysOf(dropped), dropped);
  });
  const move = (id: string, by: 1 | -1) => {
    const other = keysOf(order)[(order[id] ?? 0) + by];
    if (other === undefined) return;
    const moved = exchange(order, id, other);
    positions.set(moved);
    drop(moved);
  };

  const contents = useMemo(() => data.map((item) => renderItem(item)), [data, renderItem]);
  return (
    <>
      {isLoading && <View>{externalLoading?.renderCustomLoadingAnimation()}</View>}
      <Animated.View
        ref={grid.content}
        aria-hidden={isLoading}
        style={[styles.content, { marginBottom }, isLoading && styles.hidden, frame]}
      >
        {data.map((item, index) => {
          const id = String(item.id);
          return (
            <DraggableGridItem
              key={id}
              id={id}
              grid={grid}
              editing={editing}
              enableLongPress={enableLongPress}
              onLayout={measure}
              onDrop={drop}
            >
              {contents[index]}
              {editing && <PlaceControl label={label} place={order[id] ?? index} count={data.length} onMove={(by) => move(id, by)} />}
            </DraggableGridItem>
          );
        })}
      </Animated.View>
    </>
  );
};

const styles = StyleSheet.create({
  content: { zIndex: 1 },
  hidden: { position: 'absolute', opacity: 0, pointerEvents: 'none' },
});
