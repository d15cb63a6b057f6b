import type { ListTextBlockElementRecord } from '@component-factory/base/theme';

export const ListTextBlockElementTheme: ListTextBlockElementRecord = {};
