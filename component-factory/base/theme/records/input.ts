/*
 * Gives the few tokens of a text input; just the placeholder colour depends on the brand.
 */
import type { BrandTokens } from '../builders.ts';

export const inputTheme = ({ palette }: BrandTokens) => ({
  multiline: { maxHeight: 135, minHeight: 20 },
  placeholderColor: palette.color_01[90],
  color: 'black',
  font: { fontFamilyOption: 'fontFamily01', fontWeightOption: 'base' },
});

export type InputRecord = ReturnType<typeof inputTheme>;
