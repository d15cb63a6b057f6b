import { pick } from 'es-toolkit';
import type { UnknownAction } from 'redux';
import { put, spawn } from 'redux-saga/effects';
import { OperationEnum } from '#enums/OperationEnum.ts';
import { SideEffectOperationParameterType } from '#enums/SideEffectOperationParameterType.ts';
import { TransactionsSearchIds } from '#enums/TransactionsSearchIds.ts';
import { id, list, number, optional, type Reader, record, text } from '#service/readers.ts';
import type { AccountFilterRequest } from '#state/accounts/types.ts';
import { DMMActions } from '#state/actions.ts';
import type { SideEffectOperation } from '#state/GetDmmResponse.ts';
import type { TransactionPlacementId } from '#state/transactions/types.ts';
import { refreshAllSearches } from './searches.ts';
import { describeFailure, select, type Worker } from './worker.ts';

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
const readParameters = <Payload extends object>(readers: { [Name in keyof Payload]: Reader<Payload[Name]> }) => {
  const read = record<Payload>(readers);
  return ({ operation, parameters }: SideEffectOperation): Payload => {
    const values: Record<string, unknown> = Object.fromEntries([...parameters].reverse().map(({ name, value }) => [name, value]));
    return read(pick(values, Object.keys(readers)), operation);
  };
};

const plain = <Payload extends object>(
  readers: { [Name in keyof Payload]: Reader<Payload[Name]> },
  create: (payload: Payload) => UnknownAction,
): ToRequest => {
  const read = readParameters(readers);
  return (operation) => create(read(operation));
};

const filtered = <Payload extends object>(
  readers: { [Name in keyof Payload]: Reader<Payload[Name]> },
  create: (payload: Payload & AccountFilterRequest) => UnknownAction,
): ToRequest => {
  const read = readParameters(readers);
  return (operation, accountFilter) => create(addFilterAccountIdsParameter(operation, accountFilter, read(operation)));
};

const placement = record<TransactionPlacementId>({ transactionId: id, accountId: id, cycleId: optional(id) });
/** Of these, only the transaction's id is sure to be there; they go back as they came. */
const cyclePlacement = record<TransactionPlacementId>({ transactionId: id });
const page = { numberOfCyclesRequested: optional(number), lastCycleReturned: optional(id) };

const REQUESTS: Partial<Record<OperationEnum, ToRequest>> = {
  [OperationEnum.GetTransactionsByIdOperation]: plain(
    { contextId: optional(id), transactionPlacementIds: list(placement) },
    transactions.fetchTransactionsByIdRequest,
  ),
  [OperationEnum.GetCycleTransactionsById]: plain(
    { contextId: optional(id), cycleId: id, cycleTransactionPlacementIds: optional(list(cyclePlacement)) },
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
    { cycleIds: list(id) },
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
  [OperationEnum.GetTags]: plain({ contextId: optional(id) }, ({ contextId }) =>
    tags.getTagsRequest({ contextId, filterTagsByName: null }),
  ),
  [OperationEnum.GetTransactionsStatistics]: () =>
    transactions.getSearchTransactionsStatisticsRequest({ searchId: TransactionsSearchIds.TransactionsListFull }),
  [OperationEnum.GetPersonalizedCategoryByName]: plain({ name: text }, ({ name }) =>
    categories.fetchPersonalizedCategoryByNameRequest(name),
  ),
};

function* runSideEffectOperation(operation: SideEffectOperation): Worker {
  if (operation.operation === OperationEnum.FrontEndRefreshTransactionAndAggregatesLocalData) {
    yield spawn(refreshAllSearches);
    return;
  }
  const accountFilter = yield* select(({ appState }) => appState.dmm.accounts.accountsFilteredSelected);
  const request = REQUESTS[operation.operation]?.(operation, accountFilter);
  if (request) yield put(request);
}

/** Asks for what the server says has changed; an operation that can't be read doesn't keep the others from running. */
export function* runSideEffectOperations(operations: SideEffectOperation[]): Worker {
  for (const operation of operations) {
    try {
      yield* runSideEffectOperation(operation);
    } catch (error) {
      console.log(`catch error side effect ${operation.operation} `, describeFailure(error));
    }
  }
}
