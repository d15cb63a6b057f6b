/*
 * Builds one loaded dashboard with two cycles, "now" and "before", and checks what the selectors
 * read from it after further actions. Dates and category ids are plain words that name their
 * origin, such as "now 1" for a day or "now total" for a cycle's sum, so an expected value shows
 * which part of the state it came from. The first half looks at the series of days and weeks, the
 * second at the selected bar and the categories listed for it.
 */
import { VisualizationMode } from '#constants/VisualizationMode.ts';
import { DashboardTabsEnum } from '#enums/DashboardTabsEnum.ts';
import { dashboardLoaded, stateAfter } from '#testing/stateAfter.ts';
import { DMMActions } from '../actions.ts';
import { graphsInitialState } from './graphsInitialState.ts';
import * as points from './pointSelectors.ts';
import * as series from './seriesSelectors.ts';
import type { AggregatesOutput, MonthsGraph } from './types.ts';

const { base, global, graphs } = DMMActions;
const { DAILY, MONTHS6, MONTHS12, CLOSED_CYCLE } = VisualizationMode;

const categories = (id: string) => [{ id, spentAmount: 1 }];
/** A cycle of two days and a week, which reaches into the cycle before. */
const page = (cycleId: string): AggregatesOutput => ({
  cycleId,
  cycleAggregate: { categories: categories(`${cycleId} whole`) },
  dayAggregatesDto: {
    days: ['2', '1'].map((day) => ({ date: `${cycleId} ${day}`, cycleId, categories: categories(`${cycleId} ${day}`) })),
  },
  weekAggregatesDto: {
    weeks: [{ startDate: `${cycleId} 1`, endDate: `${cycleId} 2`, impactedCycles: [{ cycleId }, { cycleId: 'older' }] }],
    averageSpentAmountWeek: cycleId.length,
  },
});
/**
 * Sorting compares these dates as text, and "now 2" comes after "before 2", so in descending order
 * the current cycle stays in front.
 */
const pages = { aggregatesOutputDtos: [page('now'), page('before')], isLastPage: false, lastCycleReturned: 'before' };

/**
 * Each point's x is its index in the list. The category belongs to the graph's total and differs
 * between six and twelve months, so a mix-up would show.
 */
const monthsGraph = (cycleIds: string[], category: string): MonthsGraph => {
  const { graph, monthsGraphAggregate } = graphsInitialState.multipleCycleAggregate.multipleCycleAggregate.sixMonthsGraph;
  return {
    graph: { ...graph, chartPoint: cycleIds.map((cycleId, x) => ({ x, cycleId })) },
    monthsGraphAggregate: { ...monthsGraphAggregate, categories: categories(category) },
  };
};
/**
 * Used for the cycles of the dashboard and again for the months, in the same order as the month
 * points, since one index has to fit both.
 */
const cycleTotals = ['now', 'before'].map((cycleId) => ({ cycleId, cycleMonth: 3, categories: categories(`${cycleId} total`) }));

const loaded = stateAfter([
  dashboardLoaded({
    cyclesAggregates: { cyclesAggregate: cycleTotals, categoriesWithExpenses: [] },
    categoryDefinitions: { categoryDefinitions: ['10', '21', '9', '27'].map((id) => ({ id, name: id, categoryDesign: 'home' })) },
  }),
  graphs.getAggregatePaginatedSuccess(pages),
  graphs.getMultipleCyclesAggregateSuccess({
    sixMonthsGraph: monthsGraph(['now', 'before'], '9'),
    twelveMonthsGraph: monthsGraph(['now', 'before'], '21'),
    cyclesAggregates: cycleTotals,
  }),
]);
/**
 * Starts from the loaded state each time, so the tests do not see each other's actions.
 */
const after = (...actions: Parameters<typeof stateAfter>[0]) => stateAfter(actions, loaded);
/**
 * Has to run before an answer with picked days, because the reducer stores such an answer only
 * while dates are set.
 */
const pick = graphs.setIntervalsDate({ intervalsDate: { startDate: '2024-03-05', endDate: '2024-03-06' } });
const datesOf = (days: { date: string }[]) => days.map(({ date }) => date);

describe('the series', () => {
  it('go back through all cycles from the current one, and show an older one alone', () => {
    expect(datesOf(series.selectDayAggregates(loaded))).toEqual(['now 2', 'now 1', 'before 2', 'before 1']);
    expect(series.selectWeekAggregates(loaded)).toHaveLength(2);

    const older = after(base.updateSelectedCycleId({ cycleId: 'before' }));
    expect(datesOf(series.selectDayAggregates(older))).toEqual(['before 2', 'before 1']);
    // The average of each week series was set to the length of its cycle's name: 6 for "before"
    // and 3 for "now". Getting 6 proves that the older cycle was read.
    expect(series.selectWeekAggregatesAmounts(older).averageSpentAmountWeek).toBe('before'.length);
  });

  it('show the days that were picked', () => {
    // The answer has days but no weeks, so the week series must come out empty and not fall back
    // to the weeks of the cycles.
    const answer = graphs.getIntervalAggregatesPaginatedSuccess({ dayAggregatesDto: page('picked').dayAggregatesDto });
    const picked = after(pick, answer);
    expect(datesOf(series.selectDayAggregates(picked))).toEqual(['picked 2', 'picked 1']);
    expect(series.selectWeekAggregates(picked)).toEqual([]);

    // The answer arrives after the clearing. As the dates are gone it is dropped, and the chart
    // shows the cycles as before.
    const cleared = after(pick, graphs.getIntervalAggregatesPaginatedClear(), answer);
    expect(series.selectDayAggregates(cleared)).toEqual(series.selectDayAggregates(loaded));
  });

  it('of a category are its own, as are the days picked on its page', () => {
    const response = { dayAggregatesDto: page('picked').dayAggregatesDto };
    // Category 9 has a page of its own, while the picked days belong to category 10. Each must
    // show its own days although both are in the same state, and 10 has no last cycle because its
    // pages were never asked for.
    const state = after(
      graphs.getDaysAggregateByCategoryPaginatedRequest({ categoryId: '9' }),
      graphs.getDaysAggregateByCategoryPaginatedSuccess({ categoryId: '9', response: { ...pages, aggregatesOutputDtos: [page('now')] } }),
      pick,
      graphs.getIntervalAggregatesByCategoryPaginatedSuccess({ categoryId: '10', response }),
    );
    expect(datesOf(series.selectDayAggregatesByCategory(state, '9'))).toEqual(['now 2', 'now 1']);
    expect(series.selectAggregatesByCategory(state, '9')).toMatchObject({ cycleId: 'now' });
    expect(datesOf(series.selectDayAggregatesByCategory(state, '10'))).toEqual(['picked 2', 'picked 1']);
    expect(series.selectWeekAggregatesByCategory(state)).toEqual([]);
    expect(series.selectLastCycleIdFetched(state, { categoryId: '10' })).toBeUndefined();
  });

  it('are emptied with the accounts they were read for', () => {
    const request = graphs.getDaysAggregateByCategoryPaginatedRequest({ categoryId: '9' });
    // The open request leaves category 9 loading. Clearing removes its whole entry, so it must
    // count as not loading, and not wait for an answer that has no place to go.
    const filtered = after(request, global.clearAfterFilteringAccounts());
    expect(series.selectDayAggregates(filtered)).toEqual([]);
    expect(series.selectLastCycleIdFetched(filtered)).toBeUndefined();
    expect(series.selectGraphLoading(filtered, { categoryId: '9' })).toBe(false);
  });
});

it('tells a failure of the period that the chart shows', () => {
  // Only the request for the months has failed. The chart of the starting mode does not use them
  // and shows no error; the twelve-month view does, but not for category 9, which has months of
  // its own.
  const failed = after(graphs.getMultipleCyclesAggregateFailure());
  expect(series.selectGraphError(failed)).toBe(false);
  const months = stateAfter([base.updateDetailsViewVisualizationMode(MONTHS12)], failed);
  expect([series.selectGraphError(months), series.selectGraphError(months, { categoryId: '9' })]).toEqual([true, false]);
});

it('a week between two cycles stands once, as the newer one has it', () => {
  const week = (startDate: string, spentAmount: number) => ({ startDate, endDate: '', impactedCycles: [], spentAmount });
  // Week 2 is in both cycles, with 20 in the newer and 30 in the older. Seen together the weeks
  // are 3, 2, 1 with 1, 20, 4; with the older cycle alone, week 2 still shows the 20 of the newer
  // one.
  const aggregatesOutputDtos = [
    { cycleId: 'now', weekAggregatesDto: { weeks: [week('3', 1), week('2', 20)] } },
    { cycleId: 'before', weekAggregatesDto: { weeks: [week('2', 30), week('1', 4)] } },
  ];
  const answer = graphs.getAggregatePaginatedSuccess({ aggregatesOutputDtos, isLastPage: true });
  const state = stateAfter([dashboardLoaded(), answer]);
  const spentIn = (shown: typeof state) => series.selectWeekAggregates(shown).map(({ spentAmount }) => spentAmount);
  expect(spentIn(state)).toEqual([1, 20, 4]);
  expect(spentIn(stateAfter([base.updateSelectedCycleId({ cycleId: 'before' })], state))).toEqual([20, 4]);
});

describe('a selected bar', () => {
  // Sets the mode, then the weekly switch, then the index, and -1 stands for no bar.
  const select = (mode: VisualizationMode, index: number, isWeekly = false) =>
    after(
      base.updateDetailsViewVisualizationMode(mode),
      base.updateWeeklyViewVisualizationMode(isWeekly),
      base.updateSelectedChartPointIndex(index),
    );

  // The days in order are now 2, now 1, before 2, before 1, so index 3 is "before 1" in the daily
  // view. In the closed cycle, index 1 is "now 1". The week touches two cycles and has no
  // categories, hence undefined. With no bar the categories come from the cycle itself, and for a
  // month from its totals.
  it.each([
    ['no bar', select(DAILY, -1), undefined, 'now whole'],
    ['a day', select(DAILY, 3), ['before'], 'before 1'],
    ['a week', select(DAILY, 0, true), ['now', 'older'], undefined],
    ['a month of six', select(MONTHS6, 1), ['before'], 'before total'],
    ['a month of twelve', select(MONTHS12, 1), ['before'], 'before total'],
    ['a day of a closed cycle', select(CLOSED_CYCLE, 1), ['now'], 'now 1'],
    ['a week of a closed cycle', select(CLOSED_CYCLE, 0, true), ['now', 'older'], undefined],
  ])('gives the cycles and categories of %s', (_, state, cycleIds, category) => {
    // Reads the mode back from the state, so that the selector gets the same one that the bar was
    // selected in.
    const { detailsView } = state.appState.dmm.base.graphTimeOptionSelected;
    expect(points.selectCycleIdsFromChart(state)).toEqual(cycleIds);
    expect(points.selectBaseCategoriesForChart(state, detailsView)[0]?.id).toBe(category);
  });

  it('names the cycles and categories of the details', () => {
    // Without a bar the details cover each month of the graph, and below, its categories are those
    // of the twelve-month total, 21.
    expect(points.selectSelectedCycleIdDetails(select(MONTHS12, -1))).toEqual(['now', 'before']);
    expect(points.selectSelectedCycleIdDetails(select(DAILY, 3))).toEqual(['before']);
    expect(points.selectCategoriesList(select(MONTHS12, -1))).toEqual(categories('21'));
    expect(points.selectCategoriesList(select(CLOSED_CYCLE, 1))).toEqual(categories('now 1'));
    // A selected month shows the totals of its cycle, not the category of the graph, so both modes
    // agree.
    for (const mode of [MONTHS6, MONTHS12]) expect(points.selectCategoriesList(select(mode, 0))).toEqual(categories('now total'));

    // The second month is still selected here, yet the general tab answers with the current cycle.
    const general = stateAfter([base.updateDashboardTab(DashboardTabsEnum.GeneralView)], select(MONTHS12, 1));
    expect(points.selectSelectedCycleIdDetails(general)).toEqual(['now']);
    expect(points.selectCategoriesList(general)).toEqual(categories('now total'));
  });

  it("lists the period's categories of expenses before the others", () => {
    // The period has 9, and the definitions add 10, 21 and 27 after it; 21 and 27 are no expenses
    // and drop out. For twelve months the period has only 21, so what remains is the order of the
    // definitions: 10, 9.
    expect(points.selectDetailsViewCategoryIdsSorted(select(MONTHS6, -1))).toEqual(['9', '10']);
    expect(points.selectDetailsViewCategoryIdsSorted(select(MONTHS12, -1))).toEqual(['10', '9']);
  });
});
