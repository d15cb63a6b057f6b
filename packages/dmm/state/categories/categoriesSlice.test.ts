import { aTransaction } from '#testing/aTransaction.ts';
import { fetchTransactionsByIdSuccess } from '../globalActions.ts';
import { categoriesSlice } from './categoriesSlice.ts';

const { actions, reducer } = categoriesSlice;
type Action = Parameters<typeof reducer>[1];

const gym = { id: 'correlation', name: 'Gym', categoryGroup: 'Expenses', iconId: '1', iconBase64: 'icon' } as const;
const after = (answer: Action) => {
  const steps = [
    actions.createPendingCustomCategory(gym),
    actions.createPendingCustomCategory({ ...gym, id: 'other', name: 'Tea' }),
    answer,
  ];
  return steps.reduce(reducer, categoriesSlice.getInitialState()).customCategories;
};

it('gives a confirmed category its id, in its place', () => {
  const { ids, data } = after(actions.fetchPersonalizedCategoryByNameSuccess({ id: 'new', name: 'Gym' }));
  expect(ids).toEqual(['new', 'other']);
  expect(data).toMatchObject({ new: { ...gym, id: 'new', isPending: false }, other: { isPending: true } });
  expect(data).not.toHaveProperty('correlation');
});

it.each([
  ['keeps a category that can’t be read yet', actions.fetchPersonalizedCategoryByNameFailure({ name: 'Gym' }), ['correlation', 'other']],
  ['drops a category that the service answers without an id', actions.fetchPersonalizedCategoryByNameSuccess({ name: 'Gym' }), ['other']],
  [
    'keeps the new ones when the list is read meanwhile',
    actions.fetchPersonalizedCategoriesSuccess({ personalizedCategory: [{ ...gym, id: 'own', name: 'Pets' }] }),
    ['own', 'correlation', 'other'],
  ],
  [
    'leaves the categories alone when none has the exact name',
    actions.fetchPersonalizedCategoryByNameSuccess({ id: 'new', name: 'gym' }),
    ['correlation', 'other'],
  ],
])('%s', (_, answer, ids) => {
  const collection = after(answer);
  expect(collection.ids).toEqual(ids);
  expect(Object.keys(collection.data)).toEqual(ids);
});

it('keeps a confirmed category when nothing is known of its new name', () => {
  const steps = [
    actions.fetchPersonalizedCategoriesSuccess({ personalizedCategory: [{ ...gym, id: 'own' }] }),
    actions.updateCustomCategory({ ...gym, id: 'own', name: 'Club' }),
    actions.fetchPersonalizedCategoryByNameSuccess({ name: 'Club' }),
  ];
  const { ids, data } = steps.reduce(reducer, categoriesSlice.getInitialState()).customCategories;
  expect(ids).toEqual(['own']);
  expect(data['own']).toMatchObject({ name: 'Club', isPending: false });
});

it('adds the categories of fetched transactions to those with expenses, each once', () => {
  const before = reducer(
    categoriesSlice.getInitialState(),
    fetchTransactionsByIdSuccess([aTransaction('a', { categoryId: '9' }), aTransaction('b', { categoryId: '9' }), aTransaction('c')]),
  );
  expect(before.categoriesWithExpenses).toEqual(['9']);
  expect(reducer(before, fetchTransactionsByIdSuccess([aTransaction('d', { categoryId: '9' })]))).toBe(before);
});
