/*
 * Defines the close button's icon and colours, each pair made from a foreground token and a
 * numeric shift on color_01.
 */
import type { CloseButtonColors, CloseButtonRecord, ColorToken } from '@component-factory/base/theme';
import { Close } from '@component-factory/icons/solenne';

const colors = (foreground: ColorToken, shift: number): CloseButtonColors => ({ background: 'color_01', foreground, shift });
/**
 * Serves both primary variants, so that button does not change between light and dark; white does
 * the same for tertiary.
 */
const dark = colors('color_01.400', -5);
const white = colors('color_01.50', 0);

export const CloseButtonTheme: CloseButtonRecord = {
  icon: Close.Outline,
  primary: { light: dark, dark },
  secondary: { light: colors('color_01.200', -3), dark: colors('color_01.50', -1) },
  tertiary: { light: white, dark: white },
};
