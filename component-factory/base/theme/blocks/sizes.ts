/*
 * Defines the element sizes in pixels and builds from them the tables and text helpers for sizes,
 * radii and spacing. The factories take a table first and return a lookup, so a brand fixes its
 * values once and callers pass just keys.
 */
import { type ElementSizeEntry, type ElementSizeKey, type LengthText, type PxText, type SpacingToken, ElementSizeKeys } from '../tokens.ts';

/** The length of each element size, in design pixels. */
export const ElementSizeObject: Readonly<Record<ElementSizeKey, number>> = {
  pico: 2,
  nano: 4,
  micro: 8,
  mini: 12,
  xxxSmall: 16,
  xxSmall: 20,
  xSmall: 24,
  small: 32,
  medium: 40,
  large: 48,
  xLarge: 56,
  xxLarge: 64,
  xxxLarge: 72,
  big: 80,
  huge: 88,
  giant: 96,
  titanic: 104,
  planetary: 112,
  cosmic: 128,
};
/**
 * The same object under another name, so a changed element size also changes the containers built
 * from this scale.
 */
export const SizeScaleBase = ElementSizeObject;
export const BorderRadiusKeys = ElementSizeKeys;

/**
 * The part of an entry that is given for each size; the other fields are derived from the scale
 * and the options.
 */
type SpecificSize = Pick<ElementSizeEntry, 'content' | 'borderRadius' | 'borderWidth'>;
type ElementSizeOptions = {
  scale: Readonly<Record<ElementSizeKey, number>>;
  /** How many times the font's size the content is long. */
  fontSizeRatio: number;
  /**
   * The least side of the touchable area, in the same unit as the scale.
   */
  minTouchTarget: number;
  specificDefinition: Readonly<Record<ElementSizeKey, SpecificSize>>;
};

/**
 * For medium, a container of 40, with content 24, a ratio of 1.5 and a minimum of 44, subContent
 * is 18, fontSize 16 and touchTarget 2. The touch target is the room to add on each side, not a
 * full length, and is 0 once the container reaches the minimum. The font size does not go below 8.
 */
export const generateElementSizeTheme = ({
  scale,
  fontSizeRatio,
  minTouchTarget,
  specificDefinition,
}: ElementSizeOptions): Record<ElementSizeKey, ElementSizeEntry> => {
  const entry = (key: ElementSizeKey): ElementSizeEntry => {
    const { content, ...rest } = specificDefinition[key];
    return {
      container: scale[key],
      content,
      subContent: Math.round(content * 0.75),
      fontSize: Math.max(8, Math.round(content / fontSizeRatio)),
      touchTarget: Math.max(0, (minTouchTarget - scale[key]) / 2),
      ...rest,
    };
  };
  return Object.fromEntries(ElementSizeKeys.map((key) => [key, entry(key)])) as Record<ElementSizeKey, ElementSizeEntry>;
};

/** Builds a component's table of sizes from the theme's, for all of them or those named. */
export const SizeGenerator = <K extends ElementSizeKey = ElementSizeKey>(
  sizes: Readonly<Record<ElementSizeKey, ElementSizeEntry>>,
  keys: readonly K[] = ElementSizeKeys as unknown as readonly K[],
) => ({
  // Runs `make` at once for each of the keys; sizes that were not named have no entry in the
  // result.
  generate: <T>(make: (entry: ElementSizeEntry, key: K) => T): Record<K, T> =>
    Object.fromEntries(keys.map((key) => [key, make(sizes[key], key)])) as Record<K, T>,
});

/**
 * Gives the token back beside its length, so that a record can hold both.
 */
export const sizeExtractorFactory =
  (lengths: Readonly<Record<ElementSizeKey, number>>) =>
  <K extends ElementSizeKey>(token: K) => ({ token, size: lengths[token] });

/**
 * The result type promises each size, so `keys` has to name them all.
 */
export const generateBorderRadiusTheme = (
  lengths: Readonly<Record<ElementSizeKey, number>>,
  keys: readonly ElementSizeKey[],
): Record<ElementSizeKey, number> => Object.fromEntries(keys.map((key) => [key, lengths[key]])) as Record<ElementSizeKey, number>;

/**
 * '0' is a square corner, for which the table of radii has no key.
 */
type Corner = ElementSizeKey | '0';
/** The corners' radii as a style-sheet text, clockwise from the top left. */
export const borderRadiusHelperFactory =
  (radii: Readonly<Record<ElementSizeKey, number>>) =>
  (topLeft: Corner, ...corners: [Corner, Corner, Corner]): LengthText => {
    const length = (corner: Corner): PxText => (corner === '0' ? '0px' : `${radii[corner]}px`);
    return `${length(topLeft)} ${corners.map(length).join(' ')}`;
  };

/** One to four spacing tokens as a style-sheet text. */
export const spacingHelperFactory =
  (spacing: Readonly<Record<SpacingToken, PxText>>) =>
  (first: SpacingToken, ...others: [SpacingToken?, SpacingToken?, SpacingToken?]): LengthText =>
    others.length === 0 ? spacing[first] : `${spacing[first]} ${others.map((key) => spacing[key ?? 's0']).join(' ')}`;

/**
 * With a base of 16, 24 pixels make 1.5 rem; the base must not be 0.
 */
export const pxToRem = (px: number, base: number): number => px / base;
export const pxToRemWithUnits = (px: number, base: number): string => `${pxToRem(px, base)}rem`;
