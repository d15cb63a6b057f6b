/*
 * Draws one item at coordinates that two writers share: the gesture while the item is held, and a
 * reaction to the grid's layout otherwise. Scale, opacity and wiggle follow from `heldId` and
 * `shake`, so picking one item up restyles the others without a React render. In a list the
 * gesture goes to a `DragHandle` through context; elsewhere the whole content picks the item up.
 */
import { type ReactNode, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  interpolate,
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { ListItemContext } from './DragHandle.tsx';
import { glide, ITEM, type SharedGrid } from './SharedGrid.ts';
import { type ItemGestureOptions, useItemGesture } from './useItemGesture.ts';

type DraggableGridItemProps = ItemGestureOptions & {
  id: string;
  grid: SharedGrid;
  onLayout: (id: string, height: number) => void;
  children?: ReactNode;
};

const { scale, fade, shaking } = ITEM.animation;

/** One item of the grid: it stands at home or follows the finger, and makes way for the one that is held. */
export const DraggableGridItem = ({ id, grid, onLayout, children, ...options }: DraggableGridItemProps) => {
  const { layout, heldId, shake, itemWidth, mode } = grid;
  const isInList = mode === 'list';
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const gesture = useItemGesture({ ...options, id, grid, x, y });

  // The layout is built anew on each change of order, so coordinates are compared, not objects; an
  // item whose home is unchanged starts no glide.
  useAnimatedReaction(
    () => layout.value?.positions[id],
    (home, before) => {
      // There is no home until all items are measured. The held item is left to its gesture, or it
      // would be pulled away from the finger.
      if (!home || heldId.get() === id) return;
      // The first home is taken at once; a glide would show the item flying in from 0,0.
      if (!before) {
        x.set(home.x);
        y.set(home.y);
      } else if (home.x !== before.x || home.y !== before.y) {
        glide(x, home.x);
        glide(y, home.y);
      }
    },
  );
  const size = useDerivedValue(() => withSpring(heldId.value === id && !isInList ? scale.to : scale.from));
  // An item fades while another one is held; in a list it doesn't, as its content can show that
  // through `useHeldItem`.
  const opacity = useDerivedValue(() => withSpring(isInList || heldId.value === id || heldId.value === '' ? fade.to : fade.from));
  const motion = useAnimatedStyle(() => {
    const isHeld = heldId.value === id;
    // The held item keeps straight under the finger while the others turn with `shake`.
    const angle = isHeld ? 0 : interpolate(shake.value, shaking.input, shaking.output);
    return {
      zIndex: isHeld ? 2 : 1,
      opacity: opacity.value,
      transform: [{ translateX: x.value }, { translateY: y.value }, { scale: size.value }, { rotate: `${angle}deg` }],
    };
  });

  // A new object on each render would make each reader of the context render again.
  const listItem = useMemo(() => ({ gesture, id, heldId }), [gesture, id, heldId]);
  return (
    <Animated.View
      needsOffscreenAlphaCompositing
      onLayout={({ nativeEvent }) => onLayout(id, nativeEvent.layout.height)}
      style={[styles.item, { width: itemWidth }, motion]}
    >
      {isInList ? (
        <ListItemContext value={listItem}>{children}</ListItemContext>
      ) : (
        // Around the item it would stay behind when that moves, and Android finds no buttons outside of it.
        <GestureDetector gesture={gesture} touchAction={options.enableLongPress ? 'pan-y' : 'none'}>
          <View style={styles.content}>{children}</View>
        </GestureDetector>
      )}
    </Animated.View>
  );
};

/**
 * Absolute items give their parent no height, so the body sets its own from the layout's
 * `contentHeight`.
 */
const styles = StyleSheet.create({
  item: { position: 'absolute', ...ITEM.offset, alignItems: 'center', justifyContent: 'center' },
  content: { width: '100%', alignItems: 'center' },
});
