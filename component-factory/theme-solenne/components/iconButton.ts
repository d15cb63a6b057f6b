/*
 * Takes the shared icon button theme and changes one glyph fill, primary-500 on light surfaces, in
 * the default, hover and selected states.
 */
import { iconButtonTheme, override } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

const black = { 'primary-500': { fill: tokens.palette.color_01[500] } };

export const IconButtonTheme = override(iconButtonTheme(tokens), {
  appearance: { iconProps: { light: { default: black, hover: black, selected: black } } },
});
