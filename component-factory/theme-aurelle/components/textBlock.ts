import type { TextBlockRecord } from '@component-factory/base/theme';

export const TextBlockTheme: TextBlockRecord = {};
