/*
 * Builds the avatar theme around a filled user icon, with separate colours for the placeholder and
 * for SVG content.
 */
import { avatarTheme } from '@component-factory/base/theme';
import { User } from '@component-factory/icons/aurelle';
import { tokens } from '#tokens/index.ts';

const { color_01: neutral, color_07: info } = tokens.palette;

export const AvatarTheme = avatarTheme(tokens, User.Fill, {
  placeholder: { color: neutral[50], backgroundColor: info[80] },
  svg: { color: neutral[50], backgroundColor: neutral[80] },
});
