/*
 * Chooses the grounds of cards by palette path, such as 'color_10.50', whereas the tag takes the
 * resolved colour itself.
 */
import type { BaseCardRecord } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

export const BaseCardTheme: BaseCardRecord = {
  base: { colorTag: tokens.palette.color_02[100] },
  appearances: {
    primary: 'color_01.50',
    secondaryDark: 'color_01.500',
    secondaryLight: 'color_10.50',
    secondarySupport1: 'color_02.100',
    secondarySupport2: 'color_11.100',
  },
};
