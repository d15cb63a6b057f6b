export type { ReceivedProperty as OperationProperty } from '#service/replies/transactions.ts';
