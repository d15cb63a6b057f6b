import {
  ANIMATION_SOURCE,
  type GestureEventsHandlersHookType,
  useBottomSheetInternal,
  useGestureEventsHandlersDefault,
} from '@gorhom/bottom-sheet';
import { useMemo } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useSheetContext } from './SheetContext.ts';

/** How far the drawer must be pulled down to close. */
const CLOSING_PULL = 50;
/** The share of its speed, per second, that a released sheet still travels. */
const TRAVEL = 0.2;

/** A pull closes the drawer from its lowest size only; from a higher one it goes to a lower at most. */
export const useSheetGestures: GestureEventsHandlersHookType = () => {
  const { isStill, close, onDrag } = useSheetContext();
  const { animatedPosition, animatedDetentsState, animatedLayoutState, enablePanDownToClose, animateToPosition, stopAnimation } =
    useBottomSheetInternal();
  const { handleOnStart, handleOnChange, handleOnEnd, handleOnFinalize } = useGestureEventsHandlersDefault();
  const start = useSharedValue(0);

  return useMemo(
    () => ({
      handleOnStart: (source, event) => {
        'worklet';
        handleOnStart(source, event);
        start.set(animatedPosition.get());
      },
      handleOnChange: (source, event) => {
        'worklet';
        handleOnChange(source, event);
        scheduleOnRN(onDrag, animatedLayoutState.get().containerHeight - animatedPosition.get());
      },
      handleOnEnd: (source, event) => {
        'worklet';
        stopAnimation(); // one that was asked for meanwhile: the sheet would take it for running still
        const { detents = [], closedDetentPosition = 0 } = animatedDetentsState.get();
        const lowest = detents[0] ?? closedDetentPosition;
        const way = lowest - start.get(); // down to the lowest size; none or less when it began there
        if (enablePanDownToClose && way < 1 && animatedPosition.get() - start.get() > CLOSING_PULL) {
          if (isStill) scheduleOnRN(close);
          else animateToPosition(closedDetentPosition, ANIMATION_SOURCE.GESTURE, event.velocityY);
          return;
        }
        const translationY = Math.min(event.translationY, way);
        const velocityY = Math.min(event.velocityY, (way - translationY) / TRAVEL);
        handleOnEnd(source, { ...event, translationY, velocityY });
      },
      handleOnFinalize,
    }),
    [
      start,
      isStill,
      close,
      onDrag,
      animatedPosition,
      animatedDetentsState,
      animatedLayoutState,
      enablePanDownToClose,
      animateToPosition,
      stopAnimation,
      handleOnStart,
      handleOnChange,
      handleOnEnd,
      handleOnFinalize,
    ],
  );
};
