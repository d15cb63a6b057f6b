/*
 * Fixes the tokens, icon and size of transaction lists, leaving a function that takes each look's
 * shadow and note colour.
 */
import { transactionListTheme } from '@component-factory/base/theme';
import { NavMoreV } from '@component-factory/icons/aurelle';
import { tokens } from '#tokens/index.ts';

export const generateTransactionListTheme = transactionListTheme(tokens, {
  icon: { source: NavMoreV.Fill, svgProps: { fill: tokens.palette.color_01[400] } },
  size: 'small',
});
