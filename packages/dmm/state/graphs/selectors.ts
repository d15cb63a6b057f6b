/*
 * Reads the graphs branch of the dmm state for charts and for the selectors built on top. The
 * readers go through `selectGraphsEntireState` and hand out what the store holds, so a result
 * keeps its identity until a reducer replaces it and needs no memoizing. An older day model, its
 * paginated V2 counterpart, the months and the picked interval sit side by side, each with its own
 * shape.
 */
import type { CategoryAggregate } from '../cycles/types.ts';
import type { DmmRootState } from '../DmmRootState.ts';
import { NONE } from '../none.ts';
import type { MonthsGraph, MultipleCycleAggregate } from './types.ts';

export const selectGraphsEntireState = ({ appState }: DmmRootState) => appState.dmm.graphs;
export const getDaysAggregateModel = (state: DmmRootState) => selectGraphsEntireState(state).daysAggregateModel;
export const getDaysAggregateModelV2 = (state: DmmRootState) => selectGraphsEntireState(state).daysAggregateModelV2;
export const getMultipleCycleAggregate = (state: DmmRootState) => selectGraphsEntireState(state).multipleCycleAggregate;
export const getMultipleCycleAggregateByCategory = (state: DmmRootState) => selectGraphsEntireState(state).multipleCycleAggregateByCategory;
/** Of the latest cycles; of one category when it is named. */
export const selectMultipleCycles = (state: DmmRootState, categoryId?: string): MultipleCycleAggregate | undefined =>
  categoryId ? getMultipleCycleAggregateByCategory(state).data[categoryId] : getMultipleCycleAggregate(state).multipleCycleAggregate;
export const getDaysAggregateByCategoryModelV2 = (state: DmmRootState) => selectGraphsEntireState(state).daysAggregateByCategoryModelV2;
/**
 * Answers with the paginated V2 records. The state field of this very name holds
 * `CategoryDaysModel` entries, another shape, and isn't read here.
 */
export const getDaysAggregateByCategoryModel = getDaysAggregateByCategoryModelV2;

/**
 * The outer `multipleCycleAggregate` pairs the data with its request state and the inner one is
 * the data, hence the name twice.
 */
const getSixMonths = (state: DmmRootState) => getMultipleCycleAggregate(state).multipleCycleAggregate.sixMonthsGraph;
const getTwelveMonths = (state: DmmRootState) => getMultipleCycleAggregate(state).multipleCycleAggregate.twelveMonthsGraph;

export const getMonths6Points = (state: DmmRootState) => getSixMonths(state).graph.chartPoint;
export const getMonths12Points = (state: DmmRootState) => getTwelveMonths(state).graph.chartPoint;

/**
 * Categories can be missing; the shared `NONE` then gives the same list on each call, where a
 * fresh `[]` would look like a change.
 */
const getCategories = ({ monthsGraphAggregate }: MonthsGraph): CategoryAggregate[] => monthsGraphAggregate.categories ?? NONE;
export const getMonths6Categories = (state: DmmRootState) => getCategories(getSixMonths(state));
export const getMonths12Categories = (state: DmmRootState) => getCategories(getTwelveMonths(state));
/** Of a month's spending. */
export const getMonths12Average = (state: DmmRootState) => getTwelveMonths(state).monthsGraphAggregate.average;

/**
 * From the older model, which keeps its days in one flat list; V2 keeps them inside the record of
 * each cycle.
 */
export const getDaysAggregate = (state: DmmRootState) => getDaysAggregateModel(state).daysAggregate.days;
export const getChartPoint = (state: DmmRootState) => getDaysAggregateModel(state).daysAggregate.graph.chartPoint;
export const getAggregatesOutput = (state: DmmRootState) => getDaysAggregateModelV2(state).aggregatesOutput;

// Absent while no days are picked.
export const getIntervalAggregatesOutput = (state: DmmRootState) => selectGraphsEntireState(state).intervalAggregateModel;
/**
 * Room for one category at a time, named by its `categoryId`, which a reader has to compare before
 * using the data.
 */
export const getIntervalAggregatesByCategoryOutput = (state: DmmRootState) =>
  selectGraphsEntireState(state).intervalAggregateByCategoryModel;
export const getIntervalsDate = (state: DmmRootState) => selectGraphsEntireState(state).intervalsDate;
