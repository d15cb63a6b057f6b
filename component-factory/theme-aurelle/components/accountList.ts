import type { AccountListRecord } from '@component-factory/base/theme';

export const generateAccountListTheme = (): AccountListRecord => ({});
