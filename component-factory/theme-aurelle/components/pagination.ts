/*
 * Builds the pagination theme from the tokens, outline arrows for the four page jumps and one
 * typography appearance, using the shared builder.
 */
import { paginationTheme } from '@component-factory/base/theme';
import { NavLeft, NavLeftDouble, NavRight, NavRightDouble } from '@component-factory/icons/aurelle';
import { tokens } from '#tokens/index.ts';

export const PaginationTheme = paginationTheme(
  tokens,
  { firstPage: NavLeftDouble.Outline, prevPage: NavLeft.Outline, nextPage: NavRight.Outline, lastPage: NavRightDouble.Outline },
  'body-75-03',
);
