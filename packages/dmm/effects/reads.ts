import type { PayloadAction } from '@reduxjs/toolkit';
import { call, type Worker } from '@vantor/core/effects';
import { createPersistentReader, untilRead } from '@vantor/core/reads';
import { pick } from 'es-toolkit';
import { all, call as run, put } from 'redux-saga/effects';
import { ExcludedOperationsEnum } from '#enums/ExcludedOperationsEnum.ts';
import { DMMService } from '#service/DMMService.ts';
import { getAccountsFilteredSelected } from '#state/accounts/selectors.ts';
import type { AccountFilterRequest } from '#state/accounts/types.ts';
import { DMMActions } from '#state/actions.ts';
import { selectHasFeature } from '#state/base/selectors.ts';
import { getAreAccountsLimited } from '#state/budgets/selectors.ts';
import { selectGraphsEntireState } from '#state/graphs/selectors.ts';
import type { MonthsGraph } from '#state/graphs/types.ts';
import type { UpcomingPaymentsReply } from '#state/payments/types.ts';
import { isQuiet, quietly } from '#state/quietly.ts';
import { select } from './select.ts';

const { base, budgets, categories, cycles, faqs, global, graphs, payments, subscriptions, tags, transactions } = DMMActions;
const AGGREGATE_FAILURE = 'catch error days aggregate ';

export const handleGetAggregatePaginated = createPersistentReader({
  read: DMMService.getAggregatesPaginated,
  success: graphs.getAggregatePaginatedSuccess,
  failure: ({ numberOfCyclesRequested, lastCycleReturned }) =>
    graphs.getAggregatePaginatedFailure({ numberOfCyclesRequested, lastCycleIdFetched: lastCycleReturned }),
  message: AGGREGATE_FAILURE,
});

export const handleGetIntervalAggregatesPaginated = createPersistentReader({
  read: DMMService.getIntervalAggregatesPaginated,
  success: graphs.getIntervalAggregatesPaginatedSuccess,
  failure: () => graphs.getIntervalAggregatesPaginatedFailure({}),
  message: AGGREGATE_FAILURE,
});

export const handleGetIntervalAggregatesByCategoryPaginated = createPersistentReader({
  read: DMMService.getIntervalAggregatesByCategoryPaginated,
  success: (response, { categoryId }) => graphs.getIntervalAggregatesByCategoryPaginatedSuccess({ categoryId, response }),
  failure: ({ categoryId }) => graphs.getIntervalAggregatesByCategoryPaginatedFailure({ categoryId }),
  message: AGGREGATE_FAILURE,
});

/** The days that the customer picked lie in the cycles: what has changed there has changed in their figures. */
export function* readPickedDaysAgain(): Worker {
  const { intervalsDate, intervalAggregateModel } = yield* select(selectGraphsEntireState);
  if (!intervalsDate || !intervalAggregateModel) return;
  const filterAccountIds = yield* select(getAccountsFilteredSelected);
  yield put(graphs.getIntervalAggregatesPaginatedRequest({ ...intervalsDate, filterAccountIds }));
}

export function* readPickedDaysOfCategoryAgain({
  payload: { categoryId },
}: ReturnType<typeof graphs.getDaysAggregateByCategoryPaginatedSuccess>): Worker {
  const { intervalsDate, intervalAggregateByCategoryModel } = yield* select(selectGraphsEntireState);
  if (!intervalsDate || intervalAggregateByCategoryModel?.categoryId !== categoryId) return;
  const filterAccountIds = yield* select(getAccountsFilteredSelected);
  yield put(graphs.getIntervalAggregatesByCategoryPaginatedRequest({ categoryId, ...intervalsDate, filterAccountIds }));
}

const readDaysOfCycle = createPersistentReader({
  read: DMMService.GetDaysAggregateByCycle,
  success: (response, { cycleId }) => graphs.getDaysAggregateByCycleSuccess({ cycleId, response }),
  failure: () => graphs.getDaysAggregateByCycleFailure(),
  message: AGGREGATE_FAILURE,
});

export function* handleGetDaysAggregateByCycle({ payload }: ReturnType<typeof graphs.getDaysAggregateByCycleRequest>): Worker {
  if (payload) yield* readDaysOfCycle({ payload });
  else yield put(graphs.getDaysAggregateByCycleFailure());
}

export const handleGetDaysAggregateByCycleAndCategory = createPersistentReader({
  read: DMMService.GetDaysAggregateByCycleAndCategory,
  success: (response, { categoryId, cycleId }) => graphs.getDaysAggregateByCycleAndCategorySuccess({ categoryId, cycleId, response }),
  failure: () => graphs.getDaysAggregateByCycleAndCategoryFailure(),
  message: AGGREGATE_FAILURE,
});

export const handleGetDaysAggregateByCategoryPaginated = createPersistentReader({
  read: DMMService.getAggregatesByCategoryPaginated,
  success: (response, { categoryId }) => graphs.getDaysAggregateByCategoryPaginatedSuccess({ response, categoryId }),
  failure: ({ categoryId }) => graphs.getDaysAggregateByCategoryPaginatedFailure({ categoryId }),
  message: AGGREGATE_FAILURE,
});

export const handleGetMultipleCyclesAggregateByCategory = createPersistentReader({
  read: DMMService.getMultipleCyclesAggregateByCategory,
  success: ({ data }, { categoryId }) => graphs.getMultipleCyclesAggregateByCategorySuccess({ categoryId, multipleAggregate: data }),
  failure: ({ categoryId }) => graphs.getMultipleCyclesAggregateByCategoryFailure(categoryId),
  message: AGGREGATE_FAILURE,
});

export const handleGetMultipleCyclesAggregate = createPersistentReader({
  read: DMMService.getMultipleCyclesAggregate,
  success: graphs.getMultipleCyclesAggregateSuccess,
  failure: () => graphs.getMultipleCyclesAggregateFailure(),
  message: 'catch error multiple cycles aggregate ',
});

export const handleGetUncategorizedTransactionsByCycle = createPersistentReader({
  read: DMMService.getUncategorizedTransactionsByCycle,
  success: ({ payload }) => transactions.getUncategorizedTransactionsByCycleSuccess(payload.categorizationLevelResponse),
  failure: ({ cycleIds }) => transactions.getUncategorizedTransactionsByCycleFailure(cycleIds),
});

export const handleGetCyclesAggregate = createPersistentReader({
  read: DMMService.getCyclesAggregate,
  success: ({ payload }) => global.getCyclesAggregateSuccess(payload),
  failure: () => cycles.getCyclesAggregateFailure(),
});

export const handleGetContextCycles = createPersistentReader({
  read: DMMService.getContextCycles,
  success: cycles.getContextCyclesSuccess,
  failure: () => cycles.getContextCyclesFailure(),
});

export const handleFetchPerformance = createPersistentReader({
  read: DMMService.getWidgetPerformance,
  success: base.fetchPerformanceSuccess,
  failure: () => base.fetchPerformanceFailure(),
});

export const handleFetchSubscriptions = createPersistentReader({
  read: async (filter: AccountFilterRequest) => {
    const reply = await DMMService.getSubscriptions(filter);
    const { subscriptions: readable, hasLosses } = reply.payload;
    if (hasLosses && readable.length === 0) throw new Error('No subscription can be read');
    return reply;
  },
  success: global.fetchSubscriptionsSuccess,
  failure: () => subscriptions.fetchSubscriptionsFailure(),
});

/** Without the estimates when the profile excludes them. */
function* readUpcomingPayments(filter: AccountFilterRequest): Worker<UpcomingPaymentsReply> {
  const { payload: reply } = yield* call(DMMService.getUpcomingPayments, filter);
  const hasForecasts = yield* select(selectHasFeature(ExcludedOperationsEnum.FORECAST));
  return { ...reply, upcomingPayments: reply.upcomingPayments.filter(({ isForecast }) => hasForecasts || !isForecast) };
}

export const handleFetchUpcomingPayments = untilRead({
  *read({ payload }: { payload: AccountFilterRequest }) {
    yield put(payments.fetchUpcomingPaymentsSuccess(yield* readUpcomingPayments(payload)));
  },
  failure: () => payments.fetchUpcomingPaymentsFailure(),
});

const BUDGET_FIELDS = [
  'hasError',
  'hasBudget',
  'currentBudget',
  'budgets',
  'isToShowBudgetOnBoarding',
  'budgetExceededNotificationPercentage',
] as const;

export const handleGetBudget = createPersistentReader({
  read: async () => {
    const { payload } = await DMMService.getBudget();
    if (payload.hasError) throw new Error('The service could not read the budgets');
    return payload;
  },
  success: (payload) => budgets.getBudgetSuccess(pick(payload, BUDGET_FIELDS)),
  failure: () => budgets.getBudgetFailure(),
});

const readPaymentsOfAllAccounts = untilRead({
  *read() {
    yield put(payments.fetchPaymentsOfAllAccountsSuccess(yield* readUpcomingPayments({})));
  },
  failure: () => payments.fetchPaymentsOfAllAccountsFailure(),
});

function* readMonthsOfAllAccounts(): Worker<MonthsGraph> {
  const { twelveMonthsGraph } = yield* call(DMMService.getMultipleCyclesAggregate, {});
  return twelveMonthsGraph;
}

function* orNothing<Result>(worker: Worker<Result>): Worker<Result | undefined> {
  try {
    return yield* worker;
  } catch {
    return undefined;
  }
}

const readFiguresOfAllAccounts = untilRead({
  *read() {
    const { payload } = yield* call(DMMService.getCyclesAggregate, {});
    const twelveMonths = yield* orNothing(readMonthsOfAllAccounts());
    yield put(budgets.getFiguresOfAllAccountsSuccess({ cyclesAggregate: payload.cyclesAggregate, twelveMonths }));
  },
  failure: () => budgets.getFiguresOfAllAccountsFailure(),
  message: 'catch error figures of all accounts ',
});

/** Budgets are for all accounts: while the dashboard is limited to some, the figures of all are read beside its own. */
export function* handleGetFiguresOfAllAccounts(action: PayloadAction<unknown>): Worker {
  if (!(yield* select(getAreAccountsLimited))) return;
  for (const request of [budgets.getFiguresOfAllAccountsRequest(), payments.fetchPaymentsOfAllAccountsRequest()])
    yield put(quietly(request, isQuiet(action)));
  yield all([run(readFiguresOfAllAccounts, action), run(readPaymentsOfAllAccounts, action)]);
}

const readForecast = createPersistentReader({
  read: DMMService.getPaymentDayCyclesForecast,
  success: ({ payload }) => payments.fetchPaymentDayCyclesForecastSuccess(payload),
  failure: () => payments.fetchPaymentDayCyclesForecastFailure(),
  message: 'catch error payment day cycles forecast ',
});

export function* handleFetchPaymentDayCyclesForecast(): Worker {
  const authenticationValue = yield* select(({ appState }) => appState.user.userInfo.numCis);
  yield* readForecast({ payload: { authenticationValue } });
}

export const handleFetchFrequentlyAskedQuestions = createPersistentReader({
  read: DMMService.getFrequentlyAskedQuestions,
  success: faqs.fetchFrequentlyAskedQuestionsSuccess,
  failure: () => faqs.fetchFrequentlyAskedQuestionsFailure(),
  message: 'catch error frequently asked questions ',
});

export const handleGetTags = createPersistentReader({
  read: DMMService.getTags,
  success: ({ hasUsedTags, tags: list }, request) => tags.getTagsSuccess({ hasUsedTags, tags: list, contextId: request?.contextId }),
  failure: () => tags.getTagsFailure(),
  message: 'catch error fetch tags ',
});

export const handleFetchPersonalizedCategories = createPersistentReader({
  read: () => DMMService.getPersonalizedCategories({}),
  success: categories.fetchPersonalizedCategoriesSuccess,
  failure: () => categories.fetchPersonalizedCategoriesFailure(),
});

export const handleFetchCanonicalCategories = createPersistentReader({
  read: () => DMMService.getCanonicalCategories({}),
  success: categories.fetchCanonicalCategoriesSuccess,
  failure: () => categories.fetchCanonicalCategoriesFailure(),
});

export const handleFetchPersonalizedCategoryByName = createPersistentReader({
  read: (name: string) => DMMService.getPersonalizedCategoryByName({ name }),
  success: ({ data }, name) => categories.fetchPersonalizedCategoryByNameSuccess({ id: data?.personalizedCategory?.id, name }),
  failure: (name) => categories.fetchPersonalizedCategoryByNameFailure({ name }),
});
