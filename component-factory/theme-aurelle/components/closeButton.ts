import type { CloseButtonRecord } from '@component-factory/base/theme';

export const CloseButtonTheme: CloseButtonRecord = {};
