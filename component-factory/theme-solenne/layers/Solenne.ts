import { Animations } from '#assets/index.ts';
import { ColorPaletteTheme } from '#tokens/palette.ts';
import { createBrandTheme } from './createBrandTheme.ts';

const { color_01: neutral, color_02: brand, color_09: blue } = ColorPaletteTheme;

export const Solenne = createBrandTheme({
  name: 'Solenne',
  aliasColors: {
    'color-focus-on-default': blue[100],
    'color-focus-on-inverse': neutral[50],
    'color-neutral-80': neutral[80],
    'color-neutral-200': neutral[200],
    'color-brand-200': brand[200],
  },
  shadowColor: neutral[200],
  loader: Animations.LoaderBrand,
});
