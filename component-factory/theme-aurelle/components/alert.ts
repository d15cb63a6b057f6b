import type { AlertRecord } from '@component-factory/base/theme';

export const AlertTheme: AlertRecord = {};
