import { type FlashTransactionItem, FlashTransactionItemType } from '#state/transactions/FlashTransactionItem.ts';

/** A month or a day can come again further down: its first transaction tells it from the others. */
export const keyOf = (data: readonly FlashTransactionItem[], index: number): string => {
  const row = data[index];
  if (!row) return '';
  return row.type === FlashTransactionItemType.TRANSACTION ? row.data.id : `${row.type} ${keyOf(data, index + 1)}`;
};
