/*
 * Defines close button colours by spreading a common base and overriding parts of it for each
 * variant.
 */
import type { CloseButtonColors, CloseButtonRecord } from '@component-factory/base/theme';
import { NavClose } from '@component-factory/icons/aurelle';

const white: CloseButtonColors = { background: 'color_01', foreground: 'color_01.50', shift: 0 };
const bare = { bypassBackground: true };

/**
 * Spread order matters: keys written after the spreads win, so light primary ends with foreground
 * 'color_01.400' and shift 3, not the base's 'color_01.50' and 0.
 */
export const CloseButtonTheme: CloseButtonRecord = {
  icon: NavClose.Outline,
  primary: {
    light: { ...white, ...bare, foreground: 'color_01.400', shift: 3, intensity: { hover: -1, pressed: -2 } },
    dark: { ...white, ...bare, shift: -5, intensity: { hover: 0, pressed: 1 } },
  },
  secondary: { light: white, dark: { ...white, shift: -1 } },
  tertiary: { light: white, dark: white },
};
