import type { DrawerRecord } from '@component-factory/base/theme';

export const DrawerTheme: DrawerRecord = {};
