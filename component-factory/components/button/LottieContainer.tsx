import { Box, type ElementSizeKey, useThemeComponents } from '@component-factory/base';
import type { ReactNode } from 'react';
import { measuresOf } from './buttonLook.ts';

type LottieContainerProps = {
  buttonSize: ElementSizeKey;
  /** The button is as wide as its content: there is no room at its end. */
  isTight?: boolean;
  children?: ReactNode;
};

/** The place of the animation: after the label, or at the button's end. */
export const LottieContainer = ({ buttonSize, isTight = false, children }: LottieContainerProps) => {
  const { button } = useThemeComponents();
  const measures = button && measuresOf(button, buttonSize);
  const place = measures?.lottie.containerProps;
  return <Box styles={isTight && place?.position === 'absolute' ? { marginLeft: measures?.labelGap } : place}>{children}</Box>;
};
