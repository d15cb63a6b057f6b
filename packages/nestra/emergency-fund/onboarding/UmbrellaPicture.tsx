import { useDesignSystemTheme } from '@vantor/core/screen-kit';
import Svg, { Circle, G, Path, type SvgProps } from 'react-native-svg';

const DROPS = 'M40 22l-7 18M78 8l-7 18M212 12l-7 18M246 34l-7 18M16 76l-7 18M268 84l-7 18';
const COINS = [
  [74, 203],
  [106, 203],
  [90, 176],
  [196, 203],
] as const;

/** An umbrella that keeps the rain off some money. */
export const UmbrellaPicture = (props: SvgProps) => {
  const { color_01: grey, color_02: brand, color_11: gold } = useDesignSystemTheme().colorPalette;
  return (
    <Svg {...props} viewBox="0 0 280 230">
      <Path d={DROPS} stroke={brand[80]} strokeWidth={5} strokeLinecap="round" />
      <Path d="M30 218h220" stroke={brand[80]} strokeWidth={5} strokeLinecap="round" />
      <Path d="M140 40v150a13 13 0 0 0 26 0" fill="none" stroke={grey[400]} strokeWidth={6} strokeLinecap="round" />
      <Path d="M36 132a104 100 0 0 1 208 0q-17-16-35 0-17-16-34 0-18-16-35 0-17-16-35 0-17-16-34 0-18-16-35 0z" fill={brand[100]} />
      <Path d="M105 132q0-70 35-100 35 30 35 100-18-16-35 0-17-16-35 0z" fill={grey[50]} opacity={0.25} />
      {COINS.map(([x, y]) => (
        <G key={`${x}-${y}`}>
          <Circle cx={x} cy={y} r={15} fill={gold[100]} stroke={grey[50]} strokeWidth={3} />
          <Circle cx={x} cy={y} r={7} fill={grey[50]} opacity={0.5} />
        </G>
      ))}
    </Svg>
  );
};
