import { textBlockColor, type TextBlockParts, type TextBlockRecord, type TypographyAppearance } from '@component-factory/base/theme';

const parts = (value: TypographyAppearance, suffix: TypographyAppearance = 'body-100-01'): TextBlockParts => ({
  integer: { appearance: value },
  decimal: { appearance: value },
  suffix: { appearance: suffix, textCase: 'upper' },
  additionalSuffix: { appearance: suffix, textCase: 'upper' },
});

export const TextBlockTheme: TextBlockRecord = {
  color: textBlockColor,
  sizes: {
    values: {
      giant: parts('headline-500-01'),
      huge: parts('headline-400-01'),
      xxxLarge: parts('headline-300-01'),
      xxLarge: parts('headline-100-01'),
      xLarge: parts('headline-75-01'),
      large: parts('headline-75-01'),
      medium: parts('body-100-03', 'microcopy-75-01'),
      small: parts('microcopy-100-02', 'microcopy-75-01'),
      xSmall: parts('microcopy-75-02', 'microcopy-75-02'),
    },
    dateTime: { xxxSmall: { text: { appearance: 'microcopy-100-01' } } },
  },
};
