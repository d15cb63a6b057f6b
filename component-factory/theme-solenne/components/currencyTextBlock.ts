/*
 * Describes how an amount of money is shown: the strike-through line, the colours and nine sizes
 * with three weights each. A local helper expands short pairs of text appearances into the full
 * record, so the size table needs just one pair per weight.
 */
import type { AmountSize, CurrencyTextBlockRecord, ElementSizeKey, TypographyAppearance } from '@component-factory/base/theme';
import { EyeView } from '@component-factory/icons/solenne';
import { tokens } from '#tokens/index.ts';

const { palette } = tokens;

/**
 * The first appearance is for the digits, the second for the suffix beside them.
 */
type Pair = [amount: TypographyAppearance, suffix: TypographyAppearance];
/**
 * The three weights have the same type, so swapping two of them compiles and shows the wrong
 * weight; keep the order semiStrong, strong, extraStrong.
 */
const size = (iconSize: ElementSizeKey, strokeWidth: number, semiStrong: Pair, strong: Pair, extraStrong: Pair) => {
  // Integer and decimal parts share one appearance and only the suffix differs. For semiStrong in
  // small, integer and decimal get headline-75-04 and the suffix gets body-100-01.
  const weight = ([amount, suffix]: Pair) => ({ integer: amount, decimal: amount, suffix });
  // incognito takes the semiStrong amount appearance whatever weight is in use, so each size has a
  // single hidden look; in large it is headline-200-04.
  return {
    iconSize,
    strokeWidth,
    semiStrong: weight(semiStrong),
    strong: weight(strong),
    extraStrong: weight(extraStrong),
    incognito: { appearance: semiStrong[0], mr: 'nano' },
  } satisfies AmountSize;
};

/**
 * Checked with satisfies instead of an annotation, so importers keep the exact keys and still get
 * a compile error for a wrong shape. strikeThroughWidth and strikeThroughHeight repeat the 313 by
 * 12 of the viewBox; changing only one of the two places would scale the line. The stroke gets
 * thinner with the size, from 4 down to 1.5.
 */
export const CurrencyTextBlockTheme = {
  base: {
    container: { sx: { pr: 's2' } },
    viewBox: '0 0 313 12',
    strokePath: 'M2.69141 2C176.073 2 222.736 13 358.691 13',
    strikeThroughWidth: 313,
    strikeThroughHeight: 12,
    animationDuration: 500,
    incognitoIcon: EyeView.Fill,
  },
  variants: {
    light: { strikeThroughFill: palette.color_01[200], colorToken: 'primary-light' },
    dark: { strikeThroughFill: palette.color_01[50], colorToken: 'primary-dark' },
    success: { strikeThroughFill: palette.color_07[100], colorToken: 'feedback-success-light' },
    neutral: { strikeThroughFill: palette.color_01[100], colorToken: 'feedback-disabled-light' },
  },
  sizes: {
    xxxLarge: size(
      'large',
      4,
      ['headline-500-04', 'headline-300-05'],
      ['headline-500-03', 'headline-300-04'],
      ['headline-500-01', 'headline-300-03'],
    ),
    xxLarge: size(
      'medium',
      4,
      ['headline-450-04', 'headline-200-05'],
      ['headline-450-03', 'headline-200-04'],
      ['headline-450-02', 'headline-200-03'],
    ),
    xLarge: size(
      'medium',
      3,
      ['headline-400-04', 'headline-100-06'],
      ['headline-400-03', 'headline-100-05'],
      ['headline-400-02', 'headline-100-04'],
    ),
    large: size(
      'small',
      3,
      ['headline-200-04', 'subtitle-200-05'],
      ['headline-200-03', 'subtitle-200-03'],
      ['headline-200-02', 'subtitle-200-03'],
    ),
    medium: size(
      'xSmall',
      3,
      ['headline-100-05', 'subtitle-100-01'],
      ['headline-100-04', 'subtitle-100-05'],
      ['headline-100-01', 'subtitle-100-02'],
    ),
    small: size('xSmall', 2, ['headline-75-04', 'body-100-01'], ['headline-75-01', 'body-100-06'], ['headline-75-03', 'body-100-02']),
    xSmall: size(
      'xxxSmall',
      2,
      ['subtitle-100-05', 'microcopy-75-01'],
      ['subtitle-100-02', 'microcopy-75-06'],
      ['subtitle-100-06', 'microcopy-75-02'],
    ),
    xxSmall: size(
      'xxxSmall',
      2,
      ['body-100-06', 'microcopy-75-01'],
      ['body-100-02', 'microcopy-75-06'],
      ['body-100-05', 'microcopy-75-02'],
    ),
    xxxSmall: size(
      'xxxSmall',
      1.5,
      ['microcopy-75-06', 'microcopy-75-01'],
      ['microcopy-75-02', 'microcopy-75-06'],
      ['microcopy-75-05', 'microcopy-75-02'],
    ),
  },
} satisfies CurrencyTextBlockRecord;
