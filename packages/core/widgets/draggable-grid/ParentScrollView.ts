import type Animated from 'react-native-reanimated';
import type { AnimatedRef, SharedValue } from 'react-native-reanimated';

/** The scroll view of a page around the grid: a tile that is dragged to its edge scrolls it. The page keeps the values up to date. */
export type ParentScrollView = {
  scrollView: AnimatedRef<Animated.ScrollView>;
  scrollY: SharedValue<number>;
  /** How much of it can be seen. */
  scrollHeight: SharedValue<number>;
  /** Its top within its own container. */
  positionYOnScreen: SharedValue<number>;
};
