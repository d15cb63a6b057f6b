import { UN_CATEGORIZED_ID } from '#constants/categoryIds.ts';
import { RequestState } from '#constants/RequestState.ts';
import { aTransaction } from '#testing/aTransaction.ts';
import { dashboardLoaded } from '#testing/stateAfter.ts';
import { getCardCategory } from '#transaction-edit/getCardCategory.ts';
import {
  addPendingOperationUpdateTransactionCategory,
  deletePersonalizedCategorySuccess,
  fetchTransactionsByIdSuccess,
} from '../globalActions.ts';
import { transactionsSlice } from './transactionsSlice.ts';
import type { TransactionsState } from './types.ts';

const { actions, reducer } = transactionsSlice;
type Action = Parameters<typeof reducer>[1];
const run = (...steps: Action[]): TransactionsState => steps.reduce(reducer, transactionsSlice.getInitialState());

it('lets the part that bulk operations change follow the selection', () => {
  const first = actions.selectPrimaryTransactions({ transactionIds: ['a', 'b'], isSelected: true });
  const more = actions.selectPrimaryTransactions({ transactionIds: ['b', 'c'], isSelected: true });
  const narrowed = actions.selectSecondaryTransactions({ transactionIds: ['a'], isSelected: false });
  const less = actions.selectPrimaryTransactions({ transactionIds: ['c'], isSelected: false });

  expect(run(first, more).selectedTransactions).toEqual({ primarySelection: ['a', 'b', 'c'], secondarySelection: ['a', 'b', 'c'] });
  expect(run(first, more, narrowed).selectedTransactions).toEqual({
    primarySelection: ['a', 'b', 'c'],
    secondarySelection: ['b', 'c'],
  });
  expect(run(first, more, narrowed, less).selectedTransactions.secondarySelection).toEqual(['a', 'b']);
});

it('renews the counts of the cycles that it knows and adds those of new ones', () => {
  const stored = actions.getUncategorizedTransactionsByCycleSuccess([
    { cycleId: 'c1', count: 3 },
    { cycleId: 'c2', count: 1 },
  ]);
  const received = actions.getUncategorizedTransactionsByCycleSuccess([
    { cycleId: 'c2', count: 0 },
    { cycleId: 'c3', count: 5 },
  ]);
  expect(run(stored, received).uncategorizedTransactionsByCycle).toEqual({
    uncategorizedTransactionsByCycleData: [
      { cycleId: 'c1', count: 3 },
      { cycleId: 'c2', count: 0 },
      { cycleId: 'c3', count: 5 },
    ],
    requestState: RequestState.SUCCESS,
  });
});

it('takes an answer without counts for a failure', () => {
  const { uncategorizedTransactionsByCycle } = run(actions.getUncategorizedTransactionsByCycleSuccess(undefined));
  expect(uncategorizedTransactionsByCycle.requestState).toBe(RequestState.ERROR);
});

it('forgets the counts of cycles that are no more', () => {
  const counts = ['now', 'old'].map((cycleId) => ({ cycleId, count: 1 }));
  const state = run(actions.getUncategorizedTransactionsByCycleSuccess(counts), dashboardLoaded());
  expect(state.uncategorizedTransactionsByCycle.uncategorizedTransactionsByCycleData).toEqual([{ cycleId: 'now', count: 1 }]);
});

it('shows the category that a transaction has, when it is chosen again in place of another', () => {
  const choose = (toCategoryId: string) => actions.updatePendingTransactionCategoryStart({ transaction: [{ id: 'a' }], toCategoryId });
  const { transactionsById } = run(fetchTransactionsByIdSuccess([aTransaction('a', { categoryId: '1' })]), choose('9'), choose('1'));
  expect(getCardCategory(transactionsById.a!)).toEqual({ categoryId: '1', isPending: false });
});

it('keeps transactions that may belong to the next cycle in the one that they are known to be in', () => {
  const { transactionsById } = run(
    fetchTransactionsByIdSuccess([aTransaction('a', { cycleId: 'before' })]),
    dashboardLoaded({ offCycleTransactions: [aTransaction('a', { amount: -2, cycleId: '' }), aTransaction('b')] }),
  );
  expect(transactionsById).toEqual({ a: aTransaction('a', { amount: -2, cycleId: 'before' }), b: aTransaction('b') });
});

it('keeps the other marks of a transaction that is read again by itself', () => {
  const { transactionsById } = run(
    fetchTransactionsByIdSuccess([aTransaction('a')]),
    actions.updatePendingTransactionCategoryStart({ transaction: [{ id: 'a' }, { id: 'unknown' }], toCategoryId: '9' }),
    addPendingOperationUpdateTransactionCategory({ updatedTransactionId: 'a', correlationId: 'A' }),
    actions.updateExcludeTransactionFromAnalysisFailure('a'),
    actions.fetchUserTransactionByIdSuccess({ transaction: aTransaction('a', { amount: -2 }) }),
  );
  expect(transactionsById).toEqual({
    a: {
      ...aTransaction('a', { amount: -2 }),
      isPendingCategorizationRequest: false,
      isCurrentCategorization: true,
      correlationId: 'A',
      updatedExcludedRequestStatus: RequestState.ERROR,
    },
  });
});

it.each([
  ['9', '9'],
  ['own', UN_CATEGORIZED_ID],
  [undefined, UN_CATEGORIZED_ID],
])('takes a deleted category off its transactions, of which the bank’s is %s', (categoryId, left) => {
  const category = { categoryId: 'own', name: 'Own', type: 'Personalized', group: 'Expenses', source: 'User' } as const;
  const { transactionsById } = run(
    fetchTransactionsByIdSuccess([aTransaction('a', { category, categoryId })]),
    deletePersonalizedCategorySuccess('own'),
  );
  expect(transactionsById).toEqual({ a: aTransaction('a', { categoryId: left }) });
});
