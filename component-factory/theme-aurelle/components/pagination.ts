import type { PaginationRecord } from '@component-factory/base/theme';

export const PaginationTheme: PaginationRecord = {};
