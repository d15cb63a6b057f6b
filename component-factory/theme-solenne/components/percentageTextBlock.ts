import {
  type AmountAppearances,
  type CurrencyTextBlockSize,
  type ElementSizeKey,
  type PercentageLook,
  percentageStrokePath,
  type PercentageTextBlockRecord,
} from '@component-factory/base/theme';
import { CurrencyTextBlockTheme } from './currencyTextBlock.ts';

/** A percentage looks like an amount of the same size and weight. */
const size = (key: CurrencyTextBlockSize, iconSize: ElementSizeKey = key) => {
  const { semiStrong, strong, extraStrong, strokeWidth } = CurrencyTextBlockTheme.sizes[key];
  const look = ({ integer, decimal, suffix }: AmountAppearances): PercentageLook => ({
    iconSize,
    value: integer,
    decimals: decimal,
    percentage: suffix,
    strokeWidth,
  });
  return { semiStrong: look(semiStrong), strong: look(strong), extraStrong: look(extraStrong) };
};

export const PercentageTextBlockTheme: PercentageTextBlockRecord = {
  base: { strokePath: percentageStrokePath },
  variants: CurrencyTextBlockTheme.variants,
  sizes: {
    xxxLarge: size('xxxLarge'),
    xxLarge: size('xxLarge'),
    xLarge: size('xLarge'),
    large: size('large'),
    medium: size('medium'),
    small: size('small'),
    xSmall: size('xSmall'),
    xxSmall: size('xxSmall'),
    xxxSmall: size('xxxSmall', 'xxSmall'),
  },
};
