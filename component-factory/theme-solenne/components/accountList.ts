import type { AccountListRecord } from '@component-factory/base/theme';

export const AccountListTheme: AccountListRecord = {};
