import { TransactionOperation } from '#enums/TransactionOperation.ts';
import type { TransactionHistory } from '#records/types.ts';

/** Stands before the amount of a movement, if it is known which way how much went. */
export const signOf = ({ operation, amount = 0 }: Partial<TransactionHistory> = {}): '+' | '-' | '' => {
  if (!amount) return '';
  if (operation === TransactionOperation.Credit) return '+';
  return operation === TransactionOperation.Debit ? '-' : '';
};
