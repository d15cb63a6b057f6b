import type { UnknownAction } from '@reduxjs/toolkit';
import { RequestState } from '#constants/RequestState.ts';
import { getAccountsFilteredSelected } from '#state/accounts/selectors.ts';
import { DMMActions } from '#state/actions.ts';
import { getRefreshingDMM, getSelectedCycleId } from '#state/base/selectors.ts';
import { getAllCycleIds } from '#state/cycles/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { selectExistsAggregateInformation, selectSeries } from '#state/graphs/seriesSelectors.ts';
import type { AggregatesRequest, IntervalDates } from '#state/graphs/types.ts';
import { selectIsInMonths, selectMissingPeriod } from './periodState.ts';

const { graphs } = DMMActions;
/** Cycles that are asked for at a time while the customer goes back. */
const PAGE = 2;
const FIRST_CYCLES = 3;

export const requestCycles = (state: DmmRootState, categoryId: string | undefined, page: AggregatesRequest): UnknownAction => {
  const request = { ...page, filterAccountIds: getAccountsFilteredSelected(state) };
  return categoryId
    ? graphs.getDaysAggregateByCategoryPaginatedRequest({ categoryId, ...request })
    : graphs.getAggregatePaginatedRequest(request);
};

export const requestPeriod = (
  state: DmmRootState,
  categoryId: string | undefined,
  { startDate, endDate }: IntervalDates,
): UnknownAction => {
  const request = { startDate, endDate, filterAccountIds: getAccountsFilteredSelected(state) };
  return categoryId
    ? graphs.getIntervalAggregatesByCategoryPaginatedRequest({ categoryId, ...request })
    : graphs.getIntervalAggregatesPaginatedRequest(request);
};

export const requestOlderCycles = (state: DmmRootState, categoryId?: string): UnknownAction =>
  requestCycles(state, categoryId, {
    lastCycleReturned: selectSeries(state, { categoryId })?.lastCycleIdFetched,
    numberOfCyclesRequested: PAGE,
  });

/** What is to be asked for next, so that the chart has its selected cycle and the days that the customer picked. */
export const findMissingRequest = (state: DmmRootState, categoryId?: string): UnknownAction | undefined => {
  const series = selectSeries(state, { categoryId });
  const isBusy = series?.requestState === RequestState.LOADING || series?.requestState === RequestState.ERROR;
  if (isBusy || getRefreshingDMM(state)) return undefined;

  const cycleIds = getAllCycleIds(state);
  const lastCycleReturned = series?.lastCycleIdFetched;
  const missing = cycleIds.indexOf(getSelectedCycleId(state)) - cycleIds.indexOf(lastCycleReturned ?? '');
  if (missing > 0 && !series?.isLastPage && !selectExistsAggregateInformation(state, { categoryId })) {
    const ofCategory = lastCycleReturned ? PAGE : Math.max(FIRST_CYCLES, missing + 1);
    return requestCycles(state, categoryId, { lastCycleReturned, numberOfCyclesRequested: categoryId ? ofCategory : missing });
  }
  const period = selectMissingPeriod(state, categoryId);
  return period && requestPeriod(state, categoryId, period);
};

/** Asks again for what the chart couldn't get. */
export const findRetryRequest = (state: DmmRootState, categoryId?: string): UnknownAction => {
  const filterAccountIds = getAccountsFilteredSelected(state);
  if (selectIsInMonths(state, categoryId)) {
    return categoryId
      ? graphs.getMultipleCyclesAggregateByCategoryRequest({ categoryId, filterAccountIds })
      : graphs.getMultipleCyclesAggregateRequest({ filterAccountIds });
  }
  const period = selectMissingPeriod(state, categoryId);
  if (period) return requestPeriod(state, categoryId, period);

  const series = selectSeries(state, { categoryId });
  if (categoryId) return requestCycles(state, categoryId, { lastCycleReturned: series?.lastCycleIdFetched });
  const { numberOfCyclesRequested, lastCycleIdFetched } = series?.errorInformation ?? {};
  return requestCycles(state, categoryId, {
    lastCycleReturned: lastCycleIdFetched,
    numberOfCyclesRequested: numberOfCyclesRequested || FIRST_CYCLES,
  });
};
