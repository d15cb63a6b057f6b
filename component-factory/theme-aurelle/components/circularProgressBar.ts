/*
 * Sets up the circular progress bar with one colour per variant and a faint track made from that
 * same colour.
 */
import { circularProgressBarTheme } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

const brand = tokens.palette.color_02[100];
const white = tokens.palette.color_01[50];

/**
 * The two appended characters act as hex alpha, so the palette colours must be six-digit hex
 * strings: 26 is 38 of 255, about 15%.
 */
export const CircularProgressBarTheme = circularProgressBarTheme(2, {
  light: { color: brand, backgroundColor: `${brand}26` },
  dark: { color: white, backgroundColor: `${white}25` },
});
