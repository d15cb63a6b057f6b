import type { ViewStyle } from 'react-native';
import { Extrapolation, interpolate } from 'react-native-reanimated';

/** How the pages look: the left neighbour, the centred page and the right neighbour. */
export type Interpolators = {
  /** How many pages away from the centre they have got there. */
  inputRange?: readonly [number, number, number];
  scale?: readonly [number, number, number];
  opacity?: readonly [number, number, number];
};
/** The style of a page that is so many pages away from the centre. A worklet. */
export type PageAnimation = (offset: number) => ViewStyle;

export const pageAnimation = (step: number, { inputRange = [-1, 0, 1], scale = [1, 1, 1], opacity = [1, 1, 1] }: Interpolators = {}) => {
  return (offset: number): ViewStyle => {
    'worklet';
    return {
      transform: [
        { scale: interpolate(offset, inputRange, scale, Extrapolation.CLAMP) },
        { translateX: interpolate(offset, inputRange, [-step, 0, step]) },
      ],
      opacity: interpolate(offset, inputRange, opacity, Extrapolation.CLAMP),
    };
  };
};
