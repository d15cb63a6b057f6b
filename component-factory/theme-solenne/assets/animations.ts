/*
 * Colours the brand's animations from its palette. The entries after the spread win over those of
 * the same key from createAnimations, so their order matters.
 */
import { createAnimations, spinner, typingDots } from '@component-factory/base/theme';
import { ColorPaletteTheme } from '#tokens/palette.ts';

const { color_01: neutral, color_02: brand, color_03: interaction } = ColorPaletteTheme;

export const Animations = {
  ...createAnimations({ brand: interaction[100], grey: neutral[100], ink: neutral[500], white: neutral[50] }),
  ChatTyping: typingDots(neutral[200]),
  LoadingChatbot: typingDots(neutral[200]), // for both brands' assistants
  LoadingContent: spinner(brand[100]),
};
