import type { DmmPropertyType } from '#enums/DmmPropertyType.ts';
import type { DmmTransaction } from './types.ts';

type PropertyOf<Type extends DmmPropertyType, Value> = { type: Type; label: string; value: Value };

/** One line of what a transaction, an upcoming payment or a subscription tells about itself. */
export type OperationProperty =
  | PropertyOf<'Date' | 'DateTime' | 'Text', string>
  | PropertyOf<'TransactionCycle', { cycleMonth: number; startDateUtc: string; endDateUtc: string }>
  | PropertyOf<'AccountDetail', { accountId: string; accountNumber: string; accountName: string }>
  | PropertyOf<'TransactionsHistory', DmmTransaction[]>;
