import { aTransaction } from '#testing/aTransaction.ts';
import { dashboardLoaded, stateAfter } from '#testing/stateAfter.ts';
import { DMMActions } from '../actions.ts';
import * as selectors from './selectors.ts';

const { categories, global, transactions } = DMMActions;
const searchId = 'search';
const request = transactions.getSearchTransactionsRequest({ searchId, isInitialSearch: true });
const category = { categoryId: '9', name: '', type: 'Canonical', group: 'Expenses', source: 'User' } as const;

const state = stateAfter([
  dashboardLoaded({ offCycleTransactions: [aTransaction('off')] }),
  request,
  transactions.getSearchTransactionsSuccess({
    searchId,
    ...request.meta,
    transactions: [
      aTransaction('tea', { cycleId: 'now', category, categoryId: '27' }),
      aTransaction('new', { cycleId: 'now', categoryId: '27' }),
      aTransaction('transfer', { cycleId: 'now', categoryId: '27', excludedFromAnalysis: true }),
      aTransaction('old', { cycleId: 'before', categoryId: '27', date: '2024-02-07T00:00:00.0000000Z' }),
    ],
  }),
]);
const changing = transactions.updatePendingTransactionCategoryStart({ transaction: [{ id: 'new' }], toCategoryId: '9' });
const idsOf = (list: { id: string }[] | undefined) => list?.map(({ id }) => id);

it('gives a stored search its transactions', () => {
  expect(idsOf(selectors.selectSearchTransactions(state, searchId).transactions)).toEqual(['tea', 'new', 'transfer', 'old']);
  expect(idsOf(selectors.selectSearchTransactions(state, searchId, true).transactions)).toEqual(['tea', 'new', 'old']);
  expect(selectors.selectSearchTransactions(state, 'unknown')).toEqual({});
});

it('answers the same lists again until one of their own transactions changes', () => {
  const read = (at: typeof state) => [
    selectors.selectSearchTransactions(at, searchId),
    selectors.selectTransactionsByIds(at, { ids: ['new', 'unknown', 'tea'] }),
    selectors.selectUncategorizedTransactionIds(at, { searchId }),
  ];
  const before = read(state);
  read(state).forEach((answer, index) => expect(answer).toBe(before[index]));
  read(stateAfter([global.fetchTransactionsByIdSuccess([aTransaction('another')])], state)).forEach((answer, index) =>
    expect(answer).toBe(before[index]),
  );

  const [search, byIds, ids] = read(stateAfter([changing], state));
  expect(search).not.toBe(before[0]);
  expect(byIds).not.toBe(before[1]);
  expect(ids).toBe(before[2]);
});

it.each([
  ['all', {}, ['tea', 'new', 'old']],
  ['those of a day', { date: '2024-02-07' }, ['old']],
  ['those that wait for no change', { selectAll: true }, ['tea', 'old']],
  ['the chosen ones', { transactionsSelectedIds: ['transfer'] }, ['transfer']],
  ['nothing of an unknown search', { searchId: 'unknown' }, undefined],
])('walks through %s', (_, choice, ids) => {
  expect(selectors.selectUncategorizedTransactionIds(stateAfter([changing], state), { searchId, ...choice })).toEqual(ids);
});

it.each([
  [0, 2],
  [2, 3],
  [3, 2],
])('goes from position %i to the next transaction without a category, else back to the last one', (currentIndex, next) => {
  const transactionIds = ['unknown', 'new', 'tea', 'transfer', 'old'];
  expect(selectors.selectNextClosestUncategorizedIndex(stateAfter([changing], state), { transactionIds, currentIndex })).toBe(next);
});

it('knows whether transactions have a category, and which', () => {
  expect(selectors.selectAreTransactionsCategorized(state, { transactionIds: ['tea', 'off'] })).toBe(true);
  expect(selectors.selectAreTransactionsCategorized(state, { transactionIds: ['tea', 'new'] })).toBe(false);
  expect(selectors.selectAreTransactionsCategorized(state, {})).toBe(true);
  expect(selectors.selectNextClosestUncategorizedIndex(state, { currentIndex: 0 })).toBe(-1);
  expect(selectors.selectCategoriesIdsByTransactionsIds(state, ['new', 'tea'])).toEqual(['9']);
});

it('names the cycle that transactions share', () => {
  expect(selectors.selectCycleToDisable(state, ['tea', 'new'])).toBe('now');
  expect(selectors.selectCycleToDisable(state, ['tea', 'old'])).toBeUndefined();
  expect(selectors.selectCycleToDisable(state, ['off', 'tea'])).toBeUndefined();
  expect(selectors.selectCycleToDisable(state, [])).toBeUndefined();
});

it('tells what is selected', () => {
  const selected = stateAfter(
    [
      transactions.selectPrimaryTransactions({ transactionIds: ['tea', 'new'], isSelected: true }),
      transactions.selectSecondaryTransactions({ transactionIds: ['new'], isSelected: false }),
    ],
    state,
  );
  expect(selectors.selectIsTransactionSelected(selected, 'new', true)).toBe(true);
  expect(selectors.selectIsTransactionSelected(selected, 'new')).toBe(false);
  expect(idsOf(selectors.selectSecondarySelectedTransactions(selected))).toEqual(['tea']);

  const areAllSelected = (transactionIds: string[], excludedTransactionIds: string[]) =>
    selectors.selectAreAllTransactionsSelected(selected, { transactionIds, excludedTransactionIds });
  expect(areAllSelected(['tea', 'new'], ['new'])).toBe(true);
  expect(areAllSelected(['tea', 'new'], [])).toBe(false);
  expect(areAllSelected(['new'], ['new'])).toBe(false);
  expect(selectors.selectFlashTransactionSelectedList(selected)).toHaveLength(3);
});

it('lists the transactions outside every cycle', () => {
  expect(selectors.selectFlashOffCycleTransactionList(state)).toEqual([
    { type: 'DATE', data: '2024-03-05T00:00:00.0000000Z' },
    { type: 'TRANSACTION', data: aTransaction('off'), isFirst: true, isLast: true },
  ]);
});

it('counts the transactions without a category, of some cycles or of all', () => {
  const counts = ['now', 'before'].map((cycleId, index) => ({ cycleId, count: index + 1 }));
  const counted = stateAfter([transactions.getUncategorizedTransactionsByCycleSuccess(counts)], state);
  expect(selectors.selectUncategorizedTransactionsByCycleCount(counted, {})).toBe(3);
  expect(selectors.selectUncategorizedTransactionsByCycleCount(counted, { cycleIds: ['before'] })).toBe(2);
  expect(selectors.selectUncategorizedTransactionsByCycleCount(counted, { cycleIds: [] })).toBe(0);
});

it('finds the icon of a category of either kind', () => {
  const withCategories = stateAfter(
    [
      categories.fetchCanonicalCategoriesSuccess({ categoryDefinitions: [{ id: '9', name: '', categoryDesign: 'supermarket' }] }),
      categories.fetchPersonalizedCategoriesSuccess({
        personalizedCategory: [{ id: 'own', name: '', categoryGroup: 'Expenses', iconId: '', iconBase64: 'image' }],
      }),
    ],
    state,
  );
  const iconOf = (categoryId?: string) =>
    selectors.selectIconFromTransaction(withCategories, { categoryId, categories: { supermarket: { icon: { outline: 'basket' } } } });
  expect(['9', 'own', 'unknown', undefined].map(iconOf)).toEqual(['basket', 'image', undefined, undefined]);
});
