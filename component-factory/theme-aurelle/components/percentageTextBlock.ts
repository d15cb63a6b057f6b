/*
 * Derives the percentage text block from the currency text block, so a change to the currency
 * sizes or variants shows up here too. For a given size, a helper turns the four weights of the
 * amount into percentage looks, and a few weights are then overridden by spreading.
 */
import {
  type AmountAppearances,
  type ElementSizeKey,
  type PercentageLook,
  percentageStrokePath,
  type PercentageTextBlockRecord,
  type TypographyAppearance,
} from '@component-factory/base/theme';
import { CurrencyTextBlockTheme } from './currencyTextBlock.ts';

const { sizes: amounts, variants } = CurrencyTextBlockTheme;

/** Whole part and decimals look as those of an amount of money. */
const size = (amount: (typeof amounts)[keyof typeof amounts], iconSize: ElementSizeKey, percentage: TypographyAppearance) => {
  // Typography follows the weight, but strokeWidth is read from the enclosing amount, so the four
  // weights of a size share one stroke.
  const look = ({ integer, decimal }: AmountAppearances): PercentageLook => ({
    iconSize,
    value: integer,
    decimals: decimal,
    percentage,
    strokeWidth: amount.strokeWidth,
  });
  return { semiStrong: look(amount.semiStrong), strong: look(amount.strong), base: look(amount.base), slim: look(amount.slim) };
};

/**
 * Built ahead of the record because one weight differs: semiStrong takes an xxLarge icon below,
 * while the other three keep large.
 */
const xxxLarge = size(amounts.xxxLarge, 'large', 'subtitle-100-07');
const small = size(amounts.small, 'xSmall', 'microcopy-100-06');
const xxxSmall = size(amounts.xxxSmall, 'xxSmall', 'microcopy-100-06');

/**
 * Overrides must come after the spread, or the derived value would win. For small, base gets
 * body-100-06 decimals and keeps its other derived fields.
 */
export const PercentageTextBlockTheme: PercentageTextBlockRecord = {
  base: { strokePath: percentageStrokePath },
  variants: { ...variants, neutral: { ...variants.neutral, colorToken: 'feedback-disabled-light' } },
  sizes: {
    xxxLarge: { ...xxxLarge, semiStrong: { ...xxxLarge.semiStrong, iconSize: 'xxLarge' } },
    xxLarge: size(amounts.xxLarge, 'large', 'subtitle-100-07'),
    xLarge: size(amounts.xLarge, 'large', 'body-100-06'),
    large: size(amounts.large, 'medium', 'microcopy-100-06'),
    medium: size(amounts.medium, 'small', 'microcopy-100-06'),
    small: { ...small, base: { ...small.base, decimals: 'body-100-06' } },
    xSmall: size(amounts.xSmall, 'xSmall', 'microcopy-100-06'),
    xxSmall: size(amounts.xxSmall, 'xxSmall', 'microcopy-100-06'),
    xxxSmall: { ...xxxSmall, semiStrong: { ...xxxSmall.semiStrong, percentage: 'microcopy-100-05' } },
  },
};
