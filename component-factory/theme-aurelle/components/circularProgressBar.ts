import type { CircularProgressBarRecord } from '@component-factory/base/theme';

export const CircularProgressBarTheme: CircularProgressBarRecord = {};
