import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';
import type {
  ColorValue,
  ElementSizeEntry,
  ElementSizeKey,
  LengthText,
  OpacityToken,
  PlainColor,
  ShadowName,
  ShadowToken,
  SpacingToken,
} from '../theme/tokens.ts';
import type { DesignSystemTheme } from '../theme/types.ts';

type AnyNativeStyle = ViewStyle & Omit<TextStyle, keyof ViewStyle> & Omit<ImageStyle, keyof ViewStyle | keyof TextStyle>;

/** Style entries as React Native draws them. */
export type NativeStyle = AnyNativeStyle;

/** What only a web page understands; it never reaches a native view. */
type WebOnly = {
  [selector: `${string}:${string}` | `&${string}` | `@media${string}`]: unknown;
  transition?: string;
  willChange?: string;
  outline?: string;
  whiteSpace?: string;
  wordBreak?: string;
  textOverflow?: string;
};

type Shorthand = Partial<
  Record<'border' | 'borderTop' | 'borderRight' | 'borderBottom' | 'borderLeft' | 'background' | 'backgroundImage' | 'flexFlow', string>
>;

type Unitless = 'opacity' | 'zIndex' | 'elevation' | 'aspectRatio' | 'shadowOpacity' | `flex${string}`;

/** Where a number stands for a length, a text with its unit may stand too. */
type WithUnits<K, T> = K extends Unitless ? T : number extends T ? Exclude<T, string> | LengthText : T;

/** Styles in the spelling of a web page: "12px", "8px 16px", "1px solid #BDC3CD". */
export type StyleRecord = {
  [K in Exclude<keyof NativeStyle, ColorKey | 'position' | 'cursor' | 'userSelect'>]?: WithUnits<K, NativeStyle[K]>;
} & {
  [K in ColorKey]?: PlainColor;
} & {
  position?: NativeStyle['position'] | 'fixed' | 'sticky';
  cursor?: string;
  userSelect?: string;
} & Shorthand &
  WebOnly;

type FromSizes = (sizeOf: (key: ElementSizeKey) => ElementSizeEntry) => number | string | undefined;

/** An element size gives the length of its container. */
export type SxSize = ElementSizeKey | LengthText | number | FromSizes;
export type SxSpace = SpacingToken | ElementSizeKey | LengthText | number | FromSizes;
export type SxCorner = ElementSizeKey | 'full' | LengthText | number;
export type AlphaResolver = (token: ColorValue, alpha: number) => PlainColor;
export type SxColor = ColorValue | ((withAlpha: AlphaResolver, theme: DesignSystemTheme) => ColorValue);

type SizeKey = 'width' | 'height' | 'minWidth' | 'minHeight' | 'maxWidth' | 'maxHeight';
type SpaceKey = Extract<keyof NativeStyle, `margin${string}` | `padding${string}` | 'gap' | 'rowGap' | 'columnGap'>;
type CornerKey = Extract<keyof NativeStyle, `border${string}Radius`>;
type ColorKey = Extract<keyof NativeStyle, 'color' | `${string}Color`>;

type ShortSx = {
  [K in 'w' | 'h' | 'size']?: SxSize;
} & { [K in 'm' | 'mt' | 'mb' | 'ml' | 'mr' | 'mh' | 'mv' | 'p' | 'pt' | 'pb' | 'pl' | 'pr' | 'ph' | 'pv' | 'px' | 'py']?: SxSpace } & {
  [K in 'br' | 'radius' | 'btlr' | 'btrr' | 'bblr' | 'bbrr']?: SxCorner;
} & { bg?: SxColor; shadow?: ShadowName | ShadowToken; opacity?: OpacityToken | number };

type LongSx = { [K in SizeKey]?: SxSize } & { [K in SpaceKey]?: SxSpace } & { [K in CornerKey]?: SxCorner } & { [K in ColorKey]?: SxColor };

/** Styles written with the theme's tokens and short keys. */
export type SxRecord = ShortSx & LongSx & Omit<StyleRecord, keyof LongSx | 'opacity'> & { type?: undefined };

/** One record for each screen class; each class adds to the smaller ones. */
export type ResponsiveValue<T extends object = SxRecord> = {
  type: 'responsive';
  '@base'?: Partial<T>;
  '@mobile'?: Partial<T>;
  '@tablet'?: Partial<T>;
  '@desktop'?: Partial<T>;
};

export type Sx = SxRecord | ResponsiveValue;
export type KeyFilter<K extends PropertyKey = string> = { pick?: readonly K[]; omit?: readonly K[] };
