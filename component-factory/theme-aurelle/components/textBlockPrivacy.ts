import type { TextBlockPrivacyRecord } from '@component-factory/base/theme';

export const TextBlockPrivacyTheme: TextBlockPrivacyRecord = {};
