import type { NavigationListRecord } from '@component-factory/base/theme';

export const NavigationListTheme: NavigationListRecord = {};
