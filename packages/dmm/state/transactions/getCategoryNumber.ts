import { getTransactionCategoryId } from './getTransactionCategoryId.ts';
import type { DmmTransaction } from './types.ts';

/** The bank numbers its categories; the customer's own have none. */
export const getCategoryNumber = (transaction: DmmTransaction): number | undefined =>
  Number(getTransactionCategoryId(transaction)) || undefined;
