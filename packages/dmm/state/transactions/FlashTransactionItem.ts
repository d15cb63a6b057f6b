import type { DmmTransaction } from './types.ts';

/** The kinds of rows of a transactions list. */
export const FlashTransactionItemType = { DATE: 'DATE', TRANSACTION: 'TRANSACTION', MONTH: 'MONTH' } as const;
export type FlashTransactionItemType = (typeof FlashTransactionItemType)[keyof typeof FlashTransactionItemType];

export const FlashTransactionItemHeight = { DATE: 32, MONTH: 80, TRANSACTION: 81, TRANSACTION_WITH_TAGS: 97 } as const;

export interface TransactionsMonth {
  cycleId: string;
  /** This and the dates are absent for a cycle that isn't known. */
  cycleMonth?: number;
  cycleStartDate?: string;
  cycleEndDate?: string;
  cycleTotal?: number;
  /** The total isn't being asked for. */
  loadedTotals: boolean;
}

export type FlashTransactionItem =
  | { type: typeof FlashTransactionItemType.DATE; data: string }
  | { type: typeof FlashTransactionItemType.MONTH; data: TransactionsMonth }
  /** First and last of its day. */
  | { type: typeof FlashTransactionItemType.TRANSACTION; data: DmmTransaction; isFirst: boolean; isLast: boolean };
