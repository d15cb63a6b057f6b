import type { CalloutRecord } from '@component-factory/base/theme';

export const generateCalloutTheme = (): CalloutRecord => ({});
