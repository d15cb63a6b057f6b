import type { UnknownAction } from '@reduxjs/toolkit';
import type { Worker } from '@vantor/core/effects';
import { compact, intersection, uniq } from 'es-toolkit';
import { put } from 'redux-saga/effects';
import { select } from '#effects/select.ts';
import { getAccountsFilteredSelected } from '#state/accounts/selectors.ts';
import { DMMActions } from '#state/actions.ts';
import { getCurrentCycleId } from '#state/base/selectors.ts';
import { getAllCycleIds } from '#state/cycles/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { selectGraphsEntireState } from '#state/graphs/selectors.ts';
import { getTransactionCategoryId } from '#state/transactions/getTransactionCategoryId.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';

const { base, cycles, graphs, transactions } = DMMActions;

const toRequests = (state: DmmRootState, counted: DmmTransaction[]): UnknownAction[] => {
  const accountIds = getAccountsFilteredSelected(state);
  const filter = accountIds.length > 0 ? { filterAccountIds: accountIds } : {};
  const allCycleIds = getAllCycleIds(state);
  const cycleIds = intersection(allCycleIds, compact(counted.map(({ cycleId }) => cycleId)));
  const numberOfCyclesRequested = allCycleIds.indexOf(cycleIds.at(-1) ?? '') + 1;
  const categoryIds = uniq(compact(counted.map(getTransactionCategoryId)));
  const { daysAggregateByCategoryModelV2: days, multipleCycleAggregateByCategory: months } = selectGraphsEntireState(state);
  if (cycleIds.length === 0) return [];
  return [
    cycles.getCyclesAggregateRequest(filter),
    graphs.getAggregatePaginatedRequest({ numberOfCyclesRequested, ...filter }),
    graphs.getMultipleCyclesAggregateRequest(filter),
    ...intersection(days.ids, categoryIds).map((categoryId) =>
      graphs.getDaysAggregateByCategoryPaginatedRequest({ categoryId, numberOfCyclesRequested, ...filter }),
    ),
    ...intersection(months.ids, categoryIds).map((categoryId) =>
      graphs.getMultipleCyclesAggregateByCategoryRequest({ categoryId, ...filter }),
    ),
    transactions.getUncategorizedTransactionsByCycleRequest({ cycleIds, ...filter }),
    base.fetchPerformanceRequest({ cycleId: getCurrentCycleId(state), ...filter }),
  ];
};

/** Asks for all figures in which these transactions count. After any other change, the service names what it has changed. */
export function* readFigures(counted: DmmTransaction[]): Worker {
  const requests = yield* select((state) => toRequests(state, counted));
  for (const request of requests) yield put(request);
}
