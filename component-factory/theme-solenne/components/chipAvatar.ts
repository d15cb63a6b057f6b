/*
 * Builds the chip avatar theme from the tokens and five icons of the aurelle set.
 */
import { chipAvatarTheme } from '@component-factory/base/theme';
import { Check, NavClose, NavDown, NavRight, NavUp } from '@component-factory/icons/aurelle';
import { tokens } from '#tokens/index.ts';

export const ChipAvatarTheme = chipAvatarTheme(tokens, { Check, NavClose, NavDown, NavRight, NavUp });
