import type { PaperRecord } from '@component-factory/base/theme';

export const PaperTheme: PaperRecord = {};
