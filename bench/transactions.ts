import { DMMActions } from '../packages/dmm/state/actions.ts';
import { convertTransactionsToFlashListTransactions } from '../packages/dmm/state/transactions/convertTransactionsToFlashListTransactions.ts';
import { selectSearchTransactions } from '../packages/dmm/state/transactions/selectors.ts';
import type { DmmTransaction } from '../packages/dmm/state/transactions/types.ts';
import { aTransaction } from '../packages/dmm/testing/aTransaction.ts';
import { aCycle, dashboardLoaded, stateAfter } from '../packages/dmm/testing/stateAfter.ts';
import type { Benchmark } from './types.ts';

const COUNT = 10_000;
const MINUTES_BETWEEN = 100;
const searchId = 'search';
const { payments, transactions: actions } = DMMActions;

const cycles = Array.from({ length: 24 }, (_, index) => aCycle(`cycle ${index}`));
const transactions = Array.from({ length: COUNT }, (_, index) => {
  const time = new Date(Date.UTC(2024, 11, 31) - index * MINUTES_BETWEEN * 60_000).toISOString();
  return aTransaction(String(index), {
    cycleId: cycles[Math.floor((index * cycles.length) / COUNT)]?.cycleId,
    customerFacingDate: `${time.slice(0, 10)}T00:00:00.0000000Z`,
    customerFacingDateTime: time,
  });
});
// Each transaction is 7919 places from the one before it: no order, the same in each run.
const mixed = transactions.map((_, index) => transactions[(index * 7919) % COUNT]!);

const request = actions.getSearchTransactionsRequest({ searchId, isInitialSearch: true });
const [currentCycle, ...previousCycles] = cycles;
const loaded = stateAfter([
  dashboardLoaded({ contextCycles: { currentCycle: currentCycle!, previousCycles } }),
  request,
  actions.getSearchTransactionsSuccess({ searchId, ...request.meta, transactions }),
]);

const contextCycleInfo = loaded.appState.dmm.cycles.contextCycleInfo.contextCycles.data;
const buildRows = (list: DmmTransaction[]) =>
  convertTransactionsToFlashListTransactions({ transactions: list, contextCycleInfo, showMonthSeparators: true });

/** The least that a list of sorted rows takes. */
const passSorted = (list: DmmTransaction[]) => {
  const rows: { data: DmmTransaction }[] = [];
  const sorted = list.toSorted((one, other) => (one.customerFacingDateTime! < other.customerFacingDateTime! ? 1 : -1));
  for (const data of sorted) rows.push({ data });
};

/** One pass is too short for the browser's clock. */
const PASSES = 20;
const repeat = (pass: () => void) => () => {
  const start = performance.now();
  for (let index = 0; index < PASSES; index += 1) pass();
  return (performance.now() - start) / PASSES;
};

let state = loaded;

export const benchmarks: Benchmark[] = [
  {
    title: 'Rows of 10,000 transactions in the order of the service',
    subject: repeat(() => buildRows(transactions)),
    baseline: repeat(() => passSorted(transactions)),
    atMost: 4, // of a fifth of a millisecond
  },
  {
    title: 'Rows of 10,000 transactions in no order',
    subject: repeat(() => buildRows(mixed)),
    baseline: repeat(() => passSorted(mixed)),
    atMost: 3,
  },
  {
    title: 'An action that concerns none of 10,000, and their list read again',
    subject: () => {
      const before = selectSearchTransactions(state, searchId);
      state = stateAfter([payments.fetchUpcomingPaymentsRequest({})], state);
      if (selectSearchTransactions(state, searchId) !== before) throw new Error('The list was made again.');
    },
  },
  {
    title: 'A change of another transaction, and the list of 10,000 read again',
    subject: () => {
      const before = selectSearchTransactions(state, searchId);
      state = stateAfter([DMMActions.global.fetchTransactionsByIdSuccess([aTransaction('another')])], state);
      if (selectSearchTransactions(state, searchId) !== before) throw new Error('The list was made again.');
    },
  },
];
