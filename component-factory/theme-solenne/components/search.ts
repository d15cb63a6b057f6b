import type { SearchRecord } from '@component-factory/base/theme';

export const SearchTheme: SearchRecord = {};
