/*
 * Builds the table theme from the tokens and a NavDown icon.
 */
import { tableTheme } from '@component-factory/base/theme';
import { NavDown } from '@component-factory/icons/aurelle';
import { tokens } from '#tokens/index.ts';

export const TableTheme = tableTheme(tokens, NavDown.Outline);
