/*
 * Builds the drawer theme from the tokens and its icons; the native handle is an icon with size
 * and fill already fixed.
 */
import { drawerTheme } from '@component-factory/base/theme';
import { ChevronDown, ChevronUp, MinusLight } from '@component-factory/icons/solenne';
import { tokens } from '#tokens/index.ts';

export const DrawerTheme = drawerTheme(tokens, {
  bar: MinusLight.Fill,
  up: ChevronUp.Outline,
  down: ChevronDown.Outline,
  nativeHandle: MinusLight.Factory({ size: 'xSmall', fill: 'color_01.90' }),
});
