import type { HeaderTitleRecord } from '@component-factory/base/theme';

export const generateHeaderTitleTheme = (): HeaderTitleRecord => ({});
