import type { SegmentedInputRecord } from '@component-factory/base/theme';

export const SegmentedInputTheme: SegmentedInputRecord = {};
