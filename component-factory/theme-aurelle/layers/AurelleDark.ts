/*
 * Supplies what is particular to the dark look and leaves the building to createBrandTheme. The
 * name is more than a label: the factory compares it to choose surfaces, note colour and overlay.
 */
import { spinner } from '@component-factory/base/theme';
import { ColorPaletteTheme } from '#tokens/palette.ts';
import { createBrandTheme } from './createBrandTheme.ts';

const { color_01: neutral, color_02: brand, color_07: blue } = ColorPaletteTheme;

export const AurelleDark = createBrandTheme({
  name: 'AurelleDark',
  aliasColors: {
    'color-focus-on-default': blue[70],
    'color-focus-on-inverse': blue[100],
    'color-neutral-80': neutral[300],
    'color-neutral-200': neutral[90],
    'color-brand-200': brand[80],
  },
  shadowColor: neutral[500],
  loader: spinner(brand[80]),
});
