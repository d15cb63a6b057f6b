import type { ProgressBarRecord } from '@component-factory/base/theme';

export const ProgressBarTheme: ProgressBarRecord = {};
