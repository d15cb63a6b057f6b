import type { VirtualizedListRecord } from '@component-factory/base/theme';

export const VirtualizedListTheme: VirtualizedListRecord = {};
