/*
 * Gathers palette, typography, categories, transitions and sizes into the one token object from
 * which component records and layers read. Component modules use it while they are being loaded,
 * so this module must not import from them: in such a cycle they could meet tokens before it has a
 * value.
 */
import { createTokens } from '@component-factory/base/theme';
import { CategoriesTheme } from './categories.ts';
import { ColorPaletteTheme } from './palette.ts';
import { TypographyTheme } from './typography.ts';

export { CategoriesTheme };
/**
 * Sizes run from smallest to largest, and content, corner and outline never shrink from one row to
 * the next; xSmall, for example, has 16, 4 and 1.5. The shadow models take their lengths from the
 * base package instead, where micro is 8 and not the 4 given here, so editing this table leaves
 * shadows as they are.
 */
export const tokens = createTokens({
  palette: ColorPaletteTheme,
  typography: TypographyTheme,
  categories: CategoriesTheme,
  transition: {
    transition1: { transitionDuration: '200ms', transitionTimingFunction: 'ease-out' },
    transition2: { transitionDuration: '300ms', transitionTimingFunction: 'ease-in-out' },
    transition3: { transitionDuration: '500ms', transitionTimingFunction: 'ease-in-out' },
  },
  fontSizeRatio: 1.6,
  // What an element of each size holds, its corner and its outline.
  sizes: {
    pico: { content: 2, borderRadius: 0, borderWidth: 1 },
    nano: { content: 2, borderRadius: 0, borderWidth: 1 },
    micro: { content: 4, borderRadius: 2, borderWidth: 1 },
    mini: { content: 10, borderRadius: 2, borderWidth: 1 },
    xxxSmall: { content: 12, borderRadius: 4, borderWidth: 1 },
    xxSmall: { content: 14, borderRadius: 4, borderWidth: 1 },
    xSmall: { content: 16, borderRadius: 4, borderWidth: 1.5 },
    small: { content: 20, borderRadius: 8, borderWidth: 2 },
    medium: { content: 24, borderRadius: 8, borderWidth: 2 },
    large: { content: 28, borderRadius: 8, borderWidth: 2 },
    xLarge: { content: 32, borderRadius: 8, borderWidth: 2 },
    xxLarge: { content: 36, borderRadius: 16, borderWidth: 2.5 },
    xxxLarge: { content: 40, borderRadius: 16, borderWidth: 3 },
    big: { content: 44, borderRadius: 16, borderWidth: 3 },
    huge: { content: 48, borderRadius: 24, borderWidth: 3.5 },
    giant: { content: 52, borderRadius: 24, borderWidth: 4 },
    titanic: { content: 56, borderRadius: 24, borderWidth: 4 },
    planetary: { content: 64, borderRadius: 32, borderWidth: 4 },
    cosmic: { content: 80, borderRadius: 40, borderWidth: 4 },
  },
});
