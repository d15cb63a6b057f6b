import { RequestState } from '#constants/RequestState.ts';
import { aCycle } from '../stateAfter.ts';
import { aTransaction } from './aTransaction.ts';
import { convertTransactionsToFlashListTransactions, type TransactionsToConvert } from './convertTransactionsToFlashListTransactions.ts';

const on = (id: string, date: string, cycleId?: string, time?: string) =>
  aTransaction(id, { customerFacingDate: date, customerFacingDateTime: time && `${date}T${time}`, cycleId });

const convert = (transactions: TransactionsToConvert['transactions'], options: Partial<TransactionsToConvert> = {}) =>
  convertTransactionsToFlashListTransactions({ transactions, contextCycleInfo: { B: aCycle('B') }, ...options });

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
    'a day that two cycles share',
    [on('new', '2024-06-02', 'B', '17:00'), on('off', '2024-06-02', '', '12:00'), on('old', '2024-06-02', 'A', '08:01')],
    { showMonthSeparators: true },
    ['month B', '2024-06-02', '[new', 'off', 'month A', 'old]'],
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
