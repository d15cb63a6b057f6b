/*
 * Colours the shared animation set from the palette; LoadingChatbot comes last, so it replaces a
 * same-named shared entry.
 */
import { createAnimations, typingDots } from '@component-factory/base/theme';
import { ColorPaletteTheme } from '#tokens/palette.ts';

const { color_01: neutral, color_02: brand } = ColorPaletteTheme;

export const Animations = {
  ...createAnimations({ brand: brand[100], grey: neutral[100], ink: neutral[400], white: neutral[50] }),
  LoadingChatbot: typingDots(brand[100]),
};
