/*
 * Rates a pair of colours by contrast and, when the pair falls below the wanted score, searches
 * the palette for a replacement on one side. The hook itself only fetches the palette; the
 * function it returns resolves both colours, measures them and, if needed, starts the search
 * against the side that stays. Ratio and score describe the original pair even when a replacement
 * is named, so a caller who applies one has to measure again to learn the new value.
 */
import { getThemeColor, getThemeColorToken } from '../access/getThemeColor.ts';
import { useTheme } from '../access/useTheme.ts';
import { type ColorFamily, type ColorToken, type ColorValue, ColorPaletteShadesArray } from '../tokens.ts';
import type { Palette } from '../types.ts';
import { contrastRatio } from './contrastRatio.ts';

/** The least ratio of each score, ascending. Pictures read well from 3, texts from 4.5. */
export const contrastRatioMap = { poor: 1, good: 2, veryGood: 3, super: 4.5, perfect: 7 } as const;
export type ContrastScore = keyof typeof contrastRatioMap;

export type ContrastOptions = {
  enabled?: boolean;
  minScore?: ContrastScore;
  /** The side that changes. */
  adjustmentBias?: 'foreground' | 'background';
  /** Whether the changed side's own hue is tried before the neutral one. */
  scaleBaseBias?: 'neutrals' | 'specified';
};
export type ContrastCheck = {
  ratio: number | null;
  score: ContrastScore | null;
  original: { foreground: ColorValue; background: ColorValue };
  adjustments: { foreground: ColorToken | null; background: ColorToken | null };
};

const NEUTRAL: ColorFamily = 'color_01';
/**
 * Highest minimum first, so the first entry that fits is the best score: a ratio of 5 misses
 * perfect at 7 and stops at super with 4.5. This relies on the map being written in ascending
 * order.
 */
const SCORES = Object.entries(contrastRatioMap).reverse() as [ContrastScore, number][];

const scoreOf = (ratio: number): ContrastScore => SCORES.find(([, minimum]) => minimum <= ratio)?.[0] ?? 'poor';

/** The first shade that reaches the ratio, else the one that comes nearest to it. */
const findShade = (fixed: string, families: readonly ColorFamily[], minimum: number, palette: Palette): ColorToken | null => {
  // Starting at 0 lets any measurable shade take the lead; the token stays null only if none can
  // be measured.
  let best: { ratio: number; token: ColorToken | null } = { ratio: 0, token: null };
  for (const family of families) {
    for (const shade of ColorPaletteShadesArray) {
      const ratio = contrastRatio(palette.global[family][shade], fixed) ?? 0;
      if (ratio > best.ratio) best = { ratio, token: `${family}.${shade}` };
      // All earlier shades fell short of the minimum, so the one that reaches it has just become
      // the best.
      if (ratio >= minimum) return best.token;
    }
  }
  return best.token;
};

const isFamily = (name: string, palette: Palette): name is ColorFamily => name in palette.global;

const checkContrast = (
  foreground: ColorValue,
  background: ColorValue,
  { enabled = false, minScore = 'super', adjustmentBias = 'foreground', scaleBaseBias = 'neutrals' }: ContrastOptions,
  palette: Palette | undefined,
): ContrastCheck => {
  const unchanged = { original: { foreground, background }, adjustments: { foreground: null, background: null } };
  const ratio = enabled && palette && contrastRatio(getThemeColor(foreground, palette), getThemeColor(background, palette));
  // Covers a disabled check, a missing palette and an unmeasurable colour alike. A measured ratio
  // is at least 1, so it can't be mistaken for one of these.
  if (!ratio) return { ratio: null, score: null, ...unchanged };
  const checked = { ratio, score: scoreOf(ratio), ...unchanged };
  const minimum = contrastRatioMap[minScore];
  if (ratio >= minimum) return checked;

  const [adjusted, fixed] = adjustmentBias === 'foreground' ? [foreground, background] : [background, foreground];
  const family = getThemeColorToken(adjusted).color;
  // The order counts: all shades of the first family are tried before the next. If the own hue is
  // color_01, the list holds it twice, which changes nothing, as a tie doesn't replace the best.
  const families = scaleBaseBias === 'specified' && isFamily(family, palette) ? [family, NEUTRAL] : [NEUTRAL];
  const replacement = findShade(getThemeColor(fixed, palette), families, minimum, palette);
  if (adjustmentBias === 'background') return { ...checked, adjustments: { foreground: null, background: replacement } };
  // Null if the search ends at the present foreground, which happens when no shade reaches the
  // minimum and this one comes nearest.
  return { ...checked, adjustments: { foreground: replacement === foreground ? null : replacement, background: null } };
};

/** Measures how well a colour reads on another and, where it falls short, names a shade that reads better. */
export const useContrastRatio = (options: ContrastOptions = {}) => {
  const palette = useTheme()?.palette;
  return (foreground: ColorValue, background: ColorValue): ContrastCheck => checkContrast(foreground, background, options, palette);
};
