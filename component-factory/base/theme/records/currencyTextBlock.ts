/*
 * Types the theme of a money amount: shared drawing settings, colours by variant and text looks by
 * size. Each look covers the integer, decimal and suffix separately.
 */
import type { IconForm } from '../../icon/types.ts';
import type { ElementSizeKey, FontWeightKey, SpacingToken, TextCase, TypographyAppearance, TypographyColorToken } from '../tokens.ts';

export type CurrencyTextBlockSize = 'xxxLarge' | 'xxLarge' | 'xLarge' | 'large' | 'medium' | 'small' | 'xSmall' | 'xxSmall' | 'xxxSmall';
export type CurrencyTextBlockVariant = 'light' | 'dark' | 'success' | 'neutral';

export type AmountAppearances = Record<'integer' | 'decimal' | 'suffix', TypographyAppearance>;
/**
 * Font weights are optional keys beside the required icon, stroke and incognito settings, so a
 * size may support only some weights and a lookup by weight can give undefined.
 */
export type AmountSize = Partial<Record<FontWeightKey, AmountAppearances>> & {
  iconSize: ElementSizeKey;
  strokeWidth: number;
  /** The label in place of a hidden amount. */
  incognito: { appearance: TypographyAppearance; mr: ElementSizeKey };
};

export type CurrencyTextBlockRecord = {
  base: {
    container: { sx: { pr: SpacingToken } };
    strikeThroughWidth: number;
    strikeThroughHeight: number;
    viewBox: string;
    strokePath: string;
    animationDuration: number;
    incognitoIcon: IconForm;
    currencyAndTimeCourseTextCase?: TextCase;
  };
  variants: Record<CurrencyTextBlockVariant, { strikeThroughFill: string; colorToken: TypographyColorToken }>;
  /**
   * Not every size name needs an entry, so check the lookup before using it.
   */
  sizes: Partial<Record<CurrencyTextBlockSize, AmountSize>>;
};
