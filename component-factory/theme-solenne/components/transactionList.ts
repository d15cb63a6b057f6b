import type { TransactionListRecord } from '@component-factory/base/theme';

export const generateTransactionListTheme = (): TransactionListRecord => ({});
