import type { TabsRecord } from '@component-factory/base/theme';

export const TabsTheme: TabsRecord = {};
