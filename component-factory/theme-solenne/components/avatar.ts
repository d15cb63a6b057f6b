/*
 * Builds the avatar record around a filled person glyph. Picture and placeholder share one ground
 * and differ in the colour drawn on it.
 */
import { avatarTheme } from '@component-factory/base/theme';
import { Person } from '@component-factory/icons/solenne';
import { tokens } from '#tokens/index.ts';

const { palette } = tokens;

export const AvatarTheme = avatarTheme(tokens, Person.Fill, {
  svg: { color: palette.color_09[400], backgroundColor: palette.color_10[50] },
  placeholder: { color: palette.color_01[500], backgroundColor: palette.color_10[50] },
});
