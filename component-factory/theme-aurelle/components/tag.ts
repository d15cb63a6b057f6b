import type { TagRecord } from '@component-factory/base/theme';

export const TagTheme: TagRecord = {};
