import { useWindowDimensions } from 'react-native';
import { clamp, Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useMeasures } from '#vault/measures.ts';

const LARGEST_PICTURE = 3;

/** How the header follows the list. Until the offset `maxY` all of it moves; there the goal has reached the top, and stays. */
export const useCollapse = (translateY: SharedValue<number>, headerHeight: number) => {
  const { height: screenHeight } = useWindowDimensions();
  const { minHeaderHeight, distOverHeader, statusBarAndHeaderHeight } = useMeasures();
  const maxY = Math.max(0, minHeaderHeight - (statusBarAndHeaderHeight + headerHeight + distOverHeader));

  const containerStyle = useAnimatedStyle(() => ({
    height: clamp(minHeaderHeight - translateY.get(), statusBarAndHeaderHeight, screenHeight),
  }));
  const pictureStyle = useAnimatedStyle(() => ({
    transform: [
      { translateY: -clamp(translateY.get(), 0, maxY) },
      { scale: interpolate(translateY.get(), [-minHeaderHeight, 0], [LARGEST_PICTURE, 1], Extrapolation.CLAMP) },
    ],
  }));
  return { maxY, containerStyle, pictureStyle };
};
