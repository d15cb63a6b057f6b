import { ANIMATION_SOURCE, KEYBOARD_STATUS, useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { useEffect } from 'react';
import { State } from 'react-native-gesture-handler';
import { KeyboardEvents } from 'react-native-keyboard-controller';
import { scheduleOnUI } from 'react-native-worklets';
import { useSheetContext } from './SheetContext.ts';

/**
 * The drawer rises for the keyboard and then comes back to the size that it opened at. By itself a sheet heeds the keyboard of its
 * own kind of inputs only, and none at all on its way: it is stopped first.
 */
export const useKeyboardRoom = (): void => {
  const { openIndex } = useSheetContext();
  const {
    animatedKeyboardState,
    animatedAnimationState,
    animatedDetentsState,
    animatedContentGestureState,
    animatedHandleGestureState,
    isInTemporaryPosition,
    animateToPosition,
    stopAnimation,
  } = useBottomSheetInternal();

  useEffect(() => {
    const isClosing = () => {
      'worklet';
      return animatedAnimationState.get().nextIndex === -1;
    };
    const rise = (height: number, duration: number) => {
      'worklet';
      if (animatedKeyboardState.get().status !== KEYBOARD_STATUS.SHOWN && !isClosing()) stopAnimation();
      animatedKeyboardState.set((state) => ({ ...state, status: KEYBOARD_STATUS.SHOWN, height, duration }));
    };
    const comeBack = (duration: number) => {
      'worklet';
      animatedKeyboardState.set((state) => ({ ...state, status: KEYBOARD_STATUS.HIDDEN, duration }));
      const isHeld = [animatedContentGestureState, animatedHandleGestureState].some((gesture) => gesture.get() === State.ACTIVE);
      const position = animatedDetentsState.get().detents?.[openIndex];
      if (isHeld || isClosing() || position === undefined) return;
      stopAnimation();
      isInTemporaryPosition.set(false);
      animateToPosition(position, ANIMATION_SOURCE.USER);
    };
    const shown = KeyboardEvents.addListener('keyboardWillShow', ({ height, duration }) => scheduleOnUI(rise, height, duration));
    const hidden = KeyboardEvents.addListener('keyboardWillHide', ({ duration }) => scheduleOnUI(comeBack, duration));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, [
    openIndex,
    animatedKeyboardState,
    animatedAnimationState,
    animatedDetentsState,
    animatedContentGestureState,
    animatedHandleGestureState,
    isInTemporaryPosition,
    animateToPosition,
    stopAnimation,
  ]);
};
