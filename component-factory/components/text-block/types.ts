import type { CurrencyTextBlockVariant, ElementSizeKey, FontWeightKey, ImageSource, TypographyColorLevel } from '@component-factory/base';
import type { ReactNode } from 'react';
import type { TypographyProps } from '#typography/index.ts';

/** What a phone and a page may draw otherwise. */
type Overrides = Pick<TypographyProps, 'native' | 'web'>;

type Values = {
  type: 'values';
  size: ElementSizeKey;
  floatValue: number;
  signed?: boolean;
  hideDecimal?: boolean;
  /** Usually the currency. */
  suffix?: string;
  additionalSuffix?: string;
  removeSuffixSpacing?: boolean;
};
type DateTime = { type: 'dateTime'; size: ElementSizeKey; text: string; textProps?: TypographyProps };
type Custom = { type: 'custom'; size?: ElementSizeKey; element?: ReactNode };
export type TextBlockContent = Values | DateTime | Custom;

export type TextBlockProps = Overrides & {
  content: TextBlockContent;
  /** The surface that it stands on. */
  variant?: 'light' | 'dark';
  /** Wins over the colour of the variant. */
  appearance?: TypographyColorLevel;
};

export type PercentageProps = Overrides & {
  floatValue?: number;
  /** A size or weight that the brand lacks takes the nearest. */
  size: ElementSizeKey;
  fontWeight?: FontWeightKey;
  variant?: CurrencyTextBlockVariant;
  decimalScale?: number;
  hideDecimals?: boolean;
  strikeThrough?: boolean;
  icon?: ImageSource;
};

export type CurrencyProps = Omit<PercentageProps, 'hideDecimals'> & {
  currency?: string;
  /** Follows the currency, "/month" for instance. */
  timeCourse?: string;
  signed?: boolean;
  hideCents?: boolean;
  removeSuffixSpacing?: boolean;
  /** Puts the label in the amount's place. An amount that is never hidden does without it and mounts faster. */
  hidden?: boolean;
  privacyLabel?: string;
};
