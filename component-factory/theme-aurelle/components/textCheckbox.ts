import type { TextCheckboxRecord } from '@component-factory/base/theme';

export const TextCheckboxTheme: TextCheckboxRecord = {};
