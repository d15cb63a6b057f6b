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
  sizes: Record<CurrencyTextBlockSize, Partial<Record<FontWeightKey, PercentageLook>>>;
};

/** A hand-drawn line on an area of 313 by 12. */
export const percentageStrokePath =
  'M1.53 2.06C1.53 2.06 52.89 1.77 82.75 2.73C112.61 3.68 124.34 3.63 156.17 5.74C188 7.86 202.74 8.3 231.39 9.21C260.05 10.13 310.73 8.86 310.73 8.86';
