import type { FlashTransactionItem } from '#state/transactions/FlashTransactionItem.ts';

/** The row of one transaction. */
export type TransactionItem = Extract<FlashTransactionItem, { type: 'TRANSACTION' }>;
