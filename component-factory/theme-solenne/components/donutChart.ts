import type { DonutChartRecord } from '@component-factory/base/theme';

export const DonutChartTheme: DonutChartRecord = {};
