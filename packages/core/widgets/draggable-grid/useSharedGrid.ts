/*
 * Builds the shared values from which the grid is laid out. `elements` and `positions` start empty
 * and are filled from outside; `layout` follows from both. What is returned keeps its identity
 * until one of its parts changes, so hooks may depend on it.
 */
import { useScreenDimensions } from '@component-factory/base';
import { useMemo } from 'react';
import type Animated from 'react-native-reanimated';
import {
  Easing,
  useAnimatedReaction,
  useAnimatedRef,
  useDerivedValue,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { getPositions, type GridMode, type Order } from './gridLayout.ts';
import type { ParentScrollView } from './ParentScrollView.ts';
import { ITEM, type SharedGrid } from './SharedGrid.ts';

type GridOptions = {
  numColumns: number;
  margin: number;
  mode: GridMode;
  isShaking: boolean;
  scroll: ParentScrollView;
};

const ONE_SHAKE = { duration: 500, easing: Easing.linear };

/** The grid's state on the UI thread, where its items are laid out. */
export const useSharedGrid = ({ numColumns, margin, mode, isShaking, scroll }: GridOptions): SharedGrid => {
  const { width } = useScreenDimensions();
  // A width of 390 with 2 columns and a margin of 10 gives 195 - 10 = 185.
  const itemWidth = width / numColumns - margin;
  const maxX = Math.max(0, width - itemWidth - margin - ITEM.offset.left);

  const elements = useSharedValue<Readonly<Record<string, number>>>({});
  const positions = useSharedValue<Order>({});
  const layout = useDerivedValue(() => {
    // Without heights there is no layout yet, and readers of `layout` must reckon with undefined.
    const isMeasured = Object.keys(elements.value).length > 0;
    return isMeasured ? getPositions({ elements: elements.value, positions: positions.value, numColumns, itemWidth, mode }) : undefined;
  });
  const heldId = useSharedValue('');
  const shake = useSharedValue(0);
  useAnimatedReaction(
    () => isShaking && heldId.value !== '',
    (runs) => {
      // Setting 0 also stops a running repeat, so the shake comes to rest when the item is let go.
      shake.set(0);
      // -1 repeats without end.
      if (runs) shake.set(withRepeat(withTiming(1, ONE_SHAKE), -1));
    },
  );
  const content = useAnimatedRef<Animated.View>();
  return useMemo(
    () => ({ numColumns, itemWidth, mode, maxX, elements, positions, layout, heldId, shake, content, scroll }),
    [numColumns, itemWidth, mode, maxX, elements, positions, layout, heldId, shake, content, scroll],
  );
};
