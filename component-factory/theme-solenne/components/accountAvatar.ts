/*
 * Gives the account avatar a star and a camera outline. Both spread the same colors object, so one
 * edit recolours the two together.
 */
import { accountAvatarTheme } from '@component-factory/base/theme';
import { Camera, Star } from '@component-factory/icons/solenne';
import { tokens } from '#tokens/index.ts';

const colors = { fill: tokens.palette.color_02[100], backgroundColor: tokens.palette.color_01[50] };

export const AccountAvatarTheme = accountAvatarTheme({ source: Star.Outline, ...colors }, { source: Camera.Outline, ...colors });
