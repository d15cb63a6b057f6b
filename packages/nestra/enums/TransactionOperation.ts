/** The direction of a movement. */
export const TransactionOperation = {
  None: 'None',
  Debit: 'Debit',
  Credit: 'Credit',
} as const;
export type TransactionOperation = (typeof TransactionOperation)[keyof typeof TransactionOperation];
