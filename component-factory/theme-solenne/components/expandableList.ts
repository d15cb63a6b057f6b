import type { ExpandableListRecord } from '@component-factory/base/theme';

export const ExpandableListTheme: ExpandableListRecord = {};
