export type TransactionListRecord = Readonly<Record<string, unknown>>;
