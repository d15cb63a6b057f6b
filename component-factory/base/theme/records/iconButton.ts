/*
 * Works out the look of an icon button from the brand tokens: sizes, halo, inner circle, glyph
 * colour and badge. Family and level are crossed into appearance keys, and status colours start
 * from one table by level, which a few family-specific exceptions override. That lookup feeds
 * fills, borders and glyphs alike, so a change to the table reaches all three. Button sizes come
 * from the token scale, whereas badge measures are written out by hand per element size.
 */
import type { StyleRecord } from '#styles/types.ts';
import { colorWithAlpha } from '../blocks/colors.ts';
import { SizeGenerator } from '../blocks/sizes.ts';
import type { BrandTokens } from '../builders.ts';
import type { ElementSizeKey, PlainColor, SpacingStep, TypographyAppearance } from '../tokens.ts';

/**
 * These lists give both the union types and the keys built at run time, so a value added here
 * widens the two together.
 */
const families = ['primary', 'secondary', 'tertiary'] as const;
const levels = [100, 200, 300, 400, 500] as const;
const sizes = ['xxSmall', 'xSmall', 'small', 'medium', 'large', 'xLarge'] as const;
type Family = (typeof families)[number];
type Level = (typeof levels)[number];

export type IconButtonSize = (typeof sizes)[number];
export type IconButtonVariant = 'light' | 'dark';
export type IconButtonStatus = 'default' | 'hover' | 'selected';
export type IconButtonAppearance = `${Family}-${Level}`;
/** "flattened" is the pill that a long number needs. */
export type IconButtonBadgeShape = 'rounded' | 'flattened';

type Side = { width: number; height: number };
type PerAppearance<T> = Record<IconButtonAppearance, T>;
type PerStatus<T> = Record<IconButtonStatus, PerAppearance<T>>;
type BadgeMeasures = Record<IconButtonBadgeShape, { container: StyleRecord; content: { appearance?: TypographyAppearance } }>;

export type IconButtonRecord = {
  opacityAnimation: number;
  sizes: Record<
    IconButtonSize,
    { container: Side & { borderRadius: number }; innerContainer: Side & { borderRadius: number }; icon: Side; scale: number }
  >;
  appearance: {
    /** The halo behind the button. */
    outerContainerProps: Record<IconButtonVariant, PerStatus<{ backgroundColor: PlainColor }>>;
    innerContainerProps: PerStatus<StyleRecord>;
    iconProps: Record<IconButtonVariant, PerStatus<{ fill: PlainColor }>>;
    iconMode: PerAppearance<'inner' | 'full'>;
  };
  badge: {
    styles: Record<'default' | IconButtonBadgeShape, StyleRecord>;
    config: { blankContent: readonly ElementSizeKey[]; dottedContent: Partial<Record<IconButtonBadgeShape, readonly ElementSizeKey[]>> };
    sizes: Partial<Record<ElementSizeKey, BadgeMeasures & { dimensions: Side }>>;
  };
};

/**
 * Three families times five levels give 15 entries, from 'primary-100' to 'tertiary-500'.
 * Object.fromEntries loses the key type, hence the cast; it holds because the loops cover both
 * lists completely.
 */
const perAppearance = <T>(make: (family: Family, level: Level) => T) =>
  Object.fromEntries(families.flatMap((family) => levels.map((level) => [`${family}-${level}`, make(family, level)]))) as PerAppearance<T>;
/**
 * Spelled out key by key, so a status added to the union fails to compile until it is handled.
 */
const perStatus = <T>(make: (status: IconButtonStatus) => T): Record<IconButtonStatus, T> => ({
  default: make('default'),
  hover: make('hover'),
  selected: make('selected'),
});
const square = (side: number): Side => ({ width: side, height: side });
/**
 * Half the side as radius makes the square round: 40 gives a radius of 20.
 */
const circle = (side: number) => ({ ...square(side), borderRadius: side / 2 });

const badgeTheme = ({ palette, spacing }: BrandTokens): IconButtonRecord['badge'] => {
  const dot = { container: { borderRadius: 4, width: 8, height: 8 }, content: {} };
  // Used for the three sizes that blankContent lists: an 8 by 8 dot whatever the shape, with empty
  // content because no typography is set. Keep that list and these entries in step.
  const blank = { dimensions: square(16), rounded: dot, flattened: dot };
  // A rounded badge is as wide as it is high, while a flattened one has no width and grows with
  // its text between the paddings. Later parameters fall back on earlier ones: large passes height
  // 24 and one typography, so both shapes use that typography and the rounded radius is 12. small
  // passes a radius of 16 in place of the derived 8.
  const badge = (
    dimension: number,
    height: number,
    [padding, radius]: [SpacingStep, SpacingStep],
    rounded: TypographyAppearance,
    flattened = rounded,
    borderRadius = height / 2,
  ): BadgeMeasures & { dimensions: Side } => ({
    dimensions: square(dimension),
    rounded: { container: { borderRadius, width: height, height }, content: { appearance: rounded } },
    flattened: {
      container: { padding: `0 ${spacing[padding]}`, borderRadius: spacing[radius], height },
      content: { appearance: flattened },
    },
  });
  return {
    styles: {
      default: { position: 'absolute', background: palette.color_01[90], justifyContent: 'center', alignItems: 'center', top: '4%' },
      rounded: { right: '0%' },
      flattened: { left: '50%' },
    },
    config: { blankContent: ['nano', 'xxxSmall', 'xxSmall'], dottedContent: { rounded: ['xSmall'] } },
    sizes: {
      nano: blank,
      xxxSmall: blank,
      xxSmall: blank,
      xSmall: badge(24, 12, ['s2', 's5'], 'microcopy-25-05'),
      small: badge(32, 16, ['s3', 's5'], 'microcopy-25-05', 'microcopy-50-02', 16),
      medium: badge(40, 16, ['s3', 's6'], 'microcopy-25-05', 'microcopy-50-02'),
      large: badge(48, 24, ['s4', 's6'], 'microcopy-100-07'),
      xLarge: badge(56, 24, ['s4', 's6'], 'microcopy-100-07'),
      xxLarge: badge(64, 32, ['s5', 's6'], 'body-100-04'),
      xxxLarge: badge(72, 32, ['s5', 's6'], 'body-100-04'),
      huge: badge(80, 32, ['s5', 's6'], 'body-100-04'),
      giant: badge(80, 32, ['s5', 's6'], 'body-100-04'),
    },
  };
};

export const iconButtonTheme = (tokens: BrandTokens): IconButtonRecord => {
  const { color_01: neutral, color_02: brand } = tokens.palette;
  const base: Record<Level, Record<IconButtonStatus, PlainColor>> = {
    100: { default: brand[100], hover: brand[200], selected: brand[100] },
    200: { default: neutral[200], hover: neutral[400], selected: neutral[400] },
    300: { default: neutral[90], hover: neutral[200], selected: neutral[200] },
    400: { default: neutral[400], hover: neutral[400], selected: neutral[400] },
    500: { default: neutral[50], hover: neutral[50], selected: neutral[50] },
  };
  // Exceptions are tested before the table is read: secondary-300 selected gives neutral[400]
  // where the table has neutral[200], and primary-500 on hover gives neutral[90] rather than
  // neutral[50].
  const colorOf = (family: Family, level: Level, status: IconButtonStatus) => {
    if (family === 'secondary' && level === 300 && status === 'selected') return neutral[400];
    if (family === 'primary' && level === 500 && status === 'hover') return neutral[90];
    if (family === 'tertiary' && level === 500 && status === 'hover') return neutral[70];
    return base[level][status];
  };
  const glyphColor = (variant: IconButtonVariant, status: IconButtonStatus) =>
    perAppearance((family, level) => {
      // The tertiary circle is filled, so the glyph is chosen against the fill: level 500 rests on
      // neutral[50] and takes a neutral[400] glyph, the other levels take neutral[50]. Status
      // makes no difference here.
      if (family === 'tertiary') return { fill: level === 500 ? neutral[400] : neutral[50] };
      // Touches one combination, primary-300 selected in the dark variant; the light variant keeps
      // the table's neutral[200].
      const isFaint = variant === 'dark' && family === 'primary' && level === 300 && status === 'selected';
      return { fill: isFaint ? neutral[90] : colorOf(family, level, status) };
    });
  const inner = (family: Family, color: PlainColor): StyleRecord => {
    if (family === 'tertiary') return { backgroundColor: color };
    // For primary the condition yields false, and spreading false adds no keys, so the button has
    // neither fill nor border.
    return { backgroundColor: 'transparent', ...(family === 'secondary' && { borderWidth: 1, borderStyle: 'solid', borderColor: color }) };
  };
  // The callback decides the hover colour alone; default and selected are the same for all
  // appearances. It receives the joined key, which is how the dark variant singles out
  // 'secondary-500'.
  const halo = (hover: (appearance: string) => PlainColor) => ({
    default: perAppearance(() => ({ backgroundColor: 'transparent' as const })),
    hover: perAppearance((family, level) => ({ backgroundColor: hover(`${family}-${level}`) })),
    selected: perAppearance(() => ({ backgroundColor: colorWithAlpha(neutral[90], 0.5) })),
  });

  return {
    opacityAnimation: 150,
    sizes: SizeGenerator(tokens.elementSize, sizes).generate(({ container, content }) => ({
      container: circle(container),
      innerContainer: circle(content),
      icon: square(content),
      scale: 1,
    })),
    appearance: {
      outerContainerProps: {
        light: halo(() => neutral[70]),
        dark: halo((appearance) => (appearance === 'secondary-500' ? neutral[90] : neutral[50])),
      },
      innerContainerProps: perStatus((status) => perAppearance((family, level) => inner(family, colorOf(family, level, status)))),
      iconProps: { light: perStatus((status) => glyphColor('light', status)), dark: perStatus((status) => glyphColor('dark', status)) },
      iconMode: perAppearance(() => 'inner'),
    },
    badge: badgeTheme(tokens),
  };
};
