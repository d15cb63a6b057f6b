import { createTokens } from '@component-factory/base/theme';
import { CategoriesTheme } from './categories.ts';
import { ColorPaletteTheme } from './palette.ts';
import { TypographyTheme } from './typography.ts';

export { CategoriesTheme };
export const tokens = createTokens({
  palette: ColorPaletteTheme,
  typography: TypographyTheme,
  categories: CategoriesTheme,
  transition: {
    transition1: { transitionDuration: '150ms', transitionTimingFunction: 'ease-out' },
    transition2: { transitionDuration: '250ms', transitionTimingFunction: 'ease-in-out' },
    transition3: { transitionDuration: '400ms', transitionTimingFunction: 'ease-in-out' },
  },
  fontSizeRatio: 1.2,
  // What an element of each size holds, its corner and its outline.
  sizes: {
    pico: { content: 2, borderRadius: 0, borderWidth: 1 },
    nano: { content: 2, borderRadius: 0, borderWidth: 1 },
    micro: { content: 4, borderRadius: 2, borderWidth: 1 },
    mini: { content: 8, borderRadius: 2, borderWidth: 1 },
    xxxSmall: { content: 8, borderRadius: 4, borderWidth: 1 },
    xxSmall: { content: 10, borderRadius: 4, borderWidth: 1 },
    xSmall: { content: 12, borderRadius: 4, borderWidth: 1 },
    small: { content: 16, borderRadius: 8, borderWidth: 1 },
    medium: { content: 20, borderRadius: 8, borderWidth: 1 },
    large: { content: 24, borderRadius: 12, borderWidth: 1.5 },
    xLarge: { content: 28, borderRadius: 16, borderWidth: 1.5 },
    xxLarge: { content: 32, borderRadius: 20, borderWidth: 2 },
    xxxLarge: { content: 36, borderRadius: 20, borderWidth: 2 },
    big: { content: 40, borderRadius: 24, borderWidth: 2.5 },
    huge: { content: 44, borderRadius: 24, borderWidth: 2.5 },
    giant: { content: 48, borderRadius: 24, borderWidth: 3 },
    titanic: { content: 52, borderRadius: 32, borderWidth: 3.5 },
    planetary: { content: 56, borderRadius: 32, borderWidth: 3.5 },
    cosmic: { content: 76, borderRadius: 40, borderWidth: 4 },
  },
});
