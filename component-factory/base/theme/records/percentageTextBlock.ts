/*
 * Types for a percentage text with a drawn stroke, plus a constant path that can serve as the
 * stroke. Variants and size names are borrowed from the currency text block, so a change there
 * carries over here.
 */
import type { ElementSizeKey, FontWeightKey, TypographyAppearance } from '../tokens.ts';
import type { CurrencyTextBlockRecord, CurrencyTextBlockSize } from './currencyTextBlock.ts';

export type PercentageLook = {
  iconSize: ElementSizeKey;
  value: TypographyAppearance;
  decimals: TypographyAppearance;
  percentage: TypographyAppearance;
  strokeWidth: number;
};
export type PercentageTextBlockRecord = {
  base: { strokePath: string };
  variants: CurrencyTextBlockRecord['variants'];
  /**
   * Each size must be present, but its font weights may be missing, so a lookup by weight can
   * yield undefined.
   */
  sizes: Record<CurrencyTextBlockSize, Partial<Record<FontWeightKey, PercentageLook>>>;
};

/** A hand-drawn line on an area of 313 by 12. */
export const percentageStrokePath =
  'M1.52978 2.06187C1.52978 2.06187 52.8916 1.77429 82.75 2.72588C112.608 3.67748 124.337 3.62764 156.167 5.74191C187.997 7.85619 202.737 8.29921 231.393 9.21248C260.048 10.1258 310.73 8.8596 310.73 8.8596';
