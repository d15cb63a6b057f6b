import type { AccountCardRecord } from '@component-factory/base/theme';

export const generateAccountCardTheme = (): AccountCardRecord => ({});
