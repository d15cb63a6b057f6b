import type { TextBlockBadgeRecord } from '@component-factory/base/theme';

export const TextBlockBadgeTheme: TextBlockBadgeRecord = {};
