/*
 * Builds the segmented progress bar theme; dark uses the light track colour at 0.5 alpha.
 */
import { segmentedProgressBarTheme } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

export const SegmentedProgressBarTheme = segmentedProgressBarTheme(tokens, 2, {
  light: { bg: 'color_01.80' },
  dark: { bg: (withAlpha) => withAlpha('color_01.80', 0.5) },
});
