/*
 * Binds the shared account card theme to these tokens and navigation icons.
 */
import { accountCardTheme } from '@component-factory/base/theme';
import { NavMoreV, NavRight } from '@component-factory/icons/aurelle';
import { tokens } from '#tokens/index.ts';

export const generateAccountCardTheme = accountCardTheme(tokens, { NavMoreV, NavRight });
