/*
 * Builds the profile menu theme from the tokens and two icons through the shared builder.
 */
import { profileMenuTheme } from '@component-factory/base/theme';
import { NavDown, Time } from '@component-factory/icons/aurelle';
import { tokens } from '#tokens/index.ts';

export const ProfileMenuTheme = profileMenuTheme(tokens, { NavDown, Time });
