import { TransactionsSearchIds } from '#enums/TransactionsSearchIds.ts';
import { DMMActions } from '#state/actions.ts';
import { aCycle, dashboardLoaded, stateAfter } from '#state/stateAfter.ts';
import { toFullPageFilters } from './toFullPageFilters.ts';

const NOW = '2024-04-01T10:00:00.000Z';
beforeEach(() => jest.useFakeTimers({ now: new Date(NOW) }));
afterEach(() => jest.useRealTimers());

const before = { ...aCycle('before'), startDate: '2024-02-05', endDate: '2024-03-04' };
const state = stateAfter([dashboardLoaded({ contextCycles: { currentCycle: aCycle('now'), previousCycles: [before] } })]);
const inPast = stateAfter([DMMActions.base.updateSelectedCycleId({ cycleId: 'before' })], state);

const { Received, DashboardTransactions } = TransactionsSearchIds;
const day = { startDate: '2024-03-06T00:00:00.000Z', endDate: '2024-03-06T00:00:00.000Z' };

test.each([
  ['a chosen day', state, Received, ['now'], day, day],
  ['a running cycle, until now', state, Received, ['now'], {}, { startDate: '2024-03-05', endDate: NOW }],
  ['several cycles, from the first to the last', state, Received, ['now', 'before'], undefined, { startDate: '2024-02-05', endDate: NOW }],
  ['the dashboard’s running cycle, without dates', state, DashboardTransactions, ['now'], {}, undefined],
  ['the dashboard’s past cycle', inPast, DashboardTransactions, ['before'], {}, { startDate: '2024-02-05', endDate: '2024-03-04' }],
])('from %s', (_, at, searchId, cycleIds, dates, expected) => {
  const search = { searchId, cycleIds, filters: { dates, searchText: 'tea', limit: 5 } };
  expect(toFullPageFilters(at, search, { categoryIds: ['21'] })).toEqual({ categoryIds: ['21'], ...(expected && { dates: expected }) });
});
