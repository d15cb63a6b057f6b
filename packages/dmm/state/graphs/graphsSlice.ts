/*
 * Keeps the aggregates that the graphs are drawn from: paged series of cycles, days picked by the
 * customer, days of single cycles and multi-month totals, for the whole account and per category.
 * A request marks its model as loading, and for a category it also creates the entry; the answer
 * then fills it and the failure marks it. Answers to the paged requests of a category are dropped
 * when its entry is gone, so the request has to come first. Figures for picked days live beside
 * the series but report progress through the request states of that series. Reloading the
 * dashboard or filtering accounts resets all but the picked days.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { orderBy, pick, union } from 'es-toolkit';
import { RequestState } from '#constants/RequestState.ts';
import type { AccountFilterRequest } from '../accounts/types.ts';
import { clearAfterFilteringAccounts, getDmmRequest, resetSelectionGraph } from '../globalActions.ts';
import { unchanged } from '../unchanged.ts';
import { graphsInitialState, newCategoryDays, newCategoryMultipleCycles, newCategorySeries } from './graphsInitialState.ts';
import type {
  AggregatesOutput,
  AggregatesPage,
  AggregatesRequest,
  CategoryAggregatesRequest,
  CategoryAggregatesSuccess,
  CategoryIntervalRequest,
  CategoryIntervalSuccess,
  CategoryMultipleCyclesSuccess,
  CategoryRequest,
  ChartPoint,
  CycleAndCategoryDaysSuccess,
  CycleAndCategoryRequest,
  CycleDaysSuccess,
  CycleRequest,
  FailedPage,
  GraphsState,
  IntervalAggregate,
  IntervalDates,
  IntervalRequest,
  MultipleCycleAggregate,
  PaginatedAggregates,
} from './types.ts';

/**
 * Sets both states together. The model may be undefined because callers look categories up by id,
 * and an answer can arrive after the entry was cleared; then nothing happens.
 */
const setRequestStates = (
  model: Pick<PaginatedAggregates, 'requestState' | 'paginationRequestState'> | undefined,
  requestState: RequestState,
) => {
  if (model) Object.assign(model, { requestState, paginationRequestState: requestState });
};

/**
 * Success also empties the error left by an earlier failure, so an old message does not outlive
 * it.
 */
const markLoaded = (series: PaginatedAggregates | undefined) => {
  setRequestStates(series, RequestState.SUCCESS);
  if (series) series.errorInformation = {};
};

/**
 * The date by which cycles are sorted and compared: the first day, else the start of the first
 * week. Without either it is an empty string, which sorts last in descending order and counts as
 * false in the checks of mergePage.
 */
const firstDate = ({ dayAggregatesDto, weekAggregatesDto }: AggregatesOutput) =>
  dayAggregatesDto?.days?.[0]?.date ?? weekAggregatesDto?.weeks?.[0]?.startDate ?? '';

/** Takes a page into the series, the newest cycle first. The next page goes on after the oldest. */
const mergePage = (series: PaginatedAggregates | undefined, page: AggregatesPage) => {
  if (!series) return;
  const newer = page.aggregatesOutputDtos;
  // Later entries of a Map win, so for a cycle that is both held and in the page, the page's
  // version stays. Each cycle id thus occurs once.
  const cycles = new Map([...series.aggregatesOutput, ...newer].map((cycle) => [cycle.cycleId, cycle]));
  series.aggregatesOutput = orderBy([...cycles.values()], [firstDate], ['desc']);
  // A cycle can come without days.
  const oldestId = series.aggregatesOutput.findLast(firstDate)?.cycleId;
  // Move on only if the page reaches the oldest dated cycle, or has no dates at all. With c4 to c1
  // held, a fresh page of c4 and c3 leaves the id at c1; taking c3 instead would load c2 and c1
  // again. A page with c1 in it, or an undated one, does set the id.
  if (!newer.some(firstDate) || newer.some(({ cycleId }) => cycleId === oldestId)) {
    // An empty page has nothing after it, so it ends the series even when the flag says otherwise.
    series.isLastPage = page.isLastPage || newer.length === 0;
    series.lastCycleIdFetched = page.lastCycleReturned;
  }
  markLoaded(series);
};

/**
 * Points with x of 6 and 7 come out as 7, 6, which is the order the chart's points are held in.
 */
const highestFirst = (points: ChartPoint[]) => orderBy(points, ['x'], ['desc']);

const INTERVAL_FIELDS = ['dayAggregatesDto', 'weekAggregatesDto', 'monthAggregatesDto', 'incomeAmount', 'spentAmount'] as const;

/** What is loaded anew with the dashboard; the days that the customer picked stay. */
const clearFigures = (state: GraphsState): GraphsState => ({
  ...graphsInitialState,
  ...pick(state, ['intervalAggregateModel', 'intervalAggregateByCategoryModel', 'intervalsDate']),
});

/**
 * Changes the draft and returns nothing, unlike clearFigures, which returns a whole new state.
 * Immer allows one or the other in a reducer, not both.
 */
const clearIntervals = (state: GraphsState) => {
  delete state.intervalAggregateModel;
  delete state.intervalAggregateByCategoryModel;
  delete state.intervalsDate;
};

export const graphsSlice = createSlice({
  name: '@@business-app/dmm/graphs',
  initialState: graphsInitialState,
  reducers: {
    getDaysAggregateRequest: ({ daysAggregateModel }) => {
      daysAggregateModel.requestState = RequestState.LOADING;
    },

    getAggregatePaginatedRequest: (state, _action: PayloadAction<AggregatesRequest>) =>
      setRequestStates(state.daysAggregateModelV2, RequestState.LOADING),
    getAggregatePaginatedSuccess: (state, { payload }: PayloadAction<AggregatesPage>) => mergePage(state.daysAggregateModelV2, payload),
    // The pages already loaded stay; only the error and the states change.
    getAggregatePaginatedFailure: ({ daysAggregateModelV2 }, { payload }: PayloadAction<FailedPage>) => {
      daysAggregateModelV2.errorInformation = payload;
      setRequestStates(daysAggregateModelV2, RequestState.ERROR);
    },

    // Picked days have no request state of their own and borrow that of the paged series. The
    // pagination state is left as it is, since no further page is being read.
    getIntervalAggregatesPaginatedRequest: ({ daysAggregateModelV2 }, _action: PayloadAction<IntervalRequest>) => {
      daysAggregateModelV2.requestState = RequestState.LOADING;
    },
    getIntervalAggregatesPaginatedSuccess: (state, { payload }: PayloadAction<IntervalAggregate>) => {
      // The customer can have cleared the days meanwhile.
      if (state.intervalsDate) state.intervalAggregateModel = pick(payload, [...INTERVAL_FIELDS, 'categoryAggregates']);
      // Runs even when the answer was dropped, or the series would stay in loading after the
      // customer cleared the days.
      markLoaded(state.daysAggregateModelV2);
    },
    getIntervalAggregatesPaginatedFailure: ({ daysAggregateModelV2 }, { payload }: PayloadAction<FailedPage>) => {
      daysAggregateModelV2.errorInformation = payload;
      setRequestStates(daysAggregateModelV2, RequestState.ERROR);
    },
    getIntervalAggregatesPaginatedClear: clearIntervals,
    setIntervalsDate: (state, { payload }: PayloadAction<{ intervalsDate: IntervalDates }>) => {
      // Figures of the earlier dates go first, so that they are not shown under the new ones while
      // the answer is on its way.
      clearIntervals(state);
      state.intervalsDate = payload.intervalsDate;
    },

    getIntervalAggregatesByCategoryPaginatedRequest: (state, { payload }: PayloadAction<CategoryIntervalRequest>) =>
      setRequestStates(state.daysAggregateByCategoryModelV2.data[payload.categoryId], RequestState.LOADING),
    getIntervalAggregatesByCategoryPaginatedSuccess: (state, { payload }: PayloadAction<CategoryIntervalSuccess>) => {
      const { categoryId, response } = payload;
      // There is one slot for all categories, so the id is stored with the figures to tell whose
      // they are.
      if (state.intervalsDate) state.intervalAggregateByCategoryModel = { ...pick(response, INTERVAL_FIELDS), categoryId };
      markLoaded(state.daysAggregateByCategoryModelV2.data[categoryId]);
    },
    getIntervalAggregatesByCategoryPaginatedFailure: (state, { payload }: PayloadAction<{ categoryId: string }>) =>
      setRequestStates(state.daysAggregateByCategoryModelV2.data[payload.categoryId], RequestState.ERROR),
    // Takes away only the figures of the category; the picked dates and the figures of the whole
    // dashboard remain.
    getIntervalAggregatesByCategoryPaginatedClear: (state) => {
      delete state.intervalAggregateByCategoryModel;
    },

    getDaysAggregateByCategoryPaginatedRequest: (
      { daysAggregateByCategoryModelV2: series },
      { payload: { categoryId } }: PayloadAction<CategoryAggregatesRequest>,
    ) => {
      series.ids = union(series.ids, [categoryId]);
      const held = series.data[categoryId];
      // Held pages stay visible while more are read. A new category gets the shared constant,
      // which later reducers change only as a draft, so the constant itself stays empty.
      if (held) setRequestStates(held, RequestState.LOADING);
      else series.data[categoryId] = newCategorySeries;
    },
    getDaysAggregateByCategoryPaginatedSuccess: (state, { payload }: PayloadAction<CategoryAggregatesSuccess>) =>
      mergePage(state.daysAggregateByCategoryModelV2.data[payload.categoryId], payload.response),
    getDaysAggregateByCategoryPaginatedFailure: (state, { payload }: PayloadAction<{ categoryId: string }>) =>
      setRequestStates(state.daysAggregateByCategoryModelV2.data[payload.categoryId], RequestState.ERROR),

    getDaysAggregateByCycleRequest: unchanged<CycleRequest | undefined>(),
    getDaysAggregateByCycleSuccess: ({ daysAggregateModel }, { payload }: PayloadAction<CycleDaysSuccess>) => {
      const { cycleId, response } = payload;
      const index = daysAggregateModel.cyclesAggregate.findIndex((cycle) => cycle.cycleId === cycleId);
      if (index === -1) return;
      // The answer can bring any number of cycles; they take the place of the one that was read
      // again.
      daysAggregateModel.cyclesAggregate.splice(index, 1, ...response.cycles);

      const { daysAggregate } = daysAggregateModel;
      daysAggregate.days = daysAggregate.days.filter((day) => day.cycleId !== cycleId);
      const otherPoints = daysAggregate.graph.chartPoint.filter((point) => point.cycleId !== cycleId);
      // The lengths differ only if the chart had points of this cycle. If it had none, the new
      // points are left out as well.
      if (otherPoints.length < daysAggregate.graph.chartPoint.length) {
        daysAggregate.graph.chartPoint = [...otherPoints, ...highestFirst(response.graph.chartPoint)];
      }
      daysAggregateModel.lastCycleIdFetched = cycleId;
      setRequestStates(daysAggregateModel, RequestState.SUCCESS);
    },
    getDaysAggregateByCycleFailure: unchanged(),

    getDaysAggregateByCycleAndCategoryRequest: (state, { payload }: PayloadAction<CycleAndCategoryRequest>) => {
      state.daysAggregateByCategoryModel.data[payload.categoryId] ??= newCategoryDays;
    },
    getDaysAggregateByCycleAndCategorySuccess: (state, { payload }: PayloadAction<CycleAndCategoryDaysSuccess>) => {
      const { categoryId, cycleId, response } = payload;
      const model = state.daysAggregateByCategoryModel.data[categoryId];
      // Only a cycle whose days are already held for the category is refreshed; other answers
      // leave the entry untouched.
      if (!model?.days.some((day) => day.cycleId === cycleId)) return;

      const points = model.graph.chartPoint;
      // Remembers where the cycle's points begin, so the new ones go to the same place. For c3,
      // c2, c2, c1 this is 1: c3 is kept before it, the new points follow, and the rest is
      // filtered down to c1.
      const first = points.findIndex((point) => point.cycleId === cycleId);
      if (first !== -1) {
        model.graph.chartPoint = [
          ...points.slice(0, first),
          ...highestFirst(response.graph.chartPoint),
          ...points.slice(first).filter((point) => point.cycleId !== cycleId),
        ];
      }
      setRequestStates(model, RequestState.SUCCESS);
    },
    getDaysAggregateByCycleAndCategoryFailure: unchanged(),

    getMultipleCyclesAggregateRequest: ({ multipleCycleAggregate }, _action: PayloadAction<AccountFilterRequest>) => {
      multipleCycleAggregate.requestState = RequestState.LOADING;
    },
    getMultipleCyclesAggregateSuccess: (state, { payload }: PayloadAction<MultipleCycleAggregate>) => {
      state.multipleCycleAggregate = {
        multipleCycleAggregate: pick(payload, ['sixMonthsGraph', 'twelveMonthsGraph', 'cyclesAggregates']),
        requestState: RequestState.SUCCESS,
      };
    },
    getMultipleCyclesAggregateFailure: ({ multipleCycleAggregate }) => {
      multipleCycleAggregate.requestState = RequestState.ERROR;
    },

    getMultipleCyclesAggregateByCategoryRequest: (
      { multipleCycleAggregateByCategory: aggregates },
      { payload: { categoryId } }: PayloadAction<CategoryRequest>,
    ) => {
      aggregates.ids = union(aggregates.ids, [categoryId]);
      // Spreads the held months, or the empty ones on the first request, so the old figures stay
      // on display until the answer comes.
      aggregates.data[categoryId] = { ...(aggregates.data[categoryId] ?? newCategoryMultipleCycles), requestState: RequestState.LOADING };
    },
    getMultipleCyclesAggregateByCategorySuccess: (state, { payload }: PayloadAction<CategoryMultipleCyclesSuccess>) => {
      state.multipleCycleAggregateByCategory.data[payload.categoryId] = {
        ...payload.multipleAggregate,
        requestState: RequestState.SUCCESS,
      };
    },
    /** With the category's id. */
    getMultipleCyclesAggregateByCategoryFailure: (state, { payload }: PayloadAction<string>) => {
      const aggregate = state.multipleCycleAggregateByCategory.data[payload];
      if (aggregate) aggregate.requestState = RequestState.ERROR;
    },
  },
  // These actions come from outside the slice. The first two load the dashboard anew and keep the
  // picked days; a reset of the selection drops just those.
  extraReducers: (builder) => {
    builder
      .addCase(getDmmRequest, clearFigures)
      .addCase(clearAfterFilteringAccounts, clearFigures)
      .addCase(resetSelectionGraph, clearIntervals);
  },
});
