import type { PercentageTextBlockRecord } from '@component-factory/base/theme';

export const PercentageTextBlockTheme: PercentageTextBlockRecord = {};
