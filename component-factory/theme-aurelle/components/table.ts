import type { TableRecord } from '@component-factory/base/theme';

export const TableTheme: TableRecord = {};
