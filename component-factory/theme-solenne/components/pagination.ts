import { paginationTheme } from '@component-factory/base/theme';
import { NavLeftDouble, NavRightDouble } from '@component-factory/icons/aurelle';
import { ChevronLeft, ChevronRight } from '@component-factory/icons/solenne';
import { tokens } from '#tokens/index.ts';

export const PaginationTheme = paginationTheme(
  tokens,
  {
    firstPage: NavLeftDouble.Outline,
    prevPage: ChevronLeft.Fill,
    nextPage: ChevronRight.Fill,
    lastPage: NavRightDouble.Outline,
  },
  'microcopy-100-06',
);
