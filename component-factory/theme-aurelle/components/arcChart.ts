import type { ArcChartRecord } from '@component-factory/base/theme';

export const ArcChartTheme: ArcChartRecord = {};
