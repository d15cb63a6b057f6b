/*
 * Holds the empty values from which the graph state is built. The state as a whole starts idle,
 * since nothing has been asked for yet, while the entry of a single category starts as loading,
 * because the slice adds it at the moment of its request. One empty graph object is shared by
 * several models, so it may be changed only through the drafts that the reducers get, not
 * directly.
 */
import { GraphScale } from '#constants/GraphScale.ts';
import { RequestState } from '#constants/RequestState.ts';
import type {
  CategoryDaysModel,
  CategoryMultipleCycleAggregate,
  DmmGraph,
  GraphsState,
  MonthsGraph,
  PaginatedAggregates,
} from './types.ts';

const emptyGraph: DmmGraph = {
  scrollTo: 0,
  chartPoint: [],
  hasZeroHorizontalBar: false,
  verticalBar: [],
  scaleFunction: GraphScale.LINEAR_SCALE,
};

const emptyMonthsGraph: MonthsGraph = {
  graph: emptyGraph,
  monthsGraphAggregate: { spentAmount: 0, currency: '', categories: [], average: 0 },
};

const emptyMultipleCycles = { sixMonthsGraph: emptyMonthsGraph, twelveMonthsGraph: emptyMonthsGraph, cyclesAggregates: [] };

const loading = { requestState: RequestState.LOADING, paginationRequestState: RequestState.LOADING };
const idle = { requestState: RequestState.IDLE, paginationRequestState: RequestState.IDLE };

// What a category starts with when it is first asked for.
export const newCategorySeries: PaginatedAggregates = { aggregatesOutput: [], isLastPage: false, ...loading };
export const newCategoryMultipleCycles: CategoryMultipleCycleAggregate = { ...emptyMultipleCycles, requestState: RequestState.LOADING };
/**
 * The slice puts this in only where a category has no entry, so a repeated request keeps the days
 * already held.
 */
export const newCategoryDays: CategoryDaysModel = {
  days: [],
  graph: emptyGraph,
  averageSpentAmount: 0,
  lastCycleIdFetched: '',
  ...loading,
};

export const graphsInitialState: GraphsState = {
  daysAggregateModel: { daysAggregate: { days: [], graph: emptyGraph }, cyclesAggregate: [], lastCycleIdFetched: '', ...idle },
  daysAggregateModelV2: { aggregatesOutput: [], isLastPage: false, ...idle },
  daysAggregateByCategoryModelV2: { ids: [], data: {} },
  daysAggregateByCategoryModel: { data: {} },
  multipleCycleAggregate: { multipleCycleAggregate: emptyMultipleCycles, requestState: RequestState.IDLE },
  multipleCycleAggregateByCategory: { ids: [], data: {} },
};
