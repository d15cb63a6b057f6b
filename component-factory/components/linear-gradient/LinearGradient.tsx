import {
  composeGradient,
  cssToNativeStyle,
  type GradientName,
  type StyleRecord,
  type SxColor,
  useSxColors,
  useTheme,
} from '@component-factory/base';
import type { ReactNode } from 'react';
import PlatformGradient, { type LinearGradientProps as PlatformGradientProps } from 'react-native-linear-gradient';

export type GradientColor = {
  value: SxColor;
  /** Per cent. */
  opacity?: number;
};

export type LinearGradientProps = Omit<PlatformGradientProps, 'colors' | 'style'> & {
  /** Those of the variant when absent. */
  colors?: readonly GradientColor[];
  variant?: GradientName;
  style?: StyleRecord;
  children?: ReactNode;
};

/** The colours with their tokens resolved; an unknown one is an empty text. */
export const useLinearGradientColors = ({ colors }: { colors?: readonly GradientColor[] }) => {
  const usual = useTheme()?.gradient.colors['gradient-01'];
  const stops = colors ?? usual ?? [];
  const values = useSxColors(stops.map(({ value }) => value));
  return stops.map(({ opacity }, index) => ({ value: values[index] ?? '', opacity }));
};

/** Fills its area with a gradient of the theme or of the given colours. */
export const LinearGradient = ({ colors, variant = 'gradient-01', angle, style, ...props }: LinearGradientProps) => {
  const ofTheme = useTheme()?.gradient.colors[variant];
  const stops = useLinearGradientColors({ colors: colors ?? ofTheme });
  return <PlatformGradient {...props} {...composeGradient({ colors: stops, angle })} style={cssToNativeStyle({ flex: 1, ...style })} />;
};
