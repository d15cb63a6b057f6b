import { aTransaction } from '#testing/aTransaction.ts';
import { stateAfter } from '#testing/stateAfter.ts';
import { DMMActions } from '../actions.ts';
import { selectTagNameById, selectTagsByTransactionId, selectTagsThatAreNotSharedByAllTransactions } from './selectors.ts';

const { tags } = DMMActions;
const received = tags.getTagsSuccess({
  hasUsedTags: true,
  tags: [
    { id: 'a', name: 'Férias' },
    { id: 'b', name: 'Casa' },
    { id: 'c', name: 'Avó' },
  ],
  contextId: 'context',
});
const state = stateAfter([received, tags.updateTagNameLocal({ id: 'b', name: 'Lar' })]);

it('finds the tags of transactions by name', () => {
  expect(selectTagNameById(state, 'b')).toBe('Lar');
  expect(selectTagsByTransactionId(state, ['b', 'unknown', 'a', 'a'])).toEqual({ a: 'Férias', b: 'Lar' });
});

it('offers the tags that some of the transactions lack', () => {
  const transactions = [aTransaction('1', { tagIds: ['a', 'b'] }), aTransaction('2', { tagIds: ['b'] })];
  expect(selectTagsThatAreNotSharedByAllTransactions(state, transactions)).toEqual({ a: 'Férias', c: 'Avó' });
  expect(selectTagsThatAreNotSharedByAllTransactions(state, [...transactions, aTransaction('3')])).toEqual({
    a: 'Férias',
    b: 'Lar',
    c: 'Avó',
  });
});

it('replaces all tags with those received', () => {
  const { tags: slice } = stateAfter([tags.getTagsSuccess({ hasUsedTags: false, tags: [] })], state).appState.dmm;
  expect(slice).toMatchObject({ tags: {}, contextId: '', hasUsedTagsFlag: false });
});
