/*
 * Makes the footer container theme generator from the tokens and one aurelle icon.
 */
import { footerContainerTheme } from '@component-factory/base/theme';
import { NavClose } from '@component-factory/icons/aurelle';
import { tokens } from '#tokens/index.ts';

export const generateFooterContainerTheme = footerContainerTheme(tokens, { NavClose });
