import type { SegmentedControlRecord } from '@component-factory/base/theme';

export const SegmentedControlTheme: SegmentedControlRecord = {};
