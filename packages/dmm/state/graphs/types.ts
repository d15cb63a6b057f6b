import type { RequestState } from '#constants/RequestState.ts';
import type { AccountFilterRequest } from '../accounts/types.ts';
import type { CycleAggregate } from '../cycles/types.ts';
import type {
  AggregatesOutput,
  AggregatesPage,
  DayAggregate,
  DmmGraph,
  IntervalAggregate,
  MultipleCycleAggregate,
} from '#service/replies/cycles.ts';

export type {
  DayAggregate,
  WeekAggregate,
  AggregatesOutput,
  AggregatesPage,
  IntervalAggregate,
  ChartPoint,
  DmmGraph,
  MonthsGraph,
  MultipleCycleAggregate,
} from '#service/replies/cycles.ts';

/** The page whose request failed. */
export interface FailedPage {
  numberOfCyclesRequested?: number;
  lastCycleIdFetched?: string;
}

/** A series that is loaded page by page, back in time. */
export interface PaginatedAggregates {
  /** One record a cycle. */
  aggregatesOutput: AggregatesOutput[];
  requestState: RequestState;
  paginationRequestState: RequestState;
  isLastPage: boolean;
  /** The cycle after which the next page goes on; absent before the first page. */
  lastCycleIdFetched?: string;
  /** Empty after a success. */
  errorInformation?: FailedPage;
}

type IntervalFields = Omit<IntervalAggregate, 'categoryAggregates'>;
export type CategoryIntervalAggregate = IntervalFields & { categoryId: string };

export interface IntervalDates {
  startDate: string;
  endDate: string;
}

export type CategoryMultipleCycleAggregate = MultipleCycleAggregate & { requestState: RequestState };

/** The series of days that came before the paginated one. */
export interface DaysAggregateModel {
  daysAggregate: { days: DayAggregate[]; graph: DmmGraph };
  cyclesAggregate: CycleAggregate[];
  requestState: RequestState;
  paginationRequestState: RequestState;
  lastCycleIdFetched: string;
  errorInformation?: FailedPage;
}

export interface CategoryDaysModel {
  days: DayAggregate[];
  graph: DmmGraph;
  averageSpentAmount: number;
  requestState: RequestState;
  paginationRequestState: RequestState;
  lastCycleIdFetched: string;
}

export type AggregatesRequest = AccountFilterRequest & { lastCycleReturned?: string; numberOfCyclesRequested?: number };
export type CategoryRequest = AccountFilterRequest & { categoryId: string };
export type CategoryAggregatesRequest = AggregatesRequest & CategoryRequest;
export type IntervalRequest = AccountFilterRequest & IntervalDates;
export type CategoryIntervalRequest = IntervalRequest & CategoryRequest;
export type CycleRequest = AccountFilterRequest & { cycleId: string };
export type CycleAndCategoryRequest = CycleRequest & CategoryRequest;

export interface CategoryAggregatesSuccess {
  categoryId: string;
  response: AggregatesPage;
}

export interface CategoryIntervalSuccess {
  categoryId: string;
  response: IntervalFields;
}

export interface CycleDaysSuccess {
  cycleId: string;
  response: { graph: DmmGraph; cycles: CycleAggregate[] };
}

export interface CycleAndCategoryDaysSuccess {
  categoryId: string;
  cycleId: string;
  response: { graph: DmmGraph };
}

export interface CategoryMultipleCyclesSuccess {
  categoryId: string;
  multipleAggregate: MultipleCycleAggregate;
}

/** What was asked for each category, in the order of the first request. */
interface ByCategory<Entry> {
  ids: string[];
  data: Record<string, Entry>;
}

export interface GraphsState {
  daysAggregateModel: DaysAggregateModel;
  daysAggregateModelV2: PaginatedAggregates;
  daysAggregateByCategoryModelV2: ByCategory<PaginatedAggregates>;
  daysAggregateByCategoryModel: { data: Record<string, CategoryDaysModel> };
  multipleCycleAggregate: { multipleCycleAggregate: MultipleCycleAggregate; requestState: RequestState };
  multipleCycleAggregateByCategory: ByCategory<CategoryMultipleCycleAggregate>;
  /** The three of the interval are absent while none is chosen. */
  intervalAggregateModel?: IntervalAggregate;
  intervalAggregateByCategoryModel?: CategoryIntervalAggregate;
  intervalsDate?: IntervalDates;
}
