import { TransactionsSearchIds } from '#enums/TransactionsSearchIds.ts';
import { DMMActions } from '#state/actions.ts';
import { dashboardLoaded, stateAfter } from '#testing/stateAfter.ts';
import { toFullPageFilters } from './toFullPageFilters.ts';

const NOW = '2024-04-01T10:00:00.000Z';
beforeEach(() => jest.useFakeTimers({ now: new Date(NOW) }));
afterEach(() => jest.useRealTimers());

const state = stateAfter([dashboardLoaded()]);
const inPast = stateAfter([DMMActions.base.updateSelectedCycleId({ cycleId: 'before' })], state);

const { Received, DashboardTransactions } = TransactionsSearchIds;
const day = { startDate: '2024-03-06T00:00:00.000Z', endDate: '2024-03-06T00:00:00.000Z' };

test.each([
  ['a chosen day', state, Received, ['now'], day, { dates: day }],
  ['days to come, until now', state, Received, ['now'], { ...day, endDate: '2024-04-04' }, { dates: { ...day, endDate: NOW } }],
  ['cycles, with all that was moved there', state, Received, ['now', 'before'], undefined, { cycleIds: ['now', 'before'] }],
  ['the dashboard’s running cycle, for all cycles', state, DashboardTransactions, ['now'], {}, {}],
  ['the dashboard’s past cycle', inPast, DashboardTransactions, ['before'], {}, { cycleIds: ['before'] }],
])('from %s', (_, at, searchId, cycleIds, dates, expected) => {
  const search = { searchId, cycleIds, filters: { dates, searchText: 'tea', limit: 5 } };
  expect(toFullPageFilters(at, search, { categoryIds: ['21'] })).toEqual({ categoryIds: ['21'], ...expected });
});
