import { groupBy } from 'es-toolkit';
import { RequestState } from '#constants/RequestState.ts';
import type { ContextCycle } from '../cycles/types.ts';
import type { SearchStatus, TransactionsStatistics } from '../searches/types.ts';
import { FlashTransactionItemType, type FlashTransactionItem, type TransactionsMonth } from './FlashTransactionItem.ts';
import type { DmmTransaction } from './types.ts';

const timeOf = ({ customerFacingDateTime, customerFacingDate }: DmmTransaction) => customerFacingDateTime ?? customerFacingDate;

/** The newest first. */
export const sortTransactions = (transactions: readonly DmmTransaction[]): DmmTransaction[] =>
  transactions.toSorted((one, other) => {
    const time = timeOf(one);
    const otherTime = timeOf(other);
    if (time < otherTime) return 1;
    return time > otherTime ? -1 : 0;
  });

export interface TransactionsToConvert {
  transactions: readonly DmmTransaction[];
  /** By cycle id. */
  contextCycleInfo: Record<string, ContextCycle>;
  /** The most transactions to keep; absent or 0 for all. */
  limit?: number;
  statistics?: TransactionsStatistics;
  status?: Pick<SearchStatus, 'statistics'>;
  /** Opens each cycle with a row. */
  showMonthSeparators?: boolean;
}

export interface TransactionsRows {
  transactionsSections: FlashTransactionItem[];
  totalAmount?: number;
  totalResults?: number;
}

const toMonth = (cycleId: string, { contextCycleInfo, statistics, status }: TransactionsToConvert): TransactionsMonth => {
  const cycle = contextCycleInfo[cycleId];
  return {
    cycleId,
    cycleMonth: cycle?.cycleMonth,
    cycleStartDate: cycle?.startDate,
    cycleEndDate: cycle?.endDate,
    cycleTotal: statistics?.cycleStatistics?.find((entry) => entry.cycleId === cycleId)?.statistics.transactionAmount,
    loadedTotals: statistics !== undefined && status?.statistics !== RequestState.LOADING,
  };
};

/** A cycle comes by its start; one that isn't known, by its newest transaction. */
const groupByCycle = (transactions: readonly DmmTransaction[], { contextCycleInfo }: TransactionsToConvert) =>
  Object.entries(groupBy(transactions, ({ cycleId = '' }) => cycleId))
    .map(([cycleId, ofCycle]) => ({
      cycleId,
      transactions: ofCycle,
      start: contextCycleInfo[cycleId]?.startDate ?? (ofCycle[0] ? timeOf(ofCycle[0]) : ''),
    }))
    .toSorted((one, other) => (one.start < other.start ? 1 : -1));

/** Each day under its date. */
const toDays = (transactions: readonly DmmTransaction[]): FlashTransactionItem[] => {
  // Read once: in a bundle, each use of an import looks its module up.
  const { DATE, TRANSACTION } = FlashTransactionItemType;
  const rows: FlashTransactionItem[] = [];
  let isFirst = true;
  transactions.forEach((transaction, index) => {
    const { customerFacingDate } = transaction;
    if (isFirst) rows.push({ type: DATE, data: customerFacingDate });
    const isLast = customerFacingDate !== transactions[index + 1]?.customerFacingDate;
    rows.push({ type: TRANSACTION, data: transaction, isFirst, isLast });
    isFirst = isLast;
  });
  return rows;
};

/** The rows of a transactions list, the newest first. Within months, what was moved stands in its own cycle. */
export const convertTransactionsToFlashListTransactions = (list: TransactionsToConvert): TransactionsRows => {
  const { limit, statistics, showMonthSeparators } = list;
  const sorted = sortTransactions(list.transactions);
  const transactions = limit ? sorted.slice(0, limit) : sorted;
  const toMonthRow = (cycleId: string): FlashTransactionItem[] =>
    cycleId ? [{ type: FlashTransactionItemType.MONTH, data: toMonth(cycleId, list) }] : [];
  return {
    transactionsSections: showMonthSeparators
      ? groupByCycle(transactions, list).flatMap((cycle) => toMonthRow(cycle.cycleId).concat(toDays(cycle.transactions)))
      : toDays(transactions),
    totalAmount: statistics?.globalStatistics?.transactionAmount,
    totalResults: statistics?.globalStatistics?.transactionCount,
  };
};
