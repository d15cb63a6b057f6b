/*
 * Draws the brand's logo, an avatar and two card fronts as vector components coloured mostly from
 * the palette. Props are spread after the default size, so callers can override it while the view
 * box keeps the proportions.
 */
import { Circle, Path, Rect, Svg, type SvgProps } from 'react-native-svg';
import { ColorPaletteTheme } from '#tokens/palette.ts';

const { color_01: neutral, color_02: brand, color_10: mist, color_11: sun, color_12: coral } = ColorPaletteTheme;

/**
 * Shared by the logo and the cards, and drawn as a stroke without fill, which is why the logo
 * passes its fill prop to the stroke. On a card it is scaled by 0.3 and moved by 74 and 5, so its
 * left edge lands at 74 + 9 × 0.3 = 76.7.
 */
const Z = 'M9 11H29L11 38H39';

/** A Z that a sun rises over. */
const LogoZevuroziz = ({ fill = brand[100], ...props }: SvgProps) => (
  <Svg width={48} height={48} viewBox="0 0 48 48" {...props}>
    <Path d={Z} fill="none" stroke={fill} strokeWidth={7} strokeLinecap="round" strokeLinejoin="round" />
    <Circle cx={38} cy={22} r={5} fill={sun[100]} />
  </Svg>
);

/**
 * Later shapes cover earlier ones, so hair, shoulders, neck, face and fringe must stay in this
 * order. The shoulders end in an arc of radius 48 that follows the backdrop circle. The eyes are
 * lines of no length: their round caps alone show, as dots 2.8 wide.
 */
const AvatarLady = (props: SvgProps) => (
  <Svg width={96} height={96} viewBox="0 0 96 96" {...props}>
    <Circle cx={48} cy={48} r={48} fill={mist[70]} />
    <Path d="M25 62C21 30 31 18 48 18S75 30 71 62C70 70 26 70 25 62Z" fill="#4A2C2A" />
    <Path d="M17.5 85a31 24 0 0 1 61 0A48 48 0 0 1 17.5 85Z" fill={coral[100]} />
    <Path d="M41 52H55V64A7 7 0 0 1 41 64Z" fill="#D99C7C" />
    <Circle cx={48} cy={42} r={14.5} fill="#EDB798" />
    <Path d="M33 42C33 28 42 26 47 27C52 33 58 34 63 38C62 24 55 21 48 21C38 21 31 29 33 42Z" fill="#4A2C2A" />
    <Path d="M43 48a6 5 0 0 0 10 0" fill="none" stroke="#A55A47" strokeWidth={1.8} strokeLinecap="round" />
    <Path d="M42.5 41v0M53.5 41v0" stroke="#3B2320" strokeWidth={2.8} strokeLinecap="round" />
  </Svg>
);

/** The sun sets behind the card's lower edge. */
const cardFront = (background: string, sunColor: string) => (props: SvgProps) => (
  <Svg width={96} height={60} viewBox="0 0 96 60" {...props}>
    <Rect width={96} height={60} rx={6} fill={background} />
    <Path d="M46 60A22 22 0 0 1 90 60Z" fill={sunColor} />
    <Rect x={9} y={24} width={13} height={10} rx={2} fill="#F3D9A0" />
    <Path d="M9 29H22M15.5 24V34" stroke="#B9985A" strokeWidth={0.8} />
    <Path
      d={Z}
      transform="translate(74 5) scale(0.3)"
      fill="none"
      stroke={neutral[50]}
      strokeWidth={7}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);

/**
 * The card fronts are made once here, which gives them a stable identity; calling cardFront during
 * a render would make React mount a new component each time.
 */
export const Images = {
  LogoZevuroziz,
  AvatarLady,
  CardCreditFront: cardFront(neutral[400], sun[100]),
  CardDebitFront: cardFront(brand[100], brand[80]),
};
