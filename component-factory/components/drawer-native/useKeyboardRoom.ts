import { KEYBOARD_STATUS, useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { useEffect } from 'react';
import { State } from 'react-native-gesture-handler';
import { KeyboardEvents } from 'react-native-keyboard-controller';
import { useSheetContext } from './SheetContext.ts';

/** The drawer rises for the keyboard and then comes back. By itself a sheet heeds the keyboard of its own kind of inputs only. */
export const useKeyboardRoom = (): void => {
  const { comeBack } = useSheetContext();
  const { animatedKeyboardState, animatedContentGestureState, animatedHandleGestureState } = useBottomSheetInternal();
  useEffect(() => {
    const shown = KeyboardEvents.addListener('keyboardWillShow', ({ height, duration }) =>
      animatedKeyboardState.set((state) => ({ ...state, status: KEYBOARD_STATUS.SHOWN, height, duration })),
    );
    const hidden = KeyboardEvents.addListener('keyboardWillHide', ({ duration }) => {
      animatedKeyboardState.set((state) => ({ ...state, status: KEYBOARD_STATUS.HIDDEN, duration }));
      const isHeld = [animatedContentGestureState, animatedHandleGestureState].some((gesture) => gesture.get() === State.ACTIVE);
      if (!isHeld) comeBack();
    });
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, [comeBack, animatedKeyboardState, animatedContentGestureState, animatedHandleGestureState]);
};
