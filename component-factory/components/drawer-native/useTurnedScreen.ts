import { ANIMATION_STATUS, useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { useAnimatedReaction } from 'react-native-reanimated';

/**
 * A turned screen can send the sheet to a size of the screen before, and call it back before it has moved. The sheet then takes itself for
 * being in place and goes all the same: it is stopped.
 */
export const useTurnedScreen = (): void => {
  const { animatedAnimationState, animatedDetentsState, animatedPosition, stopAnimation } = useBottomSheetInternal();
  useAnimatedReaction(
    () => animatedDetentsState.get().detents,
    (detents) => {
      const { status, nextIndex = -1, nextPosition } = animatedAnimationState.get();
      const position = detents?.[nextIndex];
      if (position === undefined || position === nextPosition || position !== animatedPosition.get()) return;
      if (status === ANIMATION_STATUS.RUNNING) stopAnimation();
    },
    [animatedAnimationState, animatedDetentsState, animatedPosition, stopAnimation],
  );
};
