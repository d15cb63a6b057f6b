/*
 * Draws three dots 7 units apart, at 5, 12 and 19. Props follow the defaults, so a caller can
 * resize the icon, but the dots keep their own fill.
 */
import { Circle, Svg, type SvgProps } from 'react-native-svg';
import { ColorPaletteTheme } from '#tokens/palette.ts';

const DotsV = (props: SvgProps) => (
  <Svg width={24} height={24} viewBox="0 0 24 24" {...props}>
    {[5, 12, 19].map((y) => (
      <Circle key={y} cx={12} cy={y} r={2} fill={ColorPaletteTheme.color_03[100]} />
    ))}
  </Svg>
);

export const ColoredIcons = { DotsV };
