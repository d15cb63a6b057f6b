/*
 * Draws the theme's logos, profile placeholder and card pictures as SVG components. The card
 * pictures come from one factory that differs only in its two gradient colours, and it runs at
 * module load, so each entry keeps a stable component identity between renders.
 */
import { useId } from 'react';
import { Circle, ClipPath, Defs, G, LinearGradient, Path, Rect, Stop, Svg, type SvgProps } from 'react-native-svg';
import { ColorPaletteTheme } from '#tokens/palette.ts';

const {
  color_01: neutral,
  color_02: brand,
  color_07: blue,
  color_13: teal,
  color_14: sand,
  color_15: violet,
  color_16: plum,
} = ColorPaletteTheme;

/**
 * The fill is taken out of the props because the ring is a stroke: it has to reach the stroke of
 * the arc as well as the fill of the dot. Left undefined, it becomes the brand shade.
 */
const Logo = ({ fill = brand[100], ...props }: SvgProps) => (
  <Svg width={48} height={48} viewBox="0 0 48 48" {...props}>
    <Path d="M36.7 16.2A16 16 0 1 1 28 10.5" fill="none" stroke={fill} strokeWidth={7} strokeLinecap="round" />
    <Circle cx={38} cy={8.5} r={4.5} fill={fill} />
  </Svg>
);

/** Waves in one brand colour run into another, behind a chip. */
const cardPicture = (from: string, to: string) =>
  function CardPicture(props: SvgProps) {
    // One id per mounted picture; the suffixes "g" and "c" keep its gradient and clip path apart,
    // and two pictures on one web page do not share definitions.
    const id = useId();
    // The clip gives the whole picture its rounded corners, and the gradient runs from the top
    // left to the bottom right. The two translucent waves overlap, so the colour is lightest where
    // both cover it.
    return (
      <Svg width={96} height={60} viewBox="0 0 96 60" {...props}>
        <Defs>
          <LinearGradient id={`${id}g`} x1="0" y1="0" x2="1" y2="1">
            <Stop offset="0" stopColor={from} />
            <Stop offset="1" stopColor={to} />
          </LinearGradient>
          <ClipPath id={`${id}c`}>
            <Rect width={96} height={60} rx={6} />
          </ClipPath>
        </Defs>
        <G clipPath={`url(#${id}c)`}>
          <Rect width={96} height={60} fill={`url(#${id}g)`} />
          <Path d="M0 46C22 26 40 60 62 38S88 22 96 26V60H0Z" fill={neutral[50]} fillOpacity={0.12} />
          <Path d="M0 54C26 38 48 66 70 48S90 36 96 38V60H0Z" fill={neutral[50]} fillOpacity={0.16} />
          <Rect x={6} y={3} width={12} height={9} rx={2} fill="#F3D9A0" />
          <Path d="M6 7.5H18M12 3V12" stroke="#B9985A" strokeWidth={0.8} />
          <Path d="M85.9 10.5A5.2 5.2 0 1 1 83 8.6" fill="none" stroke={neutral[50]} strokeWidth={2.2} strokeLinecap="round" />
        </G>
      </Svg>
    );
  };

/**
 * The shoulder shape starts at (8.5, 42.3), about 24 from the centre (24, 24), so its lower arc
 * follows the edge of the disc. A change to the disc's radius needs new end points here.
 */
const Profile = (props: SvgProps) => (
  <Svg width={48} height={48} viewBox="0 0 48 48" {...props}>
    <Circle cx={24} cy={24} r={24} fill={neutral[80]} />
    <Circle cx={24} cy={19} r={8} fill={neutral[100]} />
    <Path d="M8.5 42.3a16 16 0 0 1 31 0A24 24 0 0 1 8.5 42.3Z" fill={neutral[100]} />
  </Svg>
);

/** A phone that pays with one touch. */
const LogoMbway = ({ fill = brand[100], ...props }: SvgProps) => (
  <Svg width={24} height={24} viewBox="0 0 24 24" {...props}>
    <Rect x={4} y={2} width={10} height={20} rx={2.5} fill="none" stroke={fill} strokeWidth={1.8} />
    <Path
      d="M7.5 18.5h3M17 8.5a5 5 0 0 1 0 7M19.5 6a8.5 8.5 0 0 1 0 12"
      fill="none"
      stroke={fill}
      strokeWidth={1.8}
      strokeLinecap="round"
    />
  </Svg>
);

export const Images = {
  Logo,
  // The fill stands before the spread, so a caller's fill wins. An explicit undefined also wins,
  // and Logo then falls back to its brand shade.
  LogoTvqMWhite: (props: SvgProps) => <Logo fill={neutral[50]} {...props} />,
  LogoMbway,
  Profile,
  ImgDisplay1: cardPicture(blue[100], violet[200]),
  ImgDisplay2: cardPicture(teal[100], blue[300]),
  ImgDisplay3: cardPicture(brand[100], plum[200]),
  ImgDisplay5: cardPicture(sand[100], neutral[300]),
  ImgDisplay6: cardPicture(violet[100], brand[100]),
  CardMastercardFix: cardPicture(neutral[300], neutral[500]),
  CardVisaClassic: cardPicture(neutral[100], neutral[300]),
};
