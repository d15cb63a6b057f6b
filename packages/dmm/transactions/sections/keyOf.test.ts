import { convertTransactionsToFlashListTransactions } from '#state/transactions/convertTransactionsToFlashListTransactions.ts';
import { aTransaction } from '#testing/aTransaction.ts';
import { keyOf } from './keyOf.ts';

test('a month and a day that come again have keys of their own', () => {
  const transactions = ['now', 'before', 'now'].map((cycleId, id) => aTransaction(String(id), { cycleId }));
  const rows = convertTransactionsToFlashListTransactions({ transactions, contextCycleInfo: {}, showMonthSeparators: true });
  const keys = rows.transactionsSections.map((_row, index, data) => keyOf(data, index));
  expect(keys).toHaveLength(7);
  expect(new Set(keys).size).toBe(keys.length);
});
