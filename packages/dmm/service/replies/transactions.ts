import type { TransactionsStatistics } from '#state/searches/types.ts';
import type { DmmTransaction, TransactionCategory, UncategorizedCycleCount } from '#state/transactions/types.ts';
import { id, list, number, optional, payloadOf, record, recordOf, text } from '../readers.ts';

export const transaction = record<DmmTransaction>({
  id,
  accountId: id,
  cycleId: optional(id),
  categoryId: optional(id),
  category: optional(record<TransactionCategory>({ categoryId: id })),
  tagIds: optional(list(id)),
  amount: number,
});

export const transactionsReply = payloadOf(record<{ transactions: DmmTransaction[] }>({ transactions: list(transaction) }));

interface TransactionsPage {
  transactions: DmmTransaction[];
  pagination?: { continuationToken?: string };
}

export const searchReply = payloadOf(
  record<TransactionsPage>({
    transactions: list(transaction),
    pagination: optional(record<{ continuationToken?: string }>({ continuationToken: optional(text) })),
  }),
);

/** A cycle's figures; by day when the request asks for it. */
type CycleStatistics = NonNullable<TransactionsStatistics['cycleStatistics']>[number] & {
  dayStatistics?: { day: number; statistics: { transactionCount: number } }[];
};
export type StatisticsReply = TransactionsStatistics & { cycleStatistics?: CycleStatistics[] };

export const statisticsReply = payloadOf(
  record<StatisticsReply>({ cycleStatistics: optional(list(record<CycleStatistics>({ cycleId: id }))) }),
);

interface CycleTransaction {
  transactionId: string;
  isFoundTransaction: boolean;
  transaction?: DmmTransaction;
}

export const cycleTransactionsReply = payloadOf(
  record<{ cycleId?: string; cycleTransactionsById: Record<string, CycleTransaction> }>({
    cycleId: optional(id),
    cycleTransactionsById: recordOf(record<CycleTransaction>({ transactionId: id, transaction: optional(transaction) })),
  }),
);

export const uncategorizedReply = payloadOf(
  record<{ categorizationLevelResponse?: UncategorizedCycleCount[] }>({
    categorizationLevelResponse: optional(list(record<UncategorizedCycleCount>({ cycleId: id, count: number }))),
  }),
);

/** A message of the service's on a transaction. */
export interface TransactionInsight {
  message: string;
  subMessage?: string;
  /** How long it shows, in seconds. */
  duration?: number;
}

export const insightsReply = record<{ insights?: TransactionInsight[] }>({ insights: optional(list(record<TransactionInsight>({}))) });
