import type { HeaderTitleRecord } from '@component-factory/base/theme';

export const HeaderTitleTheme: HeaderTitleRecord = {};
