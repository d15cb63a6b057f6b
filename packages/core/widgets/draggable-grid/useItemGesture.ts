import { Platform, takeTouch } from '@component-factory/base';
import { useEffect } from 'react';
import { usePanGesture } from 'react-native-gesture-handler';
import { clamp, measure, scrollTo, type SharedValue, useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets';
import { getOrder, type Order } from './gridLayout.ts';
import { glide, ITEM, type SharedGrid } from './SharedGrid.ts';

export type ItemGestureOptions = {
  editing: boolean;
  /** Picks items up by a long press, of half a second when it has no duration; else a plain drag does. */
  enableLongPress?: { duration?: number };
  /** The item has been picked up. */
  onPickUp: () => void;
  /** The item has been let go and, except in a list, is at home again. */
  onDrop: (order: Order) => void;
};
type GestureOptions = ItemGestureOptions & {
  id: string;
  grid: SharedGrid;
  /** Where the item is, from the grid's origin. */
  x: SharedValue<number>;
  y: SharedValue<number>;
};

/** How far a movement of the finger scrolls the page. */
const SCROLL_STEP = 10;
/** The page scrolls down while an item has less room than this below it. */
const SCROLL_ROOM = 200;
const ANDROID_LONG_PRESS = 150;

const holdingTime = ({ duration }: { duration?: number }) =>
  Platform.is('android') ? ANDROID_LONG_PRESS : duration || ITEM.longPress.duration;

/** An item is picked up, follows the finger while others make room for it, and goes home. */
export const useItemGesture = ({ id, grid, x, y, editing, enableLongPress, onPickUp, onDrop }: GestureOptions) => {
  const { heldId, positions, layout, elements, content, scroll, maxX, numColumns, itemWidth, mode } = grid;
  const start = useSharedValue({ x: 0, y: 0, scrollY: 0, top: 0 });
  const travel = useSharedValue({ x: 0, y: 0 });

  const follow = () => {
    'worklet';
    const heights = elements.get();
    const from = start.get();
    const maxY = Math.max(0, (layout.get()?.contentHeight ?? 0) - (heights[id] ?? 0));
    const place = {
      x: clamp(from.x + travel.get().x, 0, maxX),
      y: clamp(from.y + travel.get().y + scroll.scrollY.get() - from.scrollY, 0, maxY),
    };
    x.set(place.x);
    y.set(place.y);
    positions.set(getOrder({ id, ...place, elements: heights, positions: positions.get(), numColumns, itemWidth, mode }));
  };
  const scrollAtEdge = () => {
    'worklet';
    const from = start.get();
    const offset = scroll.scrollY.get();
    const shownAt = from.top + y.get() - (offset - from.scrollY);
    const room = scroll.scrollHeight.get() - scroll.positionYOnScreen.get() - shownAt - (elements.get()[id] ?? 0);
    const way = travel.get().y;
    if (way < 0 && shownAt < 0 && offset > 0) scrollTo(scroll.scrollView, 0, Math.max(0, offset - SCROLL_STEP), false);
    else if (way > 0 && room < SCROLL_ROOM) scrollTo(scroll.scrollView, 0, offset + SCROLL_STEP, false);
  };

  // The page moves under the finger, too.
  useAnimatedReaction(
    () => scroll.scrollY.value,
    () => {
      if (heldId.get() === id) follow();
    },
  );
  useEffect(() => {
    const release = () => {
      'worklet';
      if (heldId.get() === id) heldId.set('');
    };
    return () => scheduleOnUI(release);
  }, [heldId, id]);

  return usePanGesture({
    testID: `draggable-${id}`,
    enabled: editing,
    activateAfterLongPress: enableLongPress && holdingTime(enableLongPress),
    onActivate: () => {
      'worklet';
      if (heldId.get() !== '') return;
      const top = (measure(content)?.pageY ?? 0) - (measure(scroll.scrollView)?.pageY ?? 0);
      start.set({ x: x.get(), y: y.get(), scrollY: scroll.scrollY.get(), top });
      travel.set({ x: 0, y: 0 });
      heldId.set(id);
      scheduleOnRN(onPickUp);
    },
    onUpdate: (event) => {
      'worklet';
      if (heldId.get() !== id) return;
      travel.set({ x: event.translationX, y: event.translationY });
      follow();
      scrollAtEdge();
    },
    onDeactivate: () => {
      'worklet';
      takeTouch();
      if (heldId.get() !== id) return;
      heldId.set('');
      const order = positions.get();
      const home = layout.get()?.positions[id];
      if (!home) return;
      const report = () => {
        'worklet';
        scheduleOnRN(onDrop, order);
      };
      glide(y, home.y);
      // A list stands among buttons that act on its order.
      if (mode === 'list') report();
      glide(x, home.x, mode === 'list' ? undefined : report);
    },
  });
};
