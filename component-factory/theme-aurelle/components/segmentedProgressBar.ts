import type { SegmentedProgressBarRecord } from '@component-factory/base/theme';

export const SegmentedProgressBarTheme: SegmentedProgressBarRecord = {};
