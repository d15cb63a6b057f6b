import { id, numeric, record } from '@vantor/core/answers';
import { describeFailure, type Worker } from '@vantor/core/effects';
import { pick } from 'es-toolkit';
import type { UnknownAction } from 'redux';
import { put } from 'redux-saga/effects';
import * as v from 'valibot';
import { OperationEnum } from '#enums/OperationEnum.ts';
import { SideEffectOperationParameterType } from '#enums/SideEffectOperationParameterType.ts';
import { TransactionsSearchIds } from '#enums/TransactionsSearchIds.ts';
import type { AccountFilterRequest } from '#state/accounts/types.ts';
import { DMMActions } from '#state/actions.ts';
import type { SideEffectOperation } from '#state/GetDmmResponse.ts';
import { quietly } from '#state/quietly.ts';
import { refreshAllSearches } from './searches.ts';
import { select } from './select.ts';

const { accounts, base, budgets, categories, cycles, faqs, global, graphs, payments, subscriptions, tags, transactions } = DMMActions;

/** An operation that lists the account filter gets the dashboard's own, whatever value the server sent. */
export const addFilterAccountIdsParameter = <Payload extends object>(
  { parameters }: SideEffectOperation,
  accountFilter: string[],
  payload: Payload,
): Payload & AccountFilterRequest => {
  const isFiltered = parameters.some(({ name }) => name === SideEffectOperationParameterType.FilterAccountIds);
  return isFiltered && accountFilter.length > 0 ? { ...payload, filterAccountIds: accountFilter } : payload;
};

type ToRequest = (operation: SideEffectOperation, accountFilter: string[]) => UnknownAction;

/** Reads the operation's parameters of these names, of which the first one counts. */
const readParameters = <Entries extends v.ObjectEntries>(entries: Entries) => {
  const schema = record(entries);
  return ({ parameters }: SideEffectOperation) => {
    const values = Object.fromEntries([...parameters].reverse().map(({ name, value }) => [name, value]));
    return v.parse(schema, pick(values, Object.keys(entries)));
  };
};

type Parameters<Entries extends v.ObjectEntries> = v.InferOutput<v.ObjectSchema<Entries, undefined>>;

const plain = <Entries extends v.ObjectEntries>(
  entries: Entries,
  create: (parameters: Parameters<Entries>) => UnknownAction,
): ToRequest => {
  const read = readParameters(entries);
  return (operation) => create(read(operation));
};

const filtered = <Entries extends v.ObjectEntries>(
  entries: Entries,
  create: (parameters: Parameters<Entries> & AccountFilterRequest) => UnknownAction,
): ToRequest => {
  const read = readParameters(entries);
  return (operation, accountFilter) => create(addFilterAccountIdsParameter(operation, accountFilter, read(operation)));
};

const placement = record({ transactionId: id, accountId: id, cycleId: v.optional(id) });
const page = { numberOfCyclesRequested: v.optional(numeric), lastCycleReturned: v.optional(id) };

const REQUESTS: Partial<Record<OperationEnum, ToRequest>> = {
  [OperationEnum.GetTransactionsByIdOperation]: plain(
    { contextId: v.optional(id), transactionPlacementIds: v.array(placement) },
    transactions.fetchTransactionsByIdRequest,
  ),
  [OperationEnum.GetCycleTransactionsById]: plain(
    { contextId: v.optional(id), cycleId: id, cycleTransactionPlacementIds: v.optional(v.array(record({ transactionId: id }))) },
    transactions.getCycleTransactionsByIdRequest,
  ),
  [OperationEnum.GetAggregatesPaginated]: filtered(page, graphs.getAggregatePaginatedRequest),
  [OperationEnum.GetAggregatesByCategoryPaginated]: filtered(
    { ...page, categoryId: id },
    graphs.getDaysAggregateByCategoryPaginatedRequest,
  ),
  [OperationEnum.GetMultipleCyclesAggregate]: filtered({}, graphs.getMultipleCyclesAggregateRequest),
  [OperationEnum.GetMultipleCyclesAggregateByCategory]: filtered({ categoryId: id }, graphs.getMultipleCyclesAggregateByCategoryRequest),
  [OperationEnum.GetUncategorizedTransactionsByCycle]: filtered(
    { cycleIds: v.array(id) },
    transactions.getUncategorizedTransactionsByCycleRequest,
  ),
  [OperationEnum.GetAccountsOperation]: () => accounts.getAccountsRequest(),
  [OperationEnum.GetFrequentlyAskedQuestionsOperation]: () => faqs.fetchFrequentlyAskedQuestionsRequest(),
  [OperationEnum.GetPaymentDayCyclesForecastOperation]: () => payments.fetchPaymentDayCyclesForecastRequest(),
  [OperationEnum.GetSubscriptions]: filtered({}, subscriptions.fetchSubscriptionsRequest),
  [OperationEnum.GetWidgetPerformance]: filtered({ cycleId: id }, base.fetchPerformanceRequest),
  [OperationEnum.GetCyclesAggregate]: filtered({}, cycles.getCyclesAggregateRequest),
  [OperationEnum.GetContextCycles]: filtered({}, cycles.getContextCyclesRequest),
  [OperationEnum.GetUpcomingPayments]: filtered({}, payments.fetchUpcomingPaymentsRequest),
  [OperationEnum.GetBudget]: () => budgets.getBudgetRequest(),
  [OperationEnum.GetDmm]: filtered({}, (filter) => global.getDmmRequest({ showLoading: true, ...filter })),
  [OperationEnum.GetTags]: plain({ contextId: v.optional(id) }, ({ contextId }) =>
    tags.getTagsRequest({ contextId, filterTagsByName: null }),
  ),
  [OperationEnum.GetTransactionsStatistics]: () =>
    transactions.getSearchTransactionsStatisticsRequest({ searchId: TransactionsSearchIds.TransactionsListFull }),
  [OperationEnum.GetPersonalizedCategoryByName]: plain({ name: v.string() }, ({ name }) =>
    categories.fetchPersonalizedCategoryByNameRequest(name),
  ),
};

function* runSideEffectOperation(operation: SideEffectOperation, isToBeQuiet: boolean): Worker {
  if (operation.operation === OperationEnum.FrontEndRefreshTransactionAndAggregatesLocalData) {
    yield* refreshAllSearches();
    return;
  }
  const accountFilter = yield* select(({ appState }) => appState.dmm.accounts.accountsFilteredSelected);
  const request = REQUESTS[operation.operation]?.(operation, accountFilter);
  if (request) yield put(quietly(request, isToBeQuiet));
}

/** Asks for what the server says has changed; an operation that can't be read doesn't keep the others from running. */
export function* runSideEffectOperations(operations: SideEffectOperation[], isToBeQuiet = false): Worker {
  for (const operation of operations) {
    try {
      yield* runSideEffectOperation(operation, isToBeQuiet);
    } catch (error) {
      console.log(`catch error side effect ${operation.operation} `, describeFailure(error));
    }
  }
}
