/*
 * Builds the circular progress bar theme; light and dark share the bar colour and differ only in
 * the background.
 */
import { circularProgressBarTheme } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

const { palette } = tokens;
const color = palette.color_02[100];

export const CircularProgressBarTheme = circularProgressBarTheme(3, {
  light: { color, backgroundColor: palette.color_10[50] },
  dark: { color, backgroundColor: palette.color_01[50] },
});
