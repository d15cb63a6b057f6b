/*
 * Hands the tokens and the handle icons to the base drawer builder; the native handle is a sized,
 * coloured DrawerNeutral icon.
 */
import { drawerTheme } from '@component-factory/base/theme';
import { DrawerDown, DrawerNeutral, DrawerUp } from '@component-factory/icons/aurelle';
import { tokens } from '#tokens/index.ts';

export const DrawerTheme = drawerTheme(tokens, {
  bar: DrawerNeutral.Fill,
  up: DrawerUp.Fill,
  down: DrawerDown.Fill,
  nativeHandle: DrawerNeutral.Factory({ size: 'small', fill: 'color_01.100' }),
});
