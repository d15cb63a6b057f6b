/** The form of a property that a transaction or payment shows. */
export const DmmPropertyType = {
  Date: 'Date',
  DateTime: 'DateTime',
  Text: 'Text',
  TransactionCycle: 'TransactionCycle',
  AccountDetail: 'AccountDetail',
  TransactionsHistory: 'TransactionsHistory',
} as const;
export type DmmPropertyType = (typeof DmmPropertyType)[keyof typeof DmmPropertyType];
