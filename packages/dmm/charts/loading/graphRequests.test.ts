import type { UnknownAction } from '@reduxjs/toolkit';
import { VisualizationMode } from '#constants/VisualizationMode.ts';
import { DMMActions } from '#state/actions.ts';
import { aCycle, dashboardLoaded, stateAfter } from '#testing/stateAfter.ts';
import { findMissingRequest, findRetryRequest } from './graphRequests.ts';

const { base, graphs } = DMMActions;
const contextCycles = { currentCycle: aCycle('now'), previousCycles: ['1', '2', '3', '4'].map((id) => aCycle(id)) };
const dashboard = dashboardLoaded({ contextCycles });
const select = (cycleId: string) => base.updateSelectedCycleId({ cycleId });
const answer = (...cycleIds: string[]) => ({
  aggregatesOutputDtos: cycleIds.map((cycleId) => ({ cycleId, dayAggregatesDto: { days: [] } })),
  lastCycleReturned: cycleIds.at(-1),
  isLastPage: false,
});
const days = graphs.getAggregatePaginatedSuccess;
const intervalsDate = { startDate: '2024-01-01', endDate: '2024-01-09' };
const pick = graphs.setIntervalsDate({ intervalsDate });
const ofCategory = [
  graphs.getDaysAggregateByCategoryPaginatedRequest({ categoryId: '3' }),
  graphs.getDaysAggregateByCategoryPaginatedSuccess({ categoryId: '3', response: answer('now') }),
];

test.each<[string, UnknownAction[], string | undefined, object]>([
  ['the current cycle', [], undefined, { numberOfCyclesRequested: 1 }],
  [
    'all down to the selected cycle',
    [days(answer('now', '1')), select('4')],
    undefined,
    { lastCycleReturned: '1', numberOfCyclesRequested: 3 },
  ],
  ['a category’s first cycles', [days(answer('now'))], '3', { categoryId: '3', numberOfCyclesRequested: 3 }],
  ['a category’s cycles down to the selected one', [select('4')], '3', { categoryId: '3', numberOfCyclesRequested: 6 }],
  ['the category’s own cycles', [days(answer('now', '1')), ...ofCategory, select('1')], '3', { categoryId: '3', lastCycleReturned: 'now' }],
  ['the days that were picked', [days(answer('now')), pick], undefined, intervalsDate],
  ['them of the category, too', [days(answer('now')), ...ofCategory, pick], '3', { categoryId: '3', ...intervalsDate }],
])('the chart asks for %s', (_, actions, categoryId, payload) => {
  expect(findMissingRequest(stateAfter([dashboard, ...actions]), categoryId)).toMatchObject({ payload });
});

test.each<[string, UnknownAction[]]>([
  ['is held', [days(answer('now'))]],
  ['has failed', [graphs.getAggregatePaginatedFailure({})]],
  ['the service doesn’t have', [days(answer('now')), days(answer()), select('4')]],
])('the chart doesn’t ask for what %s', (_, actions) => {
  expect(findMissingRequest(stateAfter([dashboard, ...actions]))).toBeUndefined();
});

const older = { lastCycleIdFetched: '1', numberOfCyclesRequested: 2 };
const inMonths = [
  base.updateDetailsViewVisualizationMode(VisualizationMode.MONTHS6),
  base.updateCategoryDetailVisualizationMode(VisualizationMode.MONTHS12),
];

test.each<[string, UnknownAction[], string | undefined, string, object]>([
  [
    'older cycles',
    [graphs.getAggregatePaginatedFailure(older)],
    undefined,
    'getAggregatePaginatedRequest',
    { lastCycleReturned: '1', numberOfCyclesRequested: 2 },
  ],
  [
    'the first cycles',
    [graphs.getAggregatePaginatedFailure({})],
    undefined,
    'getAggregatePaginatedRequest',
    { numberOfCyclesRequested: 3 },
  ],
  ['a period', [pick, graphs.getIntervalAggregatesPaginatedFailure({})], undefined, 'getIntervalAggregatesPaginatedRequest', intervalsDate],
  ['a category', ofCategory, '3', 'getDaysAggregateByCategoryPaginatedRequest', { categoryId: '3', lastCycleReturned: 'now' }],
  ['months', inMonths, undefined, 'getMultipleCyclesAggregateRequest', {}],
  ['a category’s months', inMonths, '3', 'getMultipleCyclesAggregateByCategoryRequest', { categoryId: '3' }],
])('%s that failed are asked for again', (_, actions, categoryId, name, payload) => {
  const request = findRetryRequest(stateAfter([dashboard, ...actions]), categoryId);
  expect(request).toMatchObject({ type: expect.stringMatching(`/${name}$`), payload });
});
