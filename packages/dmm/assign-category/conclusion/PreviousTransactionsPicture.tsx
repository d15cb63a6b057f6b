/*
 * Draws a small picture of two stacked cards with a question mark badge, in colours that depend on
 * the look. The shapes are laid out on a 64 by 64 grid and scale with the given width and height.
 * Later shapes cover earlier ones, so their order matters.
 */
import { type ColorValue, useColorToken } from '@component-factory/base';
import { createLook } from '@vantor/core/screen-kit';
import { Circle, Path, Rect, Svg, type SvgProps } from 'react-native-svg';

const useLook = createLook<{ paper: ColorValue; line: ColorValue; badge: ColorValue }>({
  tvq: { paper: 'color_01.80', line: 'color_01.400', badge: 'color_02.100' },
  qx: { paper: 'color_01.70', line: 'color_01.500', badge: 'color_02.100' },
});

/** Transactions that still wait for a category. */
export const PreviousTransactionsPicture = ({ width, height }: SvgProps) => {
  // The look holds token names, which must be turned into colours before the shapes can use them.
  // Of the props only width and height are read, so a fill passed in changes nothing.
  const toColor = useColorToken();
  const look = useLook();
  const line = toColor(look.line);
  return (
    <Svg viewBox="0 0 64 64" width={width} height={height}>
      <Rect x={13} y={9} width={42} height={30} rx={6} fill={toColor(look.paper)} transform="rotate(8 34 24)" />
      <Rect x={6} y={21} width={44} height={32} rx={6} fill="white" stroke={line} strokeWidth={1.5} />
      <Path d="M14 37h18M14 44h11" stroke={line} strokeWidth={2} strokeLinecap="round" />
      <Circle cx={47} cy={23} r={11} fill={toColor(look.badge)} />
      <Path d="M43.6 20.6a3.4 3.4 0 1 1 5 3c-1.1.6-1.6 1.1-1.6 2.2" stroke="white" strokeWidth={2} strokeLinecap="round" fill="none" />
      <Circle cx={47} cy={29} r={1.2} fill="white" />
    </Svg>
  );
};
