import type { BreadcrumbRecord } from '@component-factory/base/theme';

export const BreadcrumbTheme: BreadcrumbRecord = {};
