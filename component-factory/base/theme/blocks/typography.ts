/*
 * Builds a brand's typography theme from a font name, a type scale and its colours. The compact
 * scale is spread out into one appearance for each role, size and variant. Weights are numbers in
 * the scale and named keys in the appearances, and the font family's tables lead from those keys
 * to the names of the font faces.
 */
import { mapValues } from 'es-toolkit';
import type { FontWeightKey, LineHeightName, PxText, TypographyAppearance, TypographySizeKey } from '../tokens.ts';
import type { AppearanceEntry, FontFamily, TypographyTheme } from '../types.ts';

/**
 * size150 and size200 are both 18, so a length does not always lead back to one key.
 */
export const TYPOGRAPHY_SIZE_NUMBER: Readonly<Record<TypographySizeKey, number>> = {
  size30: 8,
  size40: 10,
  size50: 11,
  size60: 12,
  size70: 13,
  size80: 14,
  size100: 16,
  size150: 18,
  size200: 18,
  size300: 20,
  size400: 22,
  size500: 24,
  size600: 28,
  size700: 32,
  size800: 34,
  size900: 40,
  size1000: 48,
  size1100: 50,
  size1200: 56,
  size1300: 64,
  size1400: 72,
};
/**
 * Reaches the theme as fontSizeBase, by which the rem helpers divide.
 */
export const FONT_SIZE_BASE = TYPOGRAPHY_SIZE_NUMBER.size100;

/**
 * Factors of the font size, not pixels.
 */
const lineHeightNames: Record<LineHeightName, number> = {
  superTight: 1,
  tight: 1.15,
  mediumTight: 1.15,
  base: 1.3,
  default: 1.3,
  distant: 1.5,
  superDistant: 2,
};

/**
 * The keys default and base share 500, so both lead to the Medium face.
 */
const fontWeightMap: Record<FontWeightKey, number> = {
  extraSlim: 300,
  slim: 400,
  default: 500,
  base: 500,
  semiStrong: 600,
  strong: 700,
  extraStrong: 800,
  heavy: 900,
};
/**
 * Each weight in the map above needs a name here; one without would give a face that ends in
 * "undefined".
 */
const faceByWeight = { 300: 'Light', 400: 'Regular', 500: 'Medium', 600: 'SemiBold', 700: 'Bold', 800: 'ExtraBold', 900: 'Black' };
/**
 * Leads from the scale's numbers to the theme's keys: 500 becomes base, not default. There is no
 * 300, so a scale cannot ask for the Light face.
 */
const keyByWeight = { 400: 'slim', 500: 'base', 600: 'semiStrong', 700: 'strong', 800: 'extraStrong', 900: 'heavy' } as const;

/**
 * A face is the family's name, a hyphen and the weight's name. Italic faces add Italic to that,
 * except that Regular gives way to it: Family-RegularItalic becomes Family-Italic.
 */
const fontFamily = (family: string): FontFamily => {
  const face = (weight: number) => `${family}-${faceByWeight[weight as keyof typeof faceByWeight]}`;
  const normal = mapValues(fontWeightMap, face);
  // Object.keys gives texts, so the weight is made a number again to find its face.
  const faceSource = Object.keys(faceByWeight).map((weight) => [weight, `url('fonts/${face(Number(weight))}.ttf') format('truetype')`]);
  return {
    name: `'${family}'`,
    fontSizeBase: FONT_SIZE_BASE,
    lineHeightBase: lineHeightNames.base,
    fontFamilyWithWeight: normal,
    fontWeightMap,
    native: {
      fontWeightDictionary: {
        normal,
        italic: mapValues(fontWeightMap, (weight) => `${face(weight)}Italic`.replace('RegularItalic', 'Italic')),
      },
    },
    web: {
      genericFamily: 'sans-serif',
      fontFaceSource: { 200: '', ...Object.fromEntries(faceSource) },
      fontWeightDictionary: fontWeightMap,
    },
    composableTypographyContainerOffset: -0.04,
  };
};

/**
 * Role and size each end at the next hyphen, so neither may contain one itself.
 */
type StepOf<A> = A extends `${infer Role}-${infer Size}-${string}` ? `${Role}-${Size}` : never;
type AppearanceStep = StepOf<TypographyAppearance>;
/**
 * The variants that the token names have for one step; a scale has to give a weight for each of
 * them.
 */
type VariantOf<S extends AppearanceStep, A = TypographyAppearance> = A extends `${S}-${infer Variant}` ? Variant : never;
/** For each role and size: the font's size, the line height as a factor of it, and the font weight of each variant. */
export type TypeScale = {
  readonly [S in AppearanceStep]: readonly [number, number, Readonly<Record<VariantOf<S>, keyof typeof keyByWeight>>];
};

/**
 * A step role-size with 16, 1.5 and the weights { bold: 700 } becomes the entry role-size-bold
 * with fontSize 16, lineHeight 1.5 and the fontWeight strong.
 */
const appearancesOf = (scale: TypeScale, family: 'fontFamily01') =>
  Object.fromEntries(
    Object.entries(scale).flatMap(([step, [fontSize, lineHeight, weights]]) =>
      Object.entries(weights).map(([variant, weight]): [string, AppearanceEntry] => [
        `${step}-${variant}`,
        { fontFamily: family, fontWeight: keyByWeight[weight], fontSize, lineHeight },
      ]),
    ),
  ) as Record<TypographyAppearance, AppearanceEntry>;

type TypographyValues = Pick<TypographyTheme, 'colors' | 'colorTokens' | 'highlight'> & {
  /** The font's name, with which its faces' names begin. */
  family: string;
  scale: TypeScale;
};

export const createTypography = ({ family, scale, ...colors }: TypographyValues): TypographyTheme => ({
  fontsFamily: { fontFamily01: fontFamily(family) },
  sizes: mapValues(TYPOGRAPHY_SIZE_NUMBER, (px): PxText => `${px}px`),
  lineHeightNames,
  textCase: { default: 'none', none: 'none', lower: 'lowercase', upper: 'uppercase', capitalize: 'capitalize' },
  appearances: appearancesOf(scale, 'fontFamily01'),
  ...colors,
});
