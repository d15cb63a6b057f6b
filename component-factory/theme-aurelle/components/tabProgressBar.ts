import type { TabProgressBarRecord } from '@component-factory/base/theme';

export const TabProgressBarTheme: TabProgressBarRecord = {};
