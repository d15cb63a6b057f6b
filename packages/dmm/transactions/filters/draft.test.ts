import { countActiveFilters, isMaximumTooLow, toDraft } from './draft.ts';

test.each([
  [0, {}],
  [0, { searchText: 'rent', accountIds: ['a'] }],
  [1, { amount: { min: 1, max: 2 } }],
  [3, { dates: { startDate: '2026-01-01' }, tagIds: ['1', '2'], categoryGroup: 'Income' as const }],
])('%i kinds of filters in %j', (count, filters) => {
  expect(countActiveFilters(toDraft(filters), ['a'])).toBe(count);
});

test('accounts count when others than at first are chosen', () => {
  const count = (accountIds: string[]) => countActiveFilters({ ...toDraft(), accountIds }, ['a', 'b']);
  expect([['b', 'a'], ['a'], []].map(count)).toEqual([0, 1, 0]);
});

test.each([
  [false, {}],
  [false, { min: 5 }],
  [false, { min: 5, max: 5 }],
  [true, { min: 5, max: 4 }],
  [true, { max: 0 }],
])('too low a maximum: %s for %j', (isLow, amount) => {
  expect(isMaximumTooLow(amount)).toBe(isLow);
});
