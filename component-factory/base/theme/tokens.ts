/** The names that every theme and every style is written with. */

export const ColorPaletteShadesArray = [50, 60, 70, 80, 90, 100, 200, 300, 400, 500] as const;
/**
 * Taken from the array, so a shade added there widens this type, and each `ColorScale` must then
 * supply it.
 */
export type ColorShade = (typeof ColorPaletteShadesArray)[number];

type Digits = '01' | '02' | '03' | '04' | '05' | '06' | '07' | '08' | '09' | '10' | '11' | '12' | '13' | '14' | '15' | '16';
export type ColorFamily = `color_${Digits}`;
/**
 * Joins each family with each shade, 16 times 10, which gives 160 tokens such as `color_01.400`. A
 * misspelt family or shade fails to compile.
 */
export type ColorToken = `${ColorFamily}.${ColorShade}`;
/**
 * Checks the leading hash alone; the compiler accepts `#xyz` too, so the digits are up to whoever
 * writes them.
 */
export type HexColor = `#${string}`;
/** A colour written out, as a native view takes it; an empty text sets none. */
export type PlainColor = HexColor | `${'rgb' | 'hsl'}${string}` | 'transparent' | 'black' | 'white' | 'red' | 'green' | 'blue' | '';
export type ColorScale = Readonly<Record<ColorShade, HexColor>>;
export type ColorPalette = Readonly<Record<ColorFamily, ColorScale>>;

export const AliasColorPrefix = 'color-';
export const AliasColorTypeOptions = [
  'accent',
  'background',
  'brand',
  'disabled',
  'feedback',
  'focus',
  'icon',
  'neutral',
  'text',
  'text-feedback',
] as const;
/**
 * A closed set of five names. The kinds in `AliasColorTypeOptions` reach further: `accent`, for
 * one, has no name here, so a text built from it is not an `AliasColorName`.
 */
export type AliasColorName =
  `${typeof AliasColorPrefix}${'focus-on-default' | 'focus-on-inverse' | 'neutral-80' | 'neutral-200' | 'brand-200'}`;
export type AliasColors = Readonly<Record<AliasColorName, PlainColor>>;

/** A colour as a component may be given it: a token, an alias name or a plain colour text. */
export type ColorValue = ColorToken | AliasColorName | PlainColor;

/**
 * Exists at run time as well as in the types, so code can walk through it to fill a table for each
 * size, as the test theme does. `as const` keeps the literal names that `ElementSizeKey` is made
 * from.
 */
export const ElementSizeKeys = [
  'pico',
  'nano',
  'micro',
  'mini',
  'xxxSmall',
  'xxSmall',
  'xSmall',
  'small',
  'medium',
  'large',
  'xLarge',
  'xxLarge',
  'xxxLarge',
  'big',
  'huge',
  'giant',
  'titanic',
  'planetary',
  'cosmic',
] as const;
export type ElementSizeKey = (typeof ElementSizeKeys)[number];
export type ElementSizeEntry = {
  container: number;
  content: number;
  subContent: number;
  fontSize: number;
  borderRadius: number;
  borderWidth: number;
  /** What a touchable element adds on each side to be hit easily. */
  touchTarget: number;
};

type Step = 0 | 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11 | 12 | 13;
export type SpacingStep = `s${Step}`;
/**
 * `s4` and `sN4` are separate tokens. With 14 steps in each form, a spacing table needs 28
 * entries.
 */
export type SpacingToken = SpacingStep | `sN${Step}`;
export type PxText = `${number}px`;
/**
 * Within `calc(...)` any text is accepted, so a faulty expression shows up only in the style
 * sheet.
 */
type Length = PxText | `${number}${'%' | 'rem' | 'vh' | 'vw'}` | 'auto' | 'fit-content' | `calc(${string})`;
/** A length as a style sheet spells it, or several where it takes one for each side. */
export type LengthText = Length | `${Length | 0} ${string}`;

/**
 * Three digits in steps of ten, from `000` to `090`; `100` stands apart because it does not start
 * with a zero. `50` is therefore no token, but `050` is.
 */
export type OpacityToken = `0${0 | 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9}0` | '100';

export type ShadowName = `shadow_0${1 | 2 | 3 | 4 | 5 | 6 | 7 | 8}`;
export type ShadowModelName = `model_0${1 | 2 | 3 | 4 | 5 | 6 | 7 | 8}`;
/**
 * Keeps the parts of a shadow as separate numbers, while `ShadowToken` holds them as one finished
 * `boxShadow` text. Both carry `elevation`, which such a text cannot express.
 */
export type ShadowModel = { blurRadius: number; offsetX: number; offsetY: number; color: PlainColor; opacity: number; elevation: number };
export type ShadowToken = { boxShadow: string; elevation: number };

/**
 * Combined states have names of their own instead of two flags, so a full table by status needs
 * eight entries and an element is in one status at a time.
 */
export type InteractionStatus = 'default' | 'hover' | 'pressed' | 'selected' | 'selectedHover' | 'selectedPressed' | 'disabled' | 'focused';

export type FontWeightKey = 'extraSlim' | 'slim' | 'default' | 'base' | 'semiStrong' | 'strong' | 'extraStrong' | 'heavy';
export type TypographySizeKey =
  `size${30 | 40 | 50 | 60 | 70 | 80 | 100 | 150 | 200 | 300 | 400 | 500 | 600 | 700 | 800 | 900 | 1000 | 1100 | 1200 | 1300 | 1400}`;
export type LineHeightName = 'superTight' | 'tight' | 'mediumTight' | 'base' | 'default' | 'distant' | 'superDistant';
export type TextCase = 'default' | 'none' | 'lower' | 'upper' | 'capitalize';

/**
 * Each of these unions extends the one before it, which lets an appearance list its variants with
 * gaps: `body-75` takes 01 to 04, 06 and 08, but not 05.
 */
type Two = '01' | '02';
type Three = Two | '03';
type Four = Three | '04';
type Five = Four | '05';
type Six = Five | '06';
type Eight = Six | '07' | '08';
/** A text style: role, size step and variant. */
export type TypographyAppearance =
  | `body-75-${Four | '06' | '08'}`
  | `body-100-${Eight}`
  | `body-200-${Five | '08'}`
  | `body-400-${Two}`
  | 'body-600-02'
  | `headline-75-${Five}`
  | `headline-100-${Six}`
  | `headline-200-${'02' | '03' | '04' | '05'}`
  | `headline-300-${Five}`
  | `headline-400-${Four}`
  | `headline-450-${Four}`
  | `headline-500-${Five}`
  | `microcopy-15-${Two}`
  | `microcopy-25-${Six}`
  | `microcopy-50-${Five}`
  | `microcopy-75-${Eight}`
  | `microcopy-100-${Eight}`
  | `subtitle-100-${Six | '07'}`
  | `subtitle-200-${Six}`;

type Surface = 'light' | 'dark';
type Feedback = 'error' | 'warning' | 'success' | 'info' | 'hint' | 'pending' | 'disabled';
/**
 * Numbers in a template become text, as in `feedback-error-200`. `hint` and `pending` are excluded
 * from the `-70` row, so `feedback-hint-70` does not compile while `feedback-hint-50` does.
 */
export type TypographyColorToken =
  | 'unset'
  | `primary-${Surface}`
  | `secondary-${Surface}`
  | `secondary-${'02' | '03' | '04' | '200'}-light`
  | `link-${'default' | 'hover' | 'selected' | 'disabled'}-${Surface}`
  | `feedback-${Feedback}-${Surface | 200 | 50}`
  | `feedback-${Exclude<Feedback, 'hint' | 'pending'>}-70`
  | `interaction-01-${80 | 100 | 200 | 300}`
  | `interaction-02-${50 | 90 | 100 | 200 | 300 | 500}`
  | `interaction-03-${60 | 90 | 100}`;
/**
 * A second set of names beside `TypographyColorToken`, with no name in common. The typography
 * theme has a table for each, so one cannot stand in for the other.
 */
export type TypographyColorLevel =
  | 'primary'
  | 'secondary'
  | 'backDarkPrimary'
  | 'neutralPrimary'
  | 'neutralSecondary'
  | 'linkDefault'
  | 'linkHover'
  | 'linkDisabled'
  | 'backDarkLinkDefault'
  | 'backDarkLinkHover'
  | 'backDarkLinkDisabled'
  | 'feedbackError'
  | 'feedbackWarning'
  | 'feedbackInfo'
  | 'feedbackSuccess'
  | 'disabled';

/**
 * Has `brand` in addition to the two surfaces used in text colour names, so tables by variant need
 * a third entry.
 */
export type SurfaceVariant = 'light' | 'dark' | 'brand';
export type GradientName = `gradient-0${1 | 2 | 3 | 4 | 5 | 6}`;
