import { areFiltersEqual } from './areFiltersEqual.ts';

test.each([
  [true, { accountIds: ['1', '2'] }, { accountIds: ['2', '1'] }],
  [false, { accountIds: ['1', '1'] }, { accountIds: ['1'] }],
  [true, { tagIds: [], searchText: '', dates: { startDate: '', endDate: '' } }, undefined],
  [false, { amount: { min: 0 } }, {}],
  [false, { limit: 5 }, {}],
])('%s: %j and %j', (isEqual, one, other) => {
  expect(areFiltersEqual(one, other)).toBe(isEqual);
});
