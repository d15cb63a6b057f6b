import type { SliderRecord } from '@component-factory/base/theme';

export const SliderTheme: SliderRecord = {};
