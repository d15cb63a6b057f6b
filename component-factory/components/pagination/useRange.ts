import { range } from 'es-toolkit';
import { usePaginationTheme } from './usePaginationTheme.ts';

/** The pages to choose from, and a text where some are skipped. */
export const useRange = (page: number, count: number): (number | string)[] => {
  const { maxPagesToShow: most, morePagesIndicator: more } = usePaginationTheme();
  if (most >= count) return range(1, count + 1);
  if (page < most) return [...range(1, most + 1), more];
  if (page > count - most + 1) return [more, ...range(count - most + 1, count + 1)];
  return [more, ...range(Math.max(page - 1, 1), Math.min(page + 1, count) + 1)];
};
