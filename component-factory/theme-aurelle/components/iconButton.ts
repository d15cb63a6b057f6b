import type { IconButtonRecord } from '@component-factory/base/theme';

export const IconButtonTheme: IconButtonRecord = {};
