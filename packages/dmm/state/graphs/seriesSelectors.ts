/*
 * Turns the loaded pages and the picked interval into the days, weeks and averages that a chart
 * shows, and tells whether that data is there, loading or failed. A `SeriesSource` hides where
 * pages and interval come from, so the same factories serve the general series and that of one
 * category. The interval comes first; without it the selected cycle decides which pages count.
 * Factories that build new lists or objects are memoized, and for categories they go through
 * `perArgument`.
 */
import { createSelector } from '@reduxjs/toolkit';
import { uniqBy } from 'es-toolkit';
import { RequestState } from '#constants/RequestState.ts';
import { VisualizationMode } from '#constants/VisualizationMode.ts';
import {
  getCurrentCycleId,
  getRefreshingDMM,
  getSelectedCycleId,
  selectSelectedCycleId,
  selectVisualizationMode,
} from '../base/selectors.ts';
import type { DmmRootState } from '../DmmRootState.ts';
import { NONE } from '../none.ts';
import { perArgument } from '../perArgument.ts';
import {
  getAggregatesOutput,
  getDaysAggregateByCategoryModelV2,
  getDaysAggregateModelV2,
  getIntervalAggregatesByCategoryOutput,
  getIntervalAggregatesOutput,
  getMultipleCycleAggregate,
  getMultipleCycleAggregateByCategory,
} from './selectors.ts';
import type { AggregatesOutput, PaginatedAggregates } from './types.ts';

/**
 * The part that a page and a picked interval have in common, so that either can feed the same
 * code.
 */
type Aggregates = Pick<AggregatesOutput, 'dayAggregatesDto' | 'weekAggregatesDto'>;

interface SeriesSource {
  getPages: (state: DmmRootState) => AggregatesOutput[];
  /** The days that the customer picked; they come before the pages. */
  getInterval: (state: DmmRootState) => Aggregates | undefined;
}

const general: SeriesSource = { getPages: getAggregatesOutput, getInterval: getIntervalAggregatesOutput };

/**
 * Gives undefined for a category without an entry, so callers read on with `?.`.
 */
const getCategorySeries = (state: DmmRootState, categoryId = '') => getDaysAggregateByCategoryModelV2(state).data[categoryId];

const ofCategory = (categoryId?: string): SeriesSource => ({
  // `NONE` keeps this input identical between calls; a new empty list would make the memoized
  // selectors compute again each time.
  getPages: (state) => getCategorySeries(state, categoryId)?.aggregatesOutput ?? NONE,
  getInterval: (state) => {
    // The store keeps the interval of a single category. When it belongs to another one it is left
    // out, and the pages are shown instead of foreign days.
    const interval = getIntervalAggregatesByCategoryOutput(state);
    return interval?.categoryId === categoryId ? interval : undefined;
  },
});

/**
 * Undefined when the cycle isn't among the loaded pages.
 */
const findCycle = (pages: AggregatesOutput[], cycleId: string) => pages.find((page) => page.cycleId === cycleId);

/** With the current cycle, the chart goes back through all that was loaded; an older one stands alone. */
const keepShown = (pages: AggregatesOutput[], selectedCycleId: string, currentCycleId: string) =>
  selectedCycleId === currentCycleId ? pages : pages.filter(({ cycleId }) => cycleId === selectedCycleId);

/**
 * Joins the days in the order of the pages. With pages "now" and "before" loaded and "now" both
 * selected and current, the days of both come out; with "before" selected, only its own.
 */
const createDaysSelector = ({ getPages, getInterval }: SeriesSource) =>
  createSelector([getPages, getInterval, getSelectedCycleId, getCurrentCycleId], (pages, interval, selectedCycleId, currentCycleId) => {
    const pickedDays = interval?.dayAggregatesDto?.days;
    // An interval without days falls through to the pages. The weeks differ: there an interval
    // counts even when it has none.
    if (pickedDays?.length) return pickedDays;
    return keepShown(pages, selectedCycleId, currentCycleId).flatMap(({ dayAggregatesDto }) => dayAggregatesDto?.days ?? []);
  });

/**
 * Makes a new list when there are no weeks, which does no harm inside the memoized selectors that
 * call it.
 */
const weeksOf = ({ weekAggregatesDto }: Aggregates) => weekAggregatesDto?.weeks ?? [];

/** A week between two cycles comes with both. It counts as the newer one has it, which is read again more often. */
const createWeeksSelector = ({ getPages, getInterval }: SeriesSource) =>
  createSelector([getPages, getInterval, getSelectedCycleId, getCurrentCycleId], (pages, interval, selectedCycleId, currentCycleId) => {
    if (interval) return weeksOf(interval);
    // The start date identifies a week. This set holds those that the shown pages mention,
    // whichever page their figures are then taken from.
    const shown = new Set(
      keepShown(pages, selectedCycleId, currentCycleId)
        .flatMap(weeksOf)
        .map(({ startDate }) => startDate),
    );
    // Duplicates go before the filter, over all pages, as `uniqBy` keeps the first it meets and
    // newer pages come first. Say "now" has weeks A and B, and "before" has B and C. With "before"
    // selected the set is B and C, and the result is B as "now" has it, then C. Filtering the
    // pages first would give the B of "before".
    return uniqBy(pages.flatMap(weeksOf), ({ startDate }) => startDate).filter(({ startDate }) => shown.has(startDate));
  });

/**
 * Needs no memoizing, since it returns a stored record, or undefined when there is neither an
 * interval nor a page of the selected cycle.
 */
const createAggregatesSelector =
  ({ getPages, getInterval }: SeriesSource) =>
  (state: DmmRootState) =>
    getInterval(state) ?? findCycle(getPages(state), selectSelectedCycleId(state));

/**
 * Memoized because it builds an object: the same aggregates give the same object again. Both
 * amounts are undefined while there are no aggregates.
 */
const createWeekAmountsSelector = (source: SeriesSource) =>
  createSelector([createAggregatesSelector(source)], (aggregates) => ({
    averageIncomeAmountWeek: aggregates?.weekAggregatesDto?.averageIncomeAmountWeek,
    averageSpentAmountWeek: aggregates?.weekAggregatesDto?.averageSpentAmountWeek,
  }));

/** The days picked, else the selected cycle. */
export const selectAggregates = createAggregatesSelector(general);
/**
 * Building the selector on each call loses nothing here, as it is a plain function without a
 * cache.
 */
export const selectAggregatesByCategory = (state: DmmRootState, categoryId?: string) =>
  createAggregatesSelector(ofCategory(categoryId))(state);

export const selectDayAggregates = createDaysSelector(general);
/**
 * `createDaysSelector` starts with an empty cache, so calling it on every read would return a new
 * list every time.
 */
export const selectDayAggregatesByCategory = perArgument((categoryId?: string) => createDaysSelector(ofCategory(categoryId)));

export const selectWeekAggregates = createWeeksSelector(general);
export const selectWeekAggregatesByCategory = perArgument((categoryId?: string) => createWeeksSelector(ofCategory(categoryId)));

/** What a week brings and costs on average. */
export const selectWeekAggregatesAmounts = createWeekAmountsSelector(general);
export const selectWeekAggregatesAmountsByCategory = perArgument((categoryId?: string) =>
  createWeekAmountsSelector(ofCategory(categoryId)),
);

interface CategoryArgument {
  categoryId?: string;
}

/** The days that a chart shows: of one category when it is named. */
export const selectSeries = (state: DmmRootState, { categoryId }: CategoryArgument = {}): PaginatedAggregates | undefined =>
  categoryId ? getCategorySeries(state, categoryId) : getDaysAggregateModelV2(state);

/**
 * Looks at the loaded pages alone; a picked interval doesn't count.
 */
export const selectExistsAggregateInformation = (state: DmmRootState, argument?: CategoryArgument) =>
  findCycle(selectSeries(state, argument)?.aggregatesOutput ?? NONE, getSelectedCycleId(state)) !== undefined;
export const selectExistsIntervalAggregateInformation = (state: DmmRootState) => getIntervalAggregatesOutput(state) !== undefined;
/**
 * True for an interval of whichever category; the `categoryId` isn't compared.
 */
export const selectExistsIntervalAggregateByCategoryInformation = (state: DmmRootState) =>
  getIntervalAggregatesByCategoryOutput(state) !== undefined;

/** How far the data of the period that the chart shows has come. */
const getShownState = (state: DmmRootState, argument: CategoryArgument) => {
  const { categoryId } = argument;
  const mode = selectVisualizationMode(state, categoryId);
  const isMonths = mode === VisualizationMode.MONTHS6 || mode === VisualizationMode.MONTHS12;
  // Six and twelve months share one aggregate and so one request state; the other modes depend on
  // the paginated days. For months of category "x" this reads the entry of "x", and gives
  // undefined when there is none, which counts neither as loading nor as an error.
  if (!isMonths) return selectSeries(state, argument)?.requestState;
  return (categoryId ? getMultipleCycleAggregateByCategory(state).data[categoryId] : getMultipleCycleAggregate(state))?.requestState;
};

/**
 * A refresh counts as loading even when the shown data is there. The state of a further page,
 * `paginationRequestState`, isn't looked at.
 */
export const selectGraphLoading = (state: DmmRootState, argument: CategoryArgument = {}) =>
  getRefreshingDMM(state) || getShownState(state, argument) === RequestState.LOADING;
export const selectGraphError = (state: DmmRootState, argument: CategoryArgument = {}) =>
  getShownState(state, argument) === RequestState.ERROR;

/** Where the next page goes on. */
export const selectLastCycleIdFetched = (state: DmmRootState, argument?: CategoryArgument) =>
  selectSeries(state, argument)?.lastCycleIdFetched;
