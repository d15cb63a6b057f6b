/*
 * Runs lists of actions through the reducer and compares the state that comes out. The first tests
 * follow the paged series: how a page merges with the held cycles, and from which cycle the next
 * page goes on. Others cover the series of single categories and what a reload of the dashboard
 * clears. The last group reads one cycle again and checks where its new points land in the chart.
 */
import { RequestState } from '#constants/RequestState.ts';
import { clearAfterFilteringAccounts, getDmmRequest } from '../globalActions.ts';
import { graphsInitialState } from './graphsInitialState.ts';
import { graphsSlice } from './graphsSlice.ts';
import type { DmmGraph, GraphsState } from './types.ts';

const { actions, reducer } = graphsSlice;
type Action = Parameters<typeof reducer>[1];
/**
 * Each step gets the state that the step before it returned, so the order of the arguments is the
 * order of events.
 */
const run = (start: GraphsState, ...steps: Action[]) => steps.reduce(reducer, start);

/** The cycle "c3" is of March. */
const page = (cycleIds: string[], averageSpentAmountDay: number) => ({
  aggregatesOutputDtos: cycleIds.map((cycleId) => ({
    cycleId,
    dayAggregatesDto: { averageSpentAmountDay, days: [{ date: `2024-0${cycleId.slice(1)}-05`, cycleId }] },
  })),
  isLastPage: false,
  lastCycleReturned: cycleIds.at(-1),
});

// The third page holds c4 and c3 but not c1, the oldest cycle held. It therefore replaces the
// figures of c3 and adds c4, while the place to go on from stays c1 and the series stays at its
// last page.
it('renews the cycles that it holds, puts a new one before them, and still goes on after the oldest', () => {
  const { daysAggregateModelV2 } = run(
    graphsInitialState,
    actions.getAggregatePaginatedSuccess(page(['c3', 'c2'], 1)),
    actions.getAggregatePaginatedSuccess({ ...page(['c1'], 1), isLastPage: true }),
    actions.getAggregatePaginatedSuccess(page(['c4', 'c3'], 2)),
  );
  const averages = daysAggregateModelV2.aggregatesOutput.map(({ cycleId, dayAggregatesDto }) => [
    cycleId,
    dayAggregatesDto?.averageSpentAmountDay,
  ]);
  expect(averages).toEqual([
    ['c4', 2],
    ['c3', 2],
    ['c2', 1],
    ['c1', 1],
  ]);
  expect(daysAggregateModelV2).toMatchObject({ lastCycleIdFetched: 'c1', isLastPage: true, requestState: RequestState.SUCCESS });
});

it('goes on after cycles without days', () => {
  // Without days or weeks the cycle has no date, so it sorts to the end, behind c2. If it counted
  // as the oldest, the page with c2 would not move the series on, and the id would stay at c3.
  const withoutDays = (cycleId: string) => ({ aggregatesOutputDtos: [{ cycleId }], isLastPage: false, lastCycleReturned: cycleId });
  const { lastCycleIdFetched } = run(
    graphsInitialState,
    actions.getAggregatePaginatedSuccess(page(['c4'], 1)),
    actions.getAggregatePaginatedSuccess(withoutDays('c3')),
    actions.getAggregatePaginatedSuccess(page(['c2'], 1)),
  ).daysAggregateModelV2;
  expect(lastCycleIdFetched).toBe('c2');
});

it('keeps the pages of a category while it asks for more', () => {
  const request = actions.getDaysAggregateByCategoryPaginatedRequest({ categoryId: '9' });
  const loaded = actions.getDaysAggregateByCategoryPaginatedSuccess({ categoryId: '9', response: page(['c3'], 1) });
  // The second request changes only the request states: the page with c3 stays, and the id is not
  // listed twice.
  const { ids, data } = run(graphsInitialState, request, loaded, request).daysAggregateByCategoryModelV2;
  expect(ids).toEqual(['9']);
  expect(data['9']).toMatchObject({ aggregatesOutput: [{ cycleId: 'c3' }], requestState: RequestState.LOADING });
});

it('starts one category after the other', () => {
  const request = (categoryId: string) => actions.getDaysAggregateByCategoryPaginatedRequest({ categoryId });
  // Both entries start from the same constant, so this also shows that the second category begins
  // empty and loading.
  const { ids, data } = run(graphsInitialState, request('9'), request('10')).daysAggregateByCategoryModelV2;
  expect(ids).toEqual(['9', '10']);
  expect(data['10']).toMatchObject({ aggregatesOutput: [], requestState: RequestState.LOADING });
});

it.each([getDmmRequest({ showLoading: true }), clearAfterFilteringAccounts()])(
  'forgets its figures, but not the days picked, on %j',
  (reload) => {
    const months = graphsInitialState.multipleCycleAggregate.multipleCycleAggregate;
    // The dates are set last before the reload because they are what must survive it; the page,
    // the months and both category entries must go.
    const intervalsDate = { startDate: '2024-03-05', endDate: '2024-03-06' };
    const reloaded = run(
      graphsInitialState,
      actions.getAggregatePaginatedSuccess(page(['c3'], 1)),
      actions.getMultipleCyclesAggregateSuccess(months),
      actions.getDaysAggregateByCategoryPaginatedRequest({ categoryId: '9' }),
      actions.getMultipleCyclesAggregateByCategoryRequest({ categoryId: '9' }),
      actions.setIntervalsDate({ intervalsDate }),
      reload,
    );
    expect(reloaded).toEqual({ ...graphsInitialState, intervalsDate });
  },
);

describe('the days of one cycle, read again', () => {
  const graph = (...points: [string, number][]): DmmGraph => ({
    ...graphsInitialState.daysAggregateModel.daysAggregate.graph,
    chartPoint: points.map(([cycleId, x]) => ({ cycleId, x })),
  });
  const days = [
    { date: '2024-03-05', cycleId: 'c3' },
    { date: '2024-02-05', cycleId: 'c2' },
  ];
  // The points of c2 stand between those of c3 and c1, so the two tests can tell adding at the end
  // from replacing in place.
  const old = graph(['c3', 9], ['c2', 5], ['c2', 4], ['c1', 1]);
  const response = { graph: graph(['c2', 6], ['c2', 7]), cycles: [{ cycleId: 'c2', cycleMonth: 2 }] };

  it('replace their points', () => {
    // The cycle has to be listed in cyclesAggregate, or the reducer would ignore the answer.
    const model = { ...graphsInitialState.daysAggregateModel, daysAggregate: { days, graph: old }, cyclesAggregate: response.cycles };
    const start = { ...graphsInitialState, daysAggregateModel: model };
    const { daysAggregate } = run(start, actions.getDaysAggregateByCycleSuccess({ cycleId: 'c2', response })).daysAggregateModel;
    expect(daysAggregate).toEqual({ days: [days[0]], graph: graph(['c3', 9], ['c1', 1], ['c2', 7], ['c2', 6]) });
    // An unknown cycle changes nothing, and Immer then hands back the very same object, hence toBe
    // and not toEqual.
    expect(run(start, actions.getDaysAggregateByCycleSuccess({ cycleId: 'unknown', response }))).toBe(start);
  });

  it('replace their points of a category in place', () => {
    const request = actions.getDaysAggregateByCycleAndCategoryRequest({ cycleId: 'c2', categoryId: '9' });
    const started = run(graphsInitialState, request);
    // The request only creates an empty entry. The answer is taken only if the entry already has
    // days of c2, so days and graph are filled in by hand.
    const entry = { ...started.daysAggregateByCategoryModel.data['9']!, days, graph: old };
    const answer = actions.getDaysAggregateByCycleAndCategorySuccess({ cycleId: 'c2', categoryId: '9', response });
    const { data } = run({ ...started, daysAggregateByCategoryModel: { data: { 9: entry } } }, answer).daysAggregateByCategoryModel;
    expect(data['9']?.graph).toEqual(graph(['c3', 9], ['c2', 7], ['c2', 6], ['c1', 1]));
  });
});
