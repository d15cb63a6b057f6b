import { useDesignSystemTheme } from '@vantor/core/screen-kit';
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';

/** A flag on a hill: wherever the customer wants to go. */
export const OtherGoals = (props: SvgProps) => {
  const { color_01: light, color_02: brand } = useDesignSystemTheme().colorPalette;
  return (
    <Svg {...props} width={80} height={80} viewBox="0 0 80 80">
      <Path fill={brand[100]} d="M0 0h80v80H0z" />
      <Circle cx={60} cy={20} r={8} fill={light[50]} opacity={0.5} />
      <Path fill={light[50]} opacity={0.4} d="M0 66 24 44l14 12 16-16 26 26v14H0z" />
      <Path fill={light[50]} d="M28 80c2-10 8-16 14-18V24h3v38c8 2 13 8 15 18z" />
      <Path fill={light[50]} d="m47 25 17 7-17 8z" />
    </Svg>
  );
};
