import { INVESTMENT_AND_SAVINGS_ID } from '#constants/categoryIds.ts';
import { aCycle, dashboardLoaded, stateAfter } from '#testing/stateAfter.ts';
import { DMMActions } from '../actions.ts';
import * as selectors from './selectors.ts';

const { base, cycles, global } = DMMActions;
const aggregates = {
  cyclesAggregate: [
    {
      cycleId: 'now',
      cycleMonth: 3,
      incomeAmount: 1000,
      spentAmount: 300,
      categories: [
        { id: '9', spentAmount: 250 },
        { id: INVESTMENT_AND_SAVINGS_ID, spentAmount: 50 },
      ],
    },
  ],
  categoriesWithExpenses: ['9'],
};
const loaded = stateAfter([dashboardLoaded({ cyclesAggregates: aggregates })]);

it('tells what a cycle brought, cost and left', () => {
  expect([selectors.selectSpentAmount(loaded, 'now'), selectors.selectSpentAmount(loaded, 'before')]).toEqual([300, 0]);
  expect(selectors.selectSpentAmountByCategory(loaded, { cycleId: 'now', categoryId: '9' })).toBe(250);
  expect(selectors.selectSpentAmountByCategory(loaded, { cycleId: 'now', categoryId: '10' })).toBeUndefined();

  const info = selectors.selectCycleAggregateInfo(loaded, { cycleId: 'now' });
  expect(info).toMatchObject({ incomeAmount: 1000, spentAmount: 300, savedAmount: 50, noHistory: false, startDate: '2024-03-05' });
  expect(selectors.selectCycleAggregateInfo(loaded, { cycleId: 'before' })).toMatchObject({ spentAmount: 0, noHistory: false });
  expect(selectors.selectCycleAggregateInfo(loaded, { cycleId: 'unknown' })).toMatchObject({ spentAmount: 0, noHistory: true });
  expect(selectors.selectCycleAggregateInfo(loaded, { cycleId: null })).toBeNull();

  const reloaded = stateAfter([global.getCyclesAggregateSuccess(aggregates)], loaded);
  expect(selectors.selectCycleAggregateInfo(reloaded, { cycleId: 'now' })).toBe(info);
});

it("follows the cycle that is chosen on the details' chart", () => {
  const chosen = stateAfter([base.updateDetailsGraphSelectedCycleId('before')], loaded);
  expect(selectors.selectSelectedCycleContextId(chosen)).toBe('context of before');
  expect(selectors.selectCategoriesOfSelectedCycle(chosen)).toHaveLength(2);
});

it('replaces the cycles, not their totals, when they are read again', () => {
  const payload = { currentCycle: aCycle('new'), previousCycles: [aCycle('now')], nextCycle: { startDate: '2024-05-05' } };
  const state = stateAfter([cycles.getContextCyclesSuccess({ payload })], loaded);
  expect(selectors.getAllCycleIds(state)).toEqual(['new', 'now']);
  expect(selectors.getNextCycle(state)).toEqual({ startDate: '2024-05-05' });
  expect(selectors.getCyclesAggregate(state)).toBe(selectors.getCyclesAggregate(loaded));
});
