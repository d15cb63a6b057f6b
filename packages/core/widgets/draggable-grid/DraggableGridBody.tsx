import { pxToNumber, useHandler } from '@component-factory/base';
import { useActionLabels } from '@component-factory/components';
import { type ReactElement, type ReactNode, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedReaction, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useDesignSystemTheme } from '#screen-kit/brand/index.ts';
import { DraggableGridItem } from './DraggableGridItem.tsx';
import type { GridMode } from './gridLayout.ts';
import type { ParentScrollView } from './ParentScrollView.ts';
import { PlaceControl } from '@component-factory/components/place-control';
import { glide, GRID, type SharedGrid } from './SharedGrid.ts';
import type { ItemGestureOptions } from './useItemGesture.ts';
import { useHeldPage } from './useHeldPage';
import { useMeasuring } from './useMeasuring.ts';
import { type OrderListener, useOrder } from './useOrder.ts';
import { useSharedGrid } from './useSharedGrid.ts';

export type GridBodyProps<T> = Partial<Pick<ItemGestureOptions, 'editing' | 'enableLongPress'>> & {
  /** In their order. A new list takes the place of what the customer has moved. */
  data: readonly T[];
  renderItem: (item: T) => ReactElement;
  /** What a screen reader calls an item that can be moved. */
  nameOf?: (item: T) => string | undefined;
  /** Told when an item is picked up. */
  onDragStart?: () => void;
  /** Told after each drop. */
  onDragEnd?: OrderListener;
  numColumns?: number;
  margin?: number;
  /**
   * Items stand side by side in turn, or each in the column that is shortest so far.
   * The rows of a list are picked up by their `DragHandle`, and have buttons for those who don't drag.
   */
  mode?: GridMode;
  /** The other items wiggle while one is held. */
  enableShakingAnimation?: boolean;
  /** What stands in the grid's place while it is loading. */
  externalLoading?: { isLoading: boolean; renderCustomLoadingAnimation: () => ReactNode };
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
export const DraggableGridBody = <T extends { id: string | number }>({
  data,
  renderItem,
  nameOf,
  onDragStart,
  onDragEnd,
  mode = 'default',
  numColumns = mode === 'list' ? 1 : GRID.numColumns,
  margin = GRID.margin,
  editing = true,
  enableLongPress,
  enableShakingAnimation = false,
  externalLoading,
  scroll,
}: GridBodyProps<T> & { scroll: ParentScrollView }) => {
  const grid = useSharedGrid({ numColumns, margin, mode, isShaking: enableShakingAnimation, scroll });
  const { order, drop, move } = useOrder(data, grid, onDragEnd);
  const { isMeasured, measure } = useMeasuring(data, grid);
  const isLoading = !isMeasured || externalLoading?.isLoading === true;
  const frame = useFrame(grid, margin);
  useHeldPage(grid);
  const { move: action } = useActionLabels();
  const marginBottom = pxToNumber(useDesignSystemTheme().spacing.s3);

  const pickUp = useHandler(() => onDragStart?.());

  const isMovable = editing && !isLoading && data.length > 1 && mode !== 'list';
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
          const name = nameOf?.(item);
          return (
            <DraggableGridItem
              key={id}
              id={id}
              grid={grid}
              editing={editing}
              enableLongPress={enableLongPress}
              onLayout={measure}
              onPickUp={pickUp}
              onDrop={drop}
            >
              {contents[index]}
              {isMovable && (
                <PlaceControl
                  label={name ? `${action}: ${name}` : action}
                  place={order[id] ?? index}
                  count={data.length}
                  onMove={(by) => move(id, by)}
                />
              )}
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
