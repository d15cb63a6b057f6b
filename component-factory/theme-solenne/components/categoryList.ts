import type { CategoryListRecord } from '@component-factory/base/theme';

export const generateCategoryListTheme = (): CategoryListRecord => ({});
