/*
 * Works out which bar of the chart is selected, and from it the cycles and categories to show next
 * to the chart. The view mode decides the source: points of six or twelve months, or the days or
 * weeks of the series. The selected index is then applied to that same list, so a bar and its
 * categories match only while both are read in the same order. With no bar selected the selectors
 * fall back to the whole period, and the general tab of the dashboard ignores the bar altogether.
 */
import { createSelector } from '@reduxjs/toolkit';
import { compact, difference, union } from 'es-toolkit';
import { NON_EXPENSES_CATEGORIES_AND_UNCATEGORIZED } from '#constants/categoryIds.ts';
import { VisualizationMode } from '#constants/VisualizationMode.ts';
import { DashboardTabsEnum } from '#enums/DashboardTabsEnum.ts';
import { getClosedCycleIndexes } from '#utilities/getClosedCycleIndexes.ts';
import {
  getDashboardTabSelected,
  getDetailsViewVisualizationMode,
  getIsWeeklyViewVisualizationMode,
  getSelectedChartPointIndex,
  getSelectedCycleId,
  selectHasChartPointSelected,
  selectSelectedCycleId,
  selectVisualizationMode,
} from '../base/selectors.ts';
import { getCategoriesDefinitions } from '../categories/selectors.ts';
import { createListSelector } from '../createListSelector.ts';
import { selectCategoriesOfCycle } from '../cycles/selectors.ts';
import type { CategoryAggregate } from '../cycles/types.ts';
import type { DmmRootState } from '../DmmRootState.ts';
import { NONE } from '../none.ts';
import { perArgument } from '../perArgument.ts';
import {
  getAggregatesOutput,
  getChartPoint,
  getDaysAggregate,
  getIntervalAggregatesOutput,
  getMonths12Categories,
  getMonths12Points,
  getMonths6Categories,
  getMonths6Points,
  getMultipleCycleAggregate,
} from './selectors.ts';
import {
  selectDayAggregates,
  selectDayAggregatesByCategory,
  selectWeekAggregates,
  selectWeekAggregatesByCategory,
} from './seriesSelectors.ts';
import type { ChartPoint, DayAggregate, WeekAggregate } from './types.ts';

/** The bars of the chart of one cycle or more, by week or by day. */
export const selectBars = (state: DmmRootState, categoryId?: string): (DayAggregate | WeekAggregate)[] => {
  const isWeekly = getIsWeeklyViewVisualizationMode(state);
  // A missing category id means the whole account, and so does an empty one.
  if (categoryId) return isWeekly ? selectWeekAggregatesByCategory(state, categoryId) : selectDayAggregatesByCategory(state, categoryId);
  return isWeekly ? selectWeekAggregates(state) : selectDayAggregates(state);
};

const getSelectedBar = (state: DmmRootState, categoryId?: string): ChartPoint | DayAggregate | WeekAggregate | undefined => {
  // With no selection the index can be -1, which finds nothing in an array, so the result is
  // undefined and not the last bar.
  const index = getSelectedChartPointIndex(state);
  const mode = selectVisualizationMode(state, categoryId);
  // The month modes read the points of the whole account even when a category id is given; the id
  // matters only for the mode and for days and weeks.
  if (mode === VisualizationMode.MONTHS6) return getMonths6Points(state)[index];
  if (mode === VisualizationMode.MONTHS12) return getMonths12Points(state)[index];
  return selectBars(state, categoryId)[index];
};

/**
 * Points without a cycle id are left out, so the result can be shorter than the list of bars.
 */
const toCycleIds = (points: { cycleId?: string }[]) => compact(points.map(({ cycleId }) => cycleId));

/** The cycles that the selected bar touches; nothing while none is selected. */
export const selectCycleIdsFromChart = perArgument((categoryId?: string) =>
  createListSelector(
    [(state) => getSelectedBar(state, categoryId)],
    (bar) => bar && toCycleIds('impactedCycles' in bar ? bar.impactedCycles : [bar]),
  ),
);

/** The categories behind the chart: of the selected bar, else of the whole period. */
export const selectBaseCategoriesForChart = (state: DmmRootState, mode: VisualizationMode): CategoryAggregate[] => {
  const index = getSelectedChartPointIndex(state);
  const isSelected = selectHasChartPointSelected(state);
  if (mode === VisualizationMode.MONTHS6 || mode === VisualizationMode.MONTHS12) {
    if (!isSelected) return mode === VisualizationMode.MONTHS6 ? getMonths6Categories(state) : getMonths12Categories(state);
    // The index of the chosen month point is used on the cycle totals, which therefore have to be
    // in the same order as the points.
    return getMultipleCycleAggregate(state).multipleCycleAggregate.cyclesAggregates[index]?.categories ?? NONE;
  }
  if (isSelected) return selectBars(state)[index]?.categories ?? NONE;

  const interval = getIntervalAggregatesOutput(state);
  // Once picked days have figures, the cycle is no longer looked at, even if those figures carry
  // no categories.
  if (interval) return interval.categoryAggregates ?? NONE;
  const cycleId = selectSelectedCycleId(state);
  return getAggregatesOutput(state).find((cycle) => cycle.cycleId === cycleId)?.cycleAggregate?.categories ?? NONE;
};

/** The cycles that the details refer to. */
export const selectSelectedCycleIdDetails = createListSelector(
  [
    getDashboardTabSelected,
    getDetailsViewVisualizationMode,
    getMonths6Points,
    getMonths12Points,
    selectSelectedCycleId,
    (state: DmmRootState) => selectCycleIdsFromChart(state),
  ],
  (tab, mode, sixMonths, twelveMonths, selectedCycleId, barCycleIds) => {
    // The order of these checks matters. The general tab comes first because a bar may still be
    // selected from the details; then a selected bar beats the period, and only without one do all
    // months of the mode count.
    if (tab === DashboardTabsEnum.GeneralView) return [selectedCycleId];
    if (barCycleIds) return barCycleIds;
    if (mode === VisualizationMode.MONTHS6) return toCycleIds(sixMonths);
    return mode === VisualizationMode.MONTHS12 ? toCycleIds(twelveMonths) : [selectedCycleId];
  },
);

/**
 * The month's point supplies only the cycle id; the categories come from the cycles' own state,
 * not from the graph.
 */
const getCategoriesOfMonth = (state: DmmRootState, months: ChartPoint[]) =>
  selectCategoriesOfCycle(state, months[getSelectedChartPointIndex(state)]?.cycleId ?? '');

export const selectMonths6PointCategories = (state: DmmRootState) => getCategoriesOfMonth(state, getMonths6Points(state));
export const selectMonths12PointCategories = (state: DmmRootState) => getCategoriesOfMonth(state, getMonths12Points(state));

export const selectClosedCyclePointCategories = (state: DmmRootState) => {
  const cycleId = getSelectedCycleId(state);
  // The filter has to run before the index is applied, because the index counts within the
  // selected cycle and not through the whole series. An index past its last day gives undefined.
  return selectDayAggregates(state).filter((day) => day.cycleId === cycleId)[getSelectedChartPointIndex(state)]?.categories;
};

/** No bar stands for days to come. */
export const selectIsChartPointMarkTypeFuture = (_state: DmmRootState): boolean => false;
export const selectDailyCategories = (state: DmmRootState): CategoryAggregate[] =>
  (selectIsChartPointMarkTypeFuture(state) && getDaysAggregate(state)[getSelectedChartPointIndex(state)]?.categories) || NONE;

/**
 * Holds one selector for each mode, looked up by selectCategoriesList when a bar is selected.
 */
const categoriesOfBar = {
  [VisualizationMode.DAILY]: selectDailyCategories,
  [VisualizationMode.CLOSED_CYCLE]: selectClosedCyclePointCategories,
  [VisualizationMode.MONTHS6]: selectMonths6PointCategories,
  [VisualizationMode.MONTHS12]: selectMonths12PointCategories,
};

const getCategoriesOfPeriod = (state: DmmRootState): CategoryAggregate[] => {
  const mode = getDetailsViewVisualizationMode(state);
  if (mode === VisualizationMode.MONTHS6) return getMonths6Categories(state);
  // Daily and closed-cycle views both cover a single cycle, so they share the categories of the
  // selected one.
  return mode === VisualizationMode.MONTHS12 ? getMonths12Categories(state) : selectCategoriesOfCycle(state, selectSelectedCycleId(state));
};

export const selectCategoriesList = (state: DmmRootState): CategoryAggregate[] => {
  if (getDashboardTabSelected(state) === DashboardTabsEnum.GeneralView) {
    return selectCategoriesOfCycle(state, selectSelectedCycleId(state));
  }
  if (!selectHasChartPointSelected(state)) return getCategoriesOfPeriod(state);
  // A bar that has no categories, or an index without a bar, ends as NONE, so callers get a list
  // in either case.
  return categoriesOfBar[getDetailsViewVisualizationMode(state)](state) ?? NONE;
};

/** The categories of expenses: those of the period in the service's order, then the others. */
export const selectDetailsViewCategoryIdsSorted = createListSelector(
  [getCategoriesOfPeriod, getCategoriesDefinitions],
  (categories, definitions) => {
    // The union keeps the first place of each id. With 21 in the period and 10, 21, 9, 27 defined,
    // it gives 21, 10, 9, 27; taking out 21 and 27, which are not expenses, leaves 10, 9.
    const categoryIds = union(
      categories.map(({ id }) => id),
      definitions.ids,
    );
    return difference(categoryIds, NON_EXPENSES_CATEGORIES_AND_UNCATEGORIZED);
  },
);

export const selectClosedSelectedCycleIndexes = createSelector([getChartPoint, selectSelectedCycleId], getClosedCycleIndexes);
