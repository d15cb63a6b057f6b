import type { BrandTokens } from '../builders.ts';

export const textCheckboxTheme = ({ spacing }: BrandTokens) => ({
  sizes: { textContainer: { maxWidth: 280 } },
  checkBox: { size: 'small' as const, styles: { marginRight: 20 } },
  title: { appearance: 'body-100-03' as const, alternativeStyleProperties: { marginBottom: spacing.s4 } },
  description: { appearance: 'microcopy-100-02' as const, alternativeStyleProperties: { marginBottom: spacing.s4 } },
  error: { appearance: 'microcopy-100-04' as const, colorsLevel: 'feedbackError' as const },
});

export type TextCheckboxRecord = ReturnType<typeof textCheckboxTheme>;
