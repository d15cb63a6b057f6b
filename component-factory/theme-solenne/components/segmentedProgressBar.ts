import { segmentedProgressBarTheme } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

export const SegmentedProgressBarTheme = segmentedProgressBarTheme(tokens, 1, {
  light: { bg: 'color_01.70' },
  dark: { bg: (withAlpha) => withAlpha('color_01.50', 0.2) },
});
