import type { ChipRecord } from '@component-factory/base/theme';

export const ChipTheme: ChipRecord = {};
