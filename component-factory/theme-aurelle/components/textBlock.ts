/*
 * Maps nine value sizes to typography for the integer, decimal, suffix and additional suffix. A
 * helper wraps the appearance names in the nested shape and fills in the suffixes when they are
 * omitted.
 */
import { textBlockColor, type TextBlockParts, type TextBlockRecord, type TypographyAppearance } from '@component-factory/base/theme';

/**
 * The three largest sizes pass their own suffixes. From large downwards the defaults apply, so
 * changing a default restyles six sizes at once; large, for example, gets a microcopy-100-06
 * suffix.
 */
const parts = (
  integer: TypographyAppearance,
  decimal: TypographyAppearance,
  suffix: TypographyAppearance = 'microcopy-100-06',
  additionalSuffix: TypographyAppearance = 'microcopy-100-02',
): TextBlockParts => ({
  integer: { appearance: integer },
  decimal: { appearance: decimal },
  suffix: { appearance: suffix },
  additionalSuffix: { appearance: additionalSuffix },
});

export const TextBlockTheme: TextBlockRecord = {
  color: textBlockColor,
  sizes: {
    values: {
      xxxLarge: parts('headline-500-01', 'headline-100-01', 'subtitle-100-07', 'subtitle-100-02'),
      xxLarge: parts('headline-450-01', 'headline-100-01', 'subtitle-100-07', 'subtitle-100-02'),
      xLarge: parts('headline-300-01', 'subtitle-200-01', 'body-100-06', 'body-100-02'),
      large: parts('headline-100-01', 'subtitle-100-03'),
      medium: parts('headline-75-01', 'subtitle-100-03'),
      small: parts('subtitle-200-02', 'body-100-04'),
      xSmall: parts('subtitle-100-03', 'microcopy-100-03'),
      xxSmall: parts('body-100-03', 'microcopy-100-03'),
      xxxSmall: parts('microcopy-100-03', 'microcopy-100-03'),
    },
    dateTime: { xxxSmall: { text: { appearance: 'microcopy-100-01' } } },
  },
};
