import {
  type ElementSizeKey,
  type PercentageLook,
  percentageStrokePath,
  type PercentageTextBlockRecord,
  type TypographyAppearance,
} from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

const { palette } = tokens;
const neutral = palette.color_01;

type Pair = [value: TypographyAppearance, decimals: TypographyAppearance];
type Weights = Record<'semiStrong' | 'strong' | 'base' | 'slim', Pair>;
const size = (iconSize: ElementSizeKey, strokeWidth: number, percentage: TypographyAppearance, weights: Weights) => {
  const look = ([value, decimals]: Pair): PercentageLook => ({ iconSize, value, decimals, percentage, strokeWidth });
  return {
    semiStrong: look(weights.semiStrong),
    strong: look(weights.strong),
    base: look(weights.base),
    slim: look(weights.slim),
  };
};

const xxxLarge = size('large', 3, 'subtitle-100-07', {
  semiStrong: ['headline-500-01', 'headline-100-01'],
  strong: ['headline-500-02', 'headline-100-03'],
  base: ['headline-500-05', 'headline-100-04'],
  slim: ['headline-500-04', 'headline-100-05'],
});
const xxxSmall = size('xxSmall', 1, 'microcopy-100-06', {
  semiStrong: ['microcopy-100-03', 'microcopy-100-03'],
  strong: ['microcopy-100-04', 'microcopy-100-04'],
  base: ['microcopy-100-02', 'microcopy-100-02'],
  slim: ['microcopy-100-01', 'microcopy-100-01'],
});

export const PercentageTextBlockTheme: PercentageTextBlockRecord = {
  base: { strokePath: percentageStrokePath },
  variants: {
    light: { strikeThroughFill: neutral[400], colorToken: 'primary-light' },
    dark: { strikeThroughFill: neutral[50], colorToken: 'primary-dark' },
    success: { strikeThroughFill: palette.color_06[100], colorToken: 'feedback-success-light' },
    neutral: { strikeThroughFill: neutral[400], colorToken: 'feedback-disabled-light' },
  },
  sizes: {
    xxxLarge: { ...xxxLarge, semiStrong: { ...xxxLarge.semiStrong, iconSize: 'xxLarge' } },
    xxLarge: size('large', 2, 'subtitle-100-07', {
      semiStrong: ['headline-450-01', 'headline-100-01'],
      strong: ['headline-450-02', 'headline-100-03'],
      base: ['headline-450-03', 'headline-100-04'],
      slim: ['headline-450-04', 'headline-100-05'],
    }),
    xLarge: size('large', 2, 'body-100-06', {
      semiStrong: ['headline-300-01', 'subtitle-200-01'],
      strong: ['headline-200-02', 'subtitle-200-02'],
      base: ['headline-300-04', 'subtitle-200-03'],
      slim: ['headline-300-05', 'subtitle-200-06'],
    }),
    large: size('medium', 2, 'microcopy-100-06', {
      semiStrong: ['headline-100-01', 'subtitle-100-03'],
      strong: ['headline-100-03', 'subtitle-100-04'],
      base: ['headline-100-04', 'subtitle-100-02'],
      slim: ['headline-100-05', 'subtitle-100-01'],
    }),
    medium: size('small', 2, 'microcopy-100-06', {
      semiStrong: ['headline-75-01', 'subtitle-100-03'],
      strong: ['headline-75-03', 'subtitle-100-04'],
      base: ['headline-75-04', 'subtitle-100-02'],
      slim: ['headline-75-05', 'subtitle-100-01'],
    }),
    small: size('xSmall', 2, 'microcopy-100-06', {
      semiStrong: ['subtitle-200-01', 'body-100-03'],
      strong: ['subtitle-200-02', 'body-100-04'],
      base: ['subtitle-200-03', 'body-100-06'],
      slim: ['subtitle-200-06', 'body-100-01'],
    }),
    xSmall: size('xSmall', 1.5, 'microcopy-100-06', {
      semiStrong: ['subtitle-100-03', 'microcopy-100-03'],
      strong: ['subtitle-100-04', 'microcopy-100-04'],
      base: ['subtitle-100-02', 'microcopy-100-02'],
      slim: ['subtitle-100-01', 'microcopy-100-01'],
    }),
    xxSmall: size('xxSmall', 1, 'microcopy-100-06', {
      semiStrong: ['body-100-03', 'microcopy-100-03'],
      strong: ['body-100-04', 'microcopy-100-04'],
      base: ['body-100-02', 'microcopy-100-02'],
      slim: ['body-100-01', 'microcopy-100-01'],
    }),
    xxxSmall: { ...xxxSmall, semiStrong: { ...xxxSmall.semiStrong, percentage: 'microcopy-100-05' } },
  },
};
