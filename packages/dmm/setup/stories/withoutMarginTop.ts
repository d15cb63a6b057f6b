import { Dimensions } from 'react-native';

/** Of a phone's screen, height by width. */
const STANDARD = 19.5 / 9;
const TOLERANCE = 0.01;

/** Screens of another shape than most, shorter ones above all, have no insets to spare at the top. */
export const withoutMarginTop = (): boolean => {
  const { height, width } = Dimensions.get('screen');
  return Math.abs(height / width - STANDARD) >= TOLERANCE;
};
