import { draggableGridTheme } from '@component-factory/base/theme';
import type Animated from 'react-native-reanimated';
import { type AnimatedRef, Easing, type SharedValue, withTiming } from 'react-native-reanimated';
import type { GridLayout, GridMode, Order } from './gridLayout.ts';
import type { ParentScrollView } from './ParentScrollView.ts';

export const { container: GRID, item: ITEM } = draggableGridTheme;

/** What the grid's items share on the UI thread. */
export type SharedGrid = {
  numColumns: number;
  itemWidth: number;
  mode: GridMode;
  /** How far to the right an item can go. */
  maxX: number;
  /** The items' heights by their keys. */
  elements: SharedValue<Readonly<Record<string, number>>>;
  positions: SharedValue<Order>;
  /** None before all items have been measured. */
  layout: SharedValue<GridLayout | undefined>;
  /** The key of the item that is held; empty while none is. */
  heldId: SharedValue<string>;
  /** Runs from 0 to 1 again and again while an item is held. */
  shake: SharedValue<number>;
  content: AnimatedRef<Animated.View>;
  /** What moves when a held item comes near an edge. */
  scroll: ParentScrollView;
};

const GLIDE = { ...ITEM.animation.translate, easing: Easing.inOut(Easing.ease) };

export const glide = (value: SharedValue<number>, to: number, ended?: () => void): void => {
  'worklet';
  value.set(withTiming(to, GLIDE, ended));
};
