import { Dimensions } from 'react-native';

export type ScreenDimensions = { width: number; height: number };

/** The screen as it is at the moment of the call. */
export const ScreenHelper = {
  get clientWidth(): number {
    return Dimensions.get('window').width;
  },
  getDimensions(): ScreenDimensions & { clientWidth: number } {
    const { width, height } = Dimensions.get('window');
    return { width, height, clientWidth: width };
  },
};
