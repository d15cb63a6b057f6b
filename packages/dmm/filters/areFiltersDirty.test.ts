import { areFiltersDirty } from './areFiltersDirty.ts';

test.each([
  [false, undefined],
  [false, { accountIds: [], searchText: 'a', amount: { min: 0 }, dates: { startDate: '', endDate: '' }, limit: 5 }],
  [true, { searchText: 'ab' }],
  [true, { amount: { max: 1 } }],
  [true, { dates: { endDate: '2024-03-05' } }],
  [true, { tagIds: ['1'] }],
  [true, { categoryGroup: 'Income' as const }],
])('%s: %j', (isDirty, filters) => {
  expect(areFiltersDirty(filters)).toBe(isDirty);
});
