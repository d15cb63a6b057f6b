/*
 * Builds the avatar theme from a star look on the brand colour and a camera look on a dark
 * neutral. The progress bar factors follow the spread, replacing any shared entry whole.
 */
import { accountAvatarTheme, type AccountAvatarRecord } from '@component-factory/base/theme';
import { Camera, Star } from '@component-factory/icons/aurelle';
import { tokens } from '#tokens/index.ts';

const { color_01: neutral, color_02: brand } = tokens.palette;

export const AccountAvatarTheme: AccountAvatarRecord = {
  ...accountAvatarTheme(
    { source: Star.Fill, fill: neutral[50], backgroundColor: brand[100] },
    { source: Camera.Fill, fill: neutral[50], backgroundColor: neutral[400] },
  ),
  circularProgressBar: { multiplyFactorySize: 0.25, multiplyFactoryThickness: 0.0521 },
};
