import { RequestState } from '#constants/RequestState.ts';
import { aTransaction } from '#testing/aTransaction.ts';
import { aCycle } from '#testing/stateAfter.ts';
import { convertTransactionsToFlashListTransactions, type TransactionsToConvert } from './convertTransactionsToFlashListTransactions.ts';

const on = (id: string, date: string, cycleId?: string, time?: string) =>
  aTransaction(id, { customerFacingDate: date, customerFacingDateTime: time && `${date}T${time}`, cycleId });

const contextCycleInfo = { A: { ...aCycle('A'), startDate: '2024-02-05' }, B: aCycle('B') };

const convert = (transactions: TransactionsToConvert['transactions'], options: Partial<TransactionsToConvert> = {}) =>
  convertTransactionsToFlashListTransactions({ transactions, contextCycleInfo, ...options });

/** Each row in short: a month by its cycle, a date, and a transaction with "[" for the first and "]" for the last of its day. */
const sketch = (...args: Parameters<typeof convert>) =>
  convert(...args).transactionsSections.map((row) => {
    if (row.type === 'MONTH') return `month ${row.data.cycleId}`;
    return row.type === 'DATE' ? row.data : `${row.isFirst ? '[' : ''}${row.data.id}${row.isLast ? ']' : ''}`;
  });

const june = [on('t2', '2024-06-02', 'A', '17:00'), on('t3', '2024-06-02', 'A', '08:01'), on('t1', '2024-06-03', 'B')];

it.each([
  ['days, the newest first', june, {}, ['2024-06-03', '[t1]', '2024-06-02', '[t2', 't3]']],
  ['days within cycles', june, { showMonthSeparators: true }, ['month B', '2024-06-03', '[t1]', 'month A', '2024-06-02', '[t2', 't3]']],
  [
    'what was moved, in its own cycle',
    [...june, on('back', '2024-06-04', 'A'), on('forth', '2024-06-01', 'B')],
    { showMonthSeparators: true },
    ['month B', '2024-06-03', '[t1]', '2024-06-01', '[forth]', 'month A', '2024-06-04', '[back]', '2024-06-02', '[t2', 't3]'],
  ],
  ['a day that the limit cuts', june, { limit: 2 }, ['2024-06-03', '[t1]', '2024-06-02', '[t2]']],
])('makes the rows of %s', (_, transactions, options, rows) => {
  expect(sketch(transactions, options)).toEqual(rows);
});

it.each([
  ['loaded', {}, { cycleTotal: -7, loadedTotals: true }],
  ['loading again', { status: { statistics: RequestState.LOADING } }, { cycleTotal: -7, loadedTotals: false }],
  ['not known', { statistics: undefined }, { cycleTotal: undefined, loadedTotals: false }],
])('gives a month its total while the totals are %s', (_, options, month) => {
  const statistics = { cycleStatistics: [{ cycleId: 'B', statistics: { transactionAmount: -7 } }] };
  const [row] = convert(june, { showMonthSeparators: true, statistics, ...options }).transactionsSections;
  expect(row?.data).toEqual({ cycleId: 'B', cycleMonth: 3, cycleStartDate: '2024-03-05', cycleEndDate: '2024-04-04', ...month });
});
