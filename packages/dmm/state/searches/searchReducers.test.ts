import { RequestState } from '#constants/RequestState.ts';
import { aTransaction } from '#testing/aTransaction.ts';
import { transactionsSlice } from '../transactions/transactionsSlice.ts';
import type { TransactionsState } from '../transactions/types.ts';
import { completeFilters } from './completeFilters.ts';
import type { SearchTransactionsRequest } from './types.ts';

const { actions, reducer } = transactionsSlice;
type Action = Parameters<typeof reducer>[1];

const searchId = 'search';
const ask = (fields: Partial<SearchTransactionsRequest>) => actions.getSearchTransactionsRequest({ searchId, ...fields });
const found = ({ meta }: { meta: { requestId: string } }, ids: string[], continuationToken?: string) => ({
  searchId,
  requestId: meta.requestId,
  transactions: ids.map((id) => aTransaction(id)),
  continuationToken,
});
const answer = (...args: Parameters<typeof found>) => actions.getSearchTransactionsSuccess(found(...args));
const fail = ({ meta }: ReturnType<typeof ask>) => actions.getSearchTransactionsFailure({ searchId, ...meta });
const restore = actions.switchToInitialSearchTransactions(searchId);

const first = ask({ cycleIds: ['c'], filters: { categoryIds: ['9'] }, isInitialSearch: true });
const second = ask({ cycleIds: ['c'], filters: { searchText: 'tea' } });
const firstAnswer = answer(first, ['a', 'b'], 'first');

const searchAfter = (...steps: Action[]) => steps.reduce(reducer, transactionsSlice.getInitialState()).searchTransactions[searchId];

it('lays the given filters over those that it has', () => {
  const search = searchAfter(first, firstAnswer, ask({ filters: { searchText: 'tea' }, cleanTransactions: false }));
  expect(search).toMatchObject({ filters: { categoryIds: ['9'], searchText: 'tea' }, transactionIds: ['a', 'b'] });
  expect(search?.continuationToken).toBeUndefined();
});

it('loses a filter that a request names without a value', () => {
  const search = searchAfter(second, ask({ filters: completeFilters({ categoryIds: ['9'] }) }));
  expect(search?.filters).toEqual({ categoryIds: ['9'] });
});

it('keeps its results when they can’t be read again, but not for another question', () => {
  const again = ask({ cycleIds: ['c'], cleanTransactions: false });
  const other = ask({ cycleIds: ['d'], cleanTransactions: false });
  expect(searchAfter(first, firstAnswer, again)?.continuationToken).toBeUndefined();
  expect(searchAfter(first, firstAnswer, again, fail(again))).toMatchObject({
    transactionIds: ['a', 'b'],
    continuationToken: 'first',
    status: { transactions: RequestState.SUCCESS },
  });
  for (const steps of [[other], [other, ask({ cycleIds: ['c'], cleanTransactions: false }), again]]) {
    const last = steps.at(-1) ?? other;
    expect(searchAfter(first, firstAnswer, ...steps, fail(last))?.status.transactions).toBe(RequestState.ERROR);
  }
});

it('adds the next page without repeating a transaction', () => {
  const search = searchAfter(first, firstAnswer, actions.getSearchTransactionsNextPageSuccess(found(first, ['b', 'c'])));
  expect(search?.transactionIds).toEqual(['a', 'b', 'c']);
  expect(search?.initial.transactionIds).toEqual(['a', 'b']);
});

it.each([
  ['the current results', {}, ['a', 'c'], ['a', 'b']],
  ['the initial results', { isToUpdateInitialTransactions: true }, ['a', 'b'], ['a', 'c']],
  ['both', { isToUpdateAllTransactionsStates: true }, ['a', 'c'], ['a', 'c']],
])('takes what a check found into %s', (_, target, current, initial) => {
  const check = actions.updateMultipleSearchTransactionsResults({ searchId, foundTransactionsById: { b: false, c: true }, ...target });
  const search = searchAfter(first, firstAnswer, check);
  expect(search?.transactionIds).toEqual(current);
  expect(search?.initial.transactionIds).toEqual(initial);
});

it('leaves a changed transaction to the results that are being read', () => {
  const check = actions.updateMultipleSearchTransactionsResults({ searchId, foundTransactionsById: { c: true } });
  expect(searchAfter(first, check)?.transactionIds).toEqual([]);
});

describe('an answer that comes late', () => {
  const initial = { transactionIds: ['a', 'b'], continuationToken: 'first', status: RequestState.SUCCESS };

  it.each([
    ['of the first search, before the newer one', [first, second, firstAnswer], [], RequestState.LOADING],
    ['of the first search, after the newer one', [first, second, answer(second, ['z']), firstAnswer], ['z'], RequestState.SUCCESS],
    [
      'of a search that the first one replaced',
      [first, firstAnswer, second, restore, answer(second, ['z'])],
      ['a', 'b'],
      RequestState.SUCCESS,
    ],
    ['with an error', [first, firstAnswer, second, restore, fail(second)], ['a', 'b'], RequestState.SUCCESS],
    [
      'with a next page',
      [first, firstAnswer, second, answer(second, ['z']), actions.getSearchTransactionsNextPageSuccess(found(first, ['c']))],
      ['z'],
      RequestState.SUCCESS,
    ],
  ])('%s leaves the results alone', (_, steps, transactionIds, transactions) => {
    expect(searchAfter(...steps)).toMatchObject({ transactionIds, status: { transactions }, initial });
  });

  it('from before the search was cleared fills nothing', () => {
    const clear = actions.clearSearchTransactions(searchId);
    expect(searchAfter(first, clear, firstAnswer)).toBeUndefined();
    expect(searchAfter(first, clear, ask({ isInitialSearch: true }), firstAnswer)).toMatchObject({
      transactionIds: [],
      initial: { transactionIds: [] },
    });
  });

  it('with statistics leaves the newer ones', () => {
    const [older, newer] = [1, 2].map(() => actions.getSearchTransactionsStatisticsRequest({ searchId }));
    const total = (request: typeof older, transactionAmount: number) =>
      actions.getSearchTransactionsStatisticsSuccess({
        searchId,
        requestId: request!.meta.requestId,
        statistics: { globalStatistics: { transactionAmount, transactionCount: 1 } },
      });
    const search = searchAfter(first, older!, newer!, total(newer, 2), total(older, 1));
    expect(search?.statistics?.globalStatistics?.transactionAmount).toBe(2);
  });
});

it('waits for no statistics once it is locked', () => {
  const statistics = actions.getSearchTransactionsStatisticsRequest({ searchId });
  const told = actions.getSearchTransactionsStatisticsSuccess({ searchId, requestId: statistics.meta.requestId, statistics: {} });
  const locked = [first, firstAnswer, statistics, told, ask({ isTransactionSetLocked: true })];
  expect(searchAfter(...locked, actions.getSearchTransactionsStatisticsRequest({ searchId }))).toEqual(searchAfter(...locked));
});

describe('the return to the first results', () => {
  it('brings back their filters and next page', () => {
    expect(searchAfter(first, firstAnswer, second, answer(second, ['z'], 'other'), restore)).toMatchObject({
      cycleIds: ['c'],
      filters: { categoryIds: ['9'] },
      transactionIds: ['a', 'b'],
      continuationToken: 'first',
    });
  });

  it('waits for them while they are on their way', () => {
    const search = searchAfter(first, second, answer(second, ['z'], 'other'), restore);
    expect(search).toMatchObject({ transactionIds: [], status: { transactions: RequestState.LOADING } });
    expect(search?.continuationToken).toBeUndefined();
    expect(searchAfter(first, second, restore, firstAnswer)).toMatchObject({ transactionIds: ['a', 'b'], continuationToken: 'first' });
  });

  it.each([
    ['in one cycle', { cycleIds: ['c'], filters: { categoryIds: ['9'] } }],
    ['in all cycles', { filters: { searchText: '' } }],
  ])('finds them as they were when the same search %s was last made', (_, fields) => {
    const [initial, again] = [ask({ ...fields, isInitialSearch: true }), ask(fields)];
    const search = searchAfter(initial, fail(initial), again, answer(again, ['a']), second, fail(second), restore);
    expect(search).toMatchObject({ transactionIds: ['a'], status: { transactions: RequestState.SUCCESS } });
  });
});

it('loses a transaction that its cycle no longer has, and leaves other searches as they are', () => {
  const lose = (transactionId: string) =>
    actions.getCycleTransactionsByIdSuccess({ isFoundTransaction: false, cycleId: 'c', transactionId });
  expect(searchAfter(first, firstAnswer, lose('a'))).toMatchObject({ transactionIds: ['b'], initial: { transactionIds: ['a', 'b'] } });

  const everywhere = ask({ isInitialSearch: true, cycleIds: [] });
  const moved = actions.getCycleTransactionsByIdSuccess({
    isFoundTransaction: true,
    transaction: aTransaction('a', { cycleId: 'next' }),
    cycleId: 'next',
    transactionId: 'a',
  });
  expect(searchAfter(everywhere, answer(everywhere, ['a', 'b']), moved, lose('a'))?.transactionIds).toEqual(['a', 'b']);

  const before = [first, firstAnswer].reduce<TransactionsState>(reducer, transactionsSlice.getInitialState());
  expect(reducer(before, lose('z'))).toBe(before);
});

it('takes the transactions that got a category out of the ones without', () => {
  const id = 'uncategorized-transactions';
  const request = actions.getSearchTransactionsRequest({ searchId: id, isInitialSearch: true });
  const steps = [
    request,
    actions.getSearchTransactionsSuccess({ ...found(request, ['a', 'b', 'c']), searchId: id }),
    actions.selectPrimaryTransactions({ transactionIds: ['b'], isSelected: true }),
    actions.removeSelectedUncategorizedTransactions(),
  ];
  const search = steps.reduce<ReturnType<typeof reducer>>(reducer, transactionsSlice.getInitialState()).searchTransactions[id];
  expect(search).toMatchObject({ transactionIds: ['a', 'c'], initial: { transactionIds: ['a', 'c'] } });
});
