import { useThemeComponents } from '@component-factory/base';

export const usePaginationTheme = () => {
  const { pagination } = useThemeComponents();
  if (!pagination) throw new Error('Pagination theme missing');
  return pagination;
};
