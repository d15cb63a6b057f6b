/*
 * Checks how replies become records by key: which entries are dropped, which of two duplicates
 * wins, and that the input stays as it was.
 */
import { DmmAccountType } from '#enums/DmmAccountType.ts';
import type { DmmAccount } from './accounts/types.ts';
import {
  normalizeAccounts,
  normalizeCategories,
  normalizeOpenBankingBanks,
  normalizePaymentDayCyclesForecast,
  normalizeTags,
} from './normalize.ts';

/**
 * An empty `id` makes an account that the normalizer has to drop.
 */
const account = (id: string): DmmAccount => ({
  id,
  name: `Account ${id}`,
  dmmAccountType: DmmAccountType.DDA,
  isVisibleAccount: true,
  isSelectedAccount: true,
});

describe('normalizeAccounts', () => {
  // Covers the forms the argument can take: undefined, a list, or a single account without a list
  // around it.
  it.each([
    ['nothing', undefined, []],
    ['an empty list', [], []],
    ['one account', account('a'), ['a']],
    ['accounts of which one has no id', [account('b'), account(''), account('a')], ['b', 'a']],
  ])('takes %s', (_, accounts, ids) => {
    const collection = normalizeAccounts(accounts);
    expect(collection.ids).toEqual(ids);
    // Object keys follow insertion order only when they don't look like whole numbers; letters as
    // ids let this compare order too.
    expect(Object.keys(collection.data)).toEqual(ids);
  });
});

it('keeps forecasts by payday, without the day itself', () => {
  // Has no `cycleRenewalDay`, so the comparison below fails if the day stays in a record.
  const forecast = {
    isNextCycle: false,
    currentStartDate: '2024-01-05',
    currentEndDate: '2024-02-04',
    nextStartDate: '2024-02-05',
    nextEndDate: '2024-03-04',
  };
  const forecasts = [
    { cycleRenewalDay: 1, ...forecast },
    { cycleRenewalDay: 15, ...forecast },
  ];
  expect(normalizePaymentDayCyclesForecast(forecasts)).toEqual({ ids: ['1', '15'], data: { 1: forecast, 15: forecast } });
});

it('takes the later of two with the same key, and no bank without a code', () => {
  // Both entries write to the key "t", and the second overwrites the first.
  expect(
    normalizeTags([
      { id: 't', name: 'Old' },
      { id: 't', name: 'New' },
    ]),
  ).toEqual({ t: 'New' });
  expect(
    normalizeOpenBankingBanks([
      { aisCode: 'x', name: 'Old' },
      { aisCode: '', name: 'None' },
      { aisCode: 'x', name: 'New' },
    ]),
  ).toEqual({ x: { aisCode: 'x', name: 'New' } });
});

it('drops one category from the totals of a cycle and leaves the input alone', () => {
  const aggregate = { cycleId: 'c', cycleMonth: 1, categories: [{ id: '1' }, { id: '2' }] };
  expect(normalizeCategories(aggregate, '1')).toEqual({ cycleId: 'c', cycleMonth: 1, categories: [{ id: '2' }] });
  // Still two, as filtering makes a new list.
  expect(aggregate.categories).toHaveLength(2);
});
