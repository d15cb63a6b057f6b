/*
 * Holds the look of an amount of money: the strike-through drawing, colours per variant, and
 * typography per size and weight. Each size entry is put together by spreading the results of two
 * helpers next to its icon size and stroke width. One helper supplies the incognito settings, the
 * other the four weights, each split into integer, decimal and suffix. Their keys do not overlap,
 * so the order of the spreads has no effect.
 */
import {
  type AmountAppearances,
  type AmountSize,
  type CurrencyTextBlockRecord,
  percentageStrokePath,
  type TypographyAppearance,
} from '@component-factory/base/theme';
import { Show } from '@component-factory/icons/aurelle';
import { tokens } from '#tokens/index.ts';

const { palette } = tokens;

/**
 * The keys are spread straight into a size entry, so they have to match the weight names that
 * CurrencyTextBlockRecord expects.
 */
type Weights = Record<'semiStrong' | 'strong' | 'base' | 'slim', AmountAppearances>;
/**
 * The position decides the part of the amount: integer first, then decimal, then suffix. All three
 * have the same type, so a swapped pair still compiles and shows up only as wrong typography.
 */
type Trio = readonly [integer: TypographyAppearance, decimal: TypographyAppearance, suffix: TypographyAppearance];
/**
 * Turns four rows of appearances into named weights. The rows must come in the order semiStrong,
 * strong, base, slim, because nothing in the types tells one row from another. At size medium the
 * third row, 'headline-75-04', 'subtitle-100-02', 'microcopy-100-02', becomes base with those
 * values as integer, decimal and suffix.
 */
const weights = (semiStrong: Trio, strong: Trio, base: Trio, slim: Trio): Weights => {
  const appearances = ([integer, decimal, suffix]: Trio) => ({ integer, decimal, suffix });
  return { semiStrong: appearances(semiStrong), strong: appearances(strong), base: appearances(base), slim: appearances(slim) };
};
/**
 * Builds the incognito entry of a size. The four largest sizes pass 'micro' as the right margin;
 * medium and smaller rely on the default 'nano'. The type of mr is read from AmountSize, so it
 * follows that definition.
 */
const label = (appearance: TypographyAppearance, mr: AmountSize['incognito']['mr'] = 'nano') => ({ incognito: { appearance, mr } });

/**
 * The strike-through width and height, 313 and 12, repeat the numbers in viewBox, so a new path
 * with other dimensions means changing all of them together. Stroke width falls from 3 at xxxLarge
 * through 2 and 1.5 to 1 at the two smallest sizes. Light and neutral share a strike colour and
 * differ in the text token. Checking with satisfies, instead of annotating the constant, verifies
 * the record yet keeps the exact inferred type for importers.
 */
export const CurrencyTextBlockTheme = {
  base: {
    container: { sx: { pr: 's2' } },
    strikeThroughWidth: 313,
    strikeThroughHeight: 12,
    viewBox: '0 0 313 12',
    strokePath: percentageStrokePath,
    animationDuration: 500,
    incognitoIcon: Show.Outline,
  },
  variants: {
    light: { strikeThroughFill: palette.color_01[400], colorToken: 'primary-light' },
    dark: { strikeThroughFill: palette.color_01[50], colorToken: 'primary-dark' },
    success: { strikeThroughFill: palette.color_06[100], colorToken: 'feedback-success-light' },
    neutral: { strikeThroughFill: palette.color_01[400], colorToken: 'secondary-light' },
  },
  sizes: {
    xxxLarge: {
      iconSize: 'large',
      strokeWidth: 3,
      ...label('headline-100-01', 'micro'),
      ...weights(
        ['headline-500-01', 'headline-100-01', 'subtitle-100-02'],
        ['headline-500-02', 'headline-100-03', 'subtitle-100-02'],
        ['headline-500-05', 'headline-100-04', 'subtitle-100-02'],
        ['headline-500-04', 'headline-100-05', 'subtitle-100-02'],
      ),
    },
    xxLarge: {
      iconSize: 'large',
      strokeWidth: 2,
      ...label('headline-100-01', 'micro'),
      ...weights(
        ['headline-450-01', 'headline-100-01', 'subtitle-100-02'],
        ['headline-450-02', 'headline-100-03', 'subtitle-100-02'],
        ['headline-450-03', 'headline-100-04', 'subtitle-100-02'],
        ['headline-450-04', 'headline-100-05', 'subtitle-100-02'],
      ),
    },
    xLarge: {
      iconSize: 'medium',
      strokeWidth: 2,
      ...label('headline-100-01', 'micro'),
      ...weights(
        ['headline-300-01', 'subtitle-200-01', 'body-100-02'],
        ['headline-200-02', 'subtitle-200-02', 'body-100-02'],
        ['headline-300-04', 'subtitle-200-03', 'body-100-02'],
        ['headline-300-05', 'subtitle-200-06', 'body-100-02'],
      ),
    },
    large: {
      iconSize: 'medium',
      strokeWidth: 2,
      ...label('headline-75-01', 'micro'),
      ...weights(
        ['headline-100-01', 'subtitle-100-03', 'microcopy-100-02'],
        ['headline-100-03', 'subtitle-100-04', 'microcopy-100-02'],
        ['headline-100-04', 'subtitle-100-02', 'microcopy-100-02'],
        ['headline-100-05', 'subtitle-100-01', 'microcopy-100-02'],
      ),
    },
    medium: {
      iconSize: 'medium',
      strokeWidth: 2,
      ...label('headline-75-01'),
      ...weights(
        ['headline-75-01', 'subtitle-100-03', 'microcopy-100-02'],
        ['headline-75-03', 'subtitle-100-04', 'microcopy-100-02'],
        ['headline-75-04', 'subtitle-100-02', 'microcopy-100-02'],
        ['headline-75-05', 'subtitle-100-01', 'microcopy-100-02'],
      ),
    },
    small: {
      iconSize: 'small',
      strokeWidth: 2,
      ...label('subtitle-100-03'),
      ...weights(
        ['subtitle-200-01', 'body-100-03', 'microcopy-100-02'],
        ['subtitle-200-02', 'body-100-04', 'microcopy-100-02'],
        ['subtitle-200-03', 'body-100-02', 'microcopy-100-02'],
        ['subtitle-200-06', 'body-100-01', 'microcopy-100-01'],
      ),
    },
    xSmall: {
      iconSize: 'small',
      strokeWidth: 1.5,
      ...label('body-75-03'),
      ...weights(
        ['subtitle-100-03', 'microcopy-100-03', 'microcopy-100-02'],
        ['subtitle-100-04', 'microcopy-100-04', 'microcopy-100-02'],
        ['subtitle-100-02', 'microcopy-100-02', 'microcopy-100-02'],
        ['subtitle-100-01', 'microcopy-100-01', 'microcopy-100-01'],
      ),
    },
    xxSmall: {
      iconSize: 'xSmall',
      strokeWidth: 1,
      ...label('microcopy-100-03'),
      ...weights(
        ['body-100-03', 'microcopy-100-03', 'microcopy-100-02'],
        ['body-100-04', 'microcopy-100-04', 'microcopy-100-02'],
        ['body-100-02', 'microcopy-100-02', 'microcopy-100-02'],
        ['body-100-01', 'microcopy-100-01', 'microcopy-100-01'],
      ),
    },
    xxxSmall: {
      iconSize: 'xxxSmall',
      strokeWidth: 1,
      ...label('microcopy-100-03'),
      ...weights(
        ['microcopy-100-03', 'microcopy-100-03', 'microcopy-100-05'],
        ['microcopy-100-04', 'microcopy-100-04', 'microcopy-100-02'],
        ['microcopy-100-02', 'microcopy-100-02', 'microcopy-100-02'],
        ['microcopy-100-01', 'microcopy-100-01', 'microcopy-100-01'],
      ),
    },
  },
} satisfies CurrencyTextBlockRecord;
