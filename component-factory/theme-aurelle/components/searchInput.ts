import type { SearchInputRecord } from '@component-factory/base/theme';

export const SearchInputTheme: SearchInputRecord = {};
