import { CategoryGroup } from '#enums/CategoryGroup.ts';
import { dashboardLoaded, stateAfter } from '#testing/stateAfter.ts';
import * as selectors from './selectors.ts';

const definition = (id: string, name: string) =>
  ({ id, name, categoryDesign: 'home', isCanBeUsedForReCategorization: id !== '3' }) as const;
const own = (id: string, name: string, categoryGroup: CategoryGroup) => ({ id, name, categoryGroup, iconId: '', iconBase64: '' });
const { Expenses, Income, InvestmentsAndSavings } = CategoryGroup;

const state = stateAfter([
  dashboardLoaded({
    categoryDefinitions: {
      // In the catalogue's own order; the ids of income, savings and no category are the bank's.
      categoryDefinitions: [
        definition('27', 'Sem categoria'),
        definition('23', 'Poupanças'),
        definition('21', 'Ordenado'),
        definition('9', 'Supermercado'),
        definition('3', 'Água e luz'),
      ],
      personalizedCategories: [
        own('tea', 'Chá', Expenses),
        own('shop', 'Supermercado', Expenses),
        own('rent', 'Rendas', Income),
        own('gold', 'Ouro', InvestmentsAndSavings),
      ],
    },
    cyclesAggregates: {
      categoriesWithExpenses: [],
      cyclesAggregate: [
        {
          cycleId: 'now',
          cycleMonth: 3,
          categories: [{ id: '9', spentAmount: 20 }, { id: 'tea', spentAmount: 5 }, { id: 'rent', spentAmount: 1 }, { id: '3' }],
        },
      ],
    },
  }),
]);

it('sorts both catalogues by name, as the language does', () => {
  expect(selectors.selectSortedCategoriesDefinitionsIds(state, { excludedCategoriesIds: ['27'] })).toEqual(['3', '21', '23', '9']);
  expect(selectors.selectSortedCustomCategoriesIds(state)).toEqual(['tea', 'gold', 'rent', 'shop']);
});

it.each([
  [{ canonicalCategoriesFirst: true }, ['3', '21', '23', '9', 'tea', 'rent', 'shop']],
  [{ canonicalCategoriesFirst: false }, ['3', 'tea', '21', '23', 'rent', '9', 'shop']],
  [{ excludeEntryCategories: true }, ['3', 'tea', '21', '23', '9', 'shop']],
])('joins them for %j', (choice, ids) => {
  expect(selectors.selectAllSortedCategoriesIds(state, { excludedCategoriesIds: ['27'], ...choice })).toEqual(ids);
});

it('tells the groups apart', () => {
  expect(selectors.selectAllIncomeSortedCategoriesIds(state).allIncomeCategoriesSortedIds).toEqual(['21', 'rent']);
  expect(selectors.selectAllOutcomeSortedCategoriesIds(state).allOutcomeCategoriesSortedIds).toEqual(['3', 'tea', 'shop', '9']);
  expect(selectors.selectAllInvestmentsAndSavingsSortedCategoriesIds(state).allInvestmentsAndSavingsCategoriesSortedIds).toEqual([
    'gold',
    '23',
  ]);
  expect(selectors.selectCategoriesForReCategorization(state)).toEqual(['23', '21', '9']);
});

it.each([
  ['every category', {}, 26],
  ['all but some', { excludedCategoriesIds: ['9'], customCategoriesToExcludeIds: ['tea'] }, 1],
  ['no own income', { excludeCustomEntryCategories: true }, 25],
  ['an unknown cycle', { cycleId: 'unknown' }, 0],
])('adds up what was spent in %s', (_, choice, total) => {
  expect(selectors.selectTotalSpentAmountByCategoriesByCycleId(state, { cycleId: 'now', ...choice })).toBe(total);
});

it('names categories of both kinds', () => {
  expect(selectors.selectCategoryNameByIds(state, ['tea', '9', 'unknown', ''])).toEqual(['Chá', 'Supermercado', undefined, undefined]);
  expect(selectors.selectCategoryNameByIds(state, undefined)).toEqual([]);
});
