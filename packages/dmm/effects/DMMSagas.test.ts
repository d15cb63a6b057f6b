import { combineReducers, configureStore, type UnknownAction } from '@reduxjs/toolkit';
import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { ErrorHub } from '@vantor/core/errors';
import { InterfaceReducer, UserActions, UserReducer } from '@vantor/core/state';
import createSagaMiddleware, { type Task } from 'redux-saga';
import { call } from 'redux-saga/effects';
import { RequestState } from '#constants/RequestState.ts';
import { OperationEnum } from '#enums/OperationEnum.ts';
import { DMMService } from '#service/DMMService.ts';
import { DMMActions } from '#state/actions.ts';
import type { SideEffectOperation } from '#state/GetDmmResponse.ts';
import { DMMReducer } from '#state/reducer.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { DMMSagas } from './DMMSagas.ts';
import { runSideEffectOperations } from './sideEffects.ts';
import { raceWithTimeout } from './takes.ts';

jest.mock('#service/DMMService.ts', () => {
  const methods: Record<string, jest.Mock> = {};
  return { DMMService: new Proxy(methods, { get: (_, name: string) => (methods[name] ??= jest.fn()) }) };
});
jest.mock('#service/addAccountImages.ts', () => ({ addAccountImages: async (reply: object) => reply }));
jest.mock('@vantor/core/bridges', () => ({ NativeBridgeNavigation: { dismiss: jest.fn() } }));
jest.mock('../../core/logging/Logger.ts', () => ({ Logger: { logError: jest.fn() } }));

const service = jest.mocked(DMMService);
const { base, categories, global, payments, pendingOperations, tags, toasts, transactions } = DMMActions;

const settle = (milliseconds = 20) => new Promise((resolve) => setTimeout(resolve, milliseconds));

let task: Task;
afterEach(() => task.cancel());

const setUp = () => {
  const actions: UnknownAction[] = [];
  const saga = createSagaMiddleware();
  const appState = combineReducers({ user: UserReducer, interface: InterfaceReducer, dmm: DMMReducer });
  const store = configureStore({
    reducer: combineReducers({ appState }),
    middleware: (defaults) =>
      defaults({ serializableCheck: false }).concat(saga, () => (next: (action: unknown) => unknown) => (action: unknown) => {
        actions.push(action as UnknownAction);
        return next(action);
      }),
  });
  task = saga.run(DMMSagas);
  const dispatch = (...list: UnknownAction[]) => list.map((action) => store.dispatch(action));
  return {
    saga,
    dispatch,
    actions,
    dmm: () => store.getState().appState.dmm,
    count: (type: string) => actions.filter((action) => action.type === type).length,
  };
};

const transaction = (id: string, fields: Partial<DmmTransaction> = {}): DmmTransaction => ({
  id,
  accountId: 'a',
  description: id,
  amount: -1,
  currency: 'EUR',
  date: '2024-03-01',
  customerFacingDate: '2024-03-01',
  excludedFromAnalysis: false,
  ...fields,
});

beforeEach(() => {
  jest.resetAllMocks();
  for (const method of ['log', 'error'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});

describe('the dashboard', () => {
  const dashboard = (fields: object = {}) =>
    ({
      payload: {
        action: 'DASHBOARD',
        accounts: { openBankingAccountsStatus: 'NoStatus' },
        contextCycles: { currentCycle: { cycleId: 'c1' }, previousCycles: [] },
        widgets: { userWidgets: ['1', '8', '2'], availableWidgets: ['8'] },
        ...fields,
      },
      sideEffectOperations: [
        { operation: 'GetAccounts', parameters: [] },
        { operation: 'GetBudget', parameters: [] },
      ],
    }) as unknown as Awaited<ReturnType<typeof DMMService.getDMM>>;

  test('a profile without budgets gets no budgets widget', async () => {
    const { dispatch, dmm } = setUp();
    service.getDMM.mockResolvedValue(dashboard());
    dispatch(UserActions.updateUserInfo({ profileExcludedOperations: ['3074'] }), global.getDmmRequest({ showLoading: true }));
    await settle();
    expect(dmm().widgets).toEqual({ userWidgets: ['1', '2'], availableWidgets: [] });
    expect(service.getDMM).toHaveBeenCalledWith({ isRefreshing: true, filterAccountIds: [] });
  });

  test.each([
    [0, { accounts: { accounts: [], openBankingAccountsStatus: 'NoStatus' } }],
    [1, {}],
  ])('accounts are read %i times after a reply with %j', async (times, fields) => {
    const { dispatch, count } = setUp();
    service.getDMM.mockResolvedValue(dashboard(fields));
    dispatch(global.getDmmRequest({ showLoading: true }));
    await settle();
    expect(count(DMMActions.accounts.getAccountsRequest.type)).toBe(times);
    expect(count(DMMActions.budgets.getBudgetRequest.type)).toBe(1);
  });

  test('a failed load ends the flow and tells nothing of the request', async () => {
    const { dispatch, dmm } = setUp();
    service.getDMM.mockRejectedValue({ message: 'no answer', config: { headers: { Authorization: 'secret' } } });
    dispatch(global.getDmmRequest({ showLoading: true }));
    await settle();
    expect(ErrorHub.getTopicValue('fatal')).toEqual({ message: 'no answer' });
    expect(JSON.stringify(jest.mocked(console.error).mock.calls)).not.toContain('secret');
    expect(dmm().base.refreshingDMM).toBe(false);
  });
});

describe('commands', () => {
  type Stage = Awaited<ReturnType<typeof DMMService.getCommandStageStatus>>;
  const answers = (...polls: [string, string][][]) => {
    for (const poll of polls) {
      const correlationIds = poll.map(([correlationId, status]) => ({ correlationId, status }));
      service.getCommandStageStatus.mockResolvedValueOnce({ payload: { correlationIds, pollingIntervalMilliseconds: 0 } } as Stage);
    }
  };
  const command = (correlationId: string) => ({
    correlationId,
    onSuccess: { type: `${correlationId} done` },
    onFailure: { type: `${correlationId} failed` },
  });
  const labels = {
    successLabelSingular: '',
    successLabelPlural: '',
    errorLabelSingular: '',
    errorLabelPlural: '',
    partialSuccessLabelSingular: '',
    partialSuccessLabelPlural: '',
  };

  test('each is followed to its own end, whatever was started since', async () => {
    const { dispatch, dmm, count } = setUp();
    answers(
      [['A', 'Pending']],
      [
        ['A', 'Ongoing'],
        ['B', 'Error'],
      ],
      [['A', 'Done']],
    );
    dispatch(toasts.addGlobalToastInfo({ correlationId: 'A', ...labels }), pendingOperations.addPendingOperation(command('A')));
    dispatch(pendingOperations.addPendingOperation(command('B')));
    await settle(50);
    expect(['A done', 'A failed', 'B done', 'B failed'].map(count)).toEqual([1, 0, 0, 1]);
    expect(dmm().pendingOperations.pendingOperations).toEqual([]);
    expect(dmm().toasts.globalToastInfo).toMatchObject([{ correlationId: 'A', status: 'Done' }]);
    expect(service.getCommandStageStatus).toHaveBeenCalledTimes(3);
  });

  test('an answer keeps the commands that were added while it came', async () => {
    const { dispatch, dmm } = setUp();
    const answer: Stage = { payload: { correlationIds: [{ correlationId: 'A', status: 'Ongoing' }] } };
    service.getCommandStageStatus.mockReturnValueOnce(settle().then(() => answer));
    service.getCommandStageStatus.mockReturnValue(new Promise(() => {}));
    dispatch(pendingOperations.addPendingOperation({ correlationId: 'A' }));
    dispatch(global.addPendingOperationUpdateTransactionCategory({ correlationId: 'B', updatedTransactionId: 't' }));
    await settle(40);
    expect(dmm().pendingOperations.pendingOperations.map(({ correlationId }) => correlationId)).toEqual(['A', 'B']);
  });

  const context = { transactionId: 't', accountId: 'a' };
  const category = { categoryId: '7', name: 'Home', type: 'Canonical', group: 'Expenses', source: 'User' } as const;

  test.each([
    ['R271', { isToCategorize: true }, { updatedCategory: { id: '7', name: 'Home', fullPathIcon: 'home.png', relativePathIcon: '' } }],
    ['R272', { isToAddTags: true }, { updatedTags: [{ id: 'x', name: 'Travel' }] }],
  ])('the host gets the result of its flow %s', async (flow, purpose, result) => {
    const { dispatch } = setUp();
    answers([['A', 'Done']]);
    const changed = transaction('t', { category, tagIds: ['x'] });
    service.getUserTransactionsById.mockResolvedValue({ payload: { transactions: [changed] } });
    dispatch(
      base.setInitialContext({ ...context, ...purpose }),
      transactions.fetchUserTransactionByIdSuccess({ transaction: changed }),
      tags.getTagsSuccess({ hasUsedTags: true, tags: [{ id: 'x', name: 'Travel' }] }),
      categories.fetchCanonicalCategoriesSuccess({
        categoryDefinitions: [{ id: '7', name: 'Home', fullPathIcon: 'home.png', categoryDesign: 'Home' as never }],
      }),
      pendingOperations.addPendingOperation({ correlationId: 'A', notIncludeSideEffects: true }),
    );
    await settle();
    expect(NativeBridgeNavigation.dismiss).toHaveBeenCalledWith({
      dmm: { ...context, flow, statusUpdateTransaction: 'success', ...result },
    });
  });

  test('of two pollings, one tells the host, and a late answer brings no command back', async () => {
    const { dispatch, dmm } = setUp();
    answers([['create', 'Pending']]);
    const late = [{ correlationId: 'create' }, { correlationId: 'assign' }];
    service.getCommandStageStatus.mockReturnValueOnce(settle(30).then((): Stage => ({ payload: { correlationIds: late } })));
    answers([
      ['create', 'Done'],
      ['assign', 'Done'],
    ]);
    dispatch(
      base.setInitialContext({ ...context, isToAddTags: true }),
      pendingOperations.addPendingOperation({ correlationId: 'create' }),
      global.addPendingOperationUpdateTransactionCategory({
        correlationId: 'assign',
        updatedTransactionId: 't',
        notIncludeSideEffects: true,
      }),
    );
    await settle(60);
    expect(service.getCommandStageStatus).toHaveBeenCalledTimes(3);
    expect(NativeBridgeNavigation.dismiss).toHaveBeenCalledTimes(1);
    expect(dmm().pendingOperations.pendingOperations).toEqual([]);
  });

  test('a change that failed leaves the host’s flow open', async () => {
    const { dispatch, dmm } = setUp();
    answers([['A', 'Error']]);
    dispatch(
      base.setInitialContext({ ...context, isToCategorize: true }),
      categories.setCategoryTransactionStatus({ status: RequestState.LOADING }),
      pendingOperations.addPendingOperation({ correlationId: 'A', notIncludeSideEffects: true }),
    );
    await settle();
    expect(NativeBridgeNavigation.dismiss).not.toHaveBeenCalled();
    expect(dmm().categories.statusSetCategoryTransaction).toBe(RequestState.IDLE);
  });
});

describe('operations that the server asks for', () => {
  const FILTER = { name: 'filterAccountIds', value: ['server'] } as const;
  const run = (accountFilter: string[], ...operations: SideEffectOperation[]) => {
    const { dispatch, saga, actions } = setUp();
    dispatch(DMMActions.accounts.changeAccountsFilteredSelected(accountFilter));
    actions.length = 0;
    saga.run(runSideEffectOperations, operations);
    return actions.slice(0, 1);
  };

  test.each([
    [['1'], OperationEnum.GetSubscriptions, [FILTER], DMMActions.subscriptions.fetchSubscriptionsRequest({ filterAccountIds: ['1'] })],
    [[], OperationEnum.GetSubscriptions, [FILTER], DMMActions.subscriptions.fetchSubscriptionsRequest({})],
    [['1'], OperationEnum.GetUpcomingPayments, [], payments.fetchUpcomingPaymentsRequest({})],
    [
      [],
      OperationEnum.GetAggregatesByCategoryPaginated,
      [
        { name: 'categoryId', value: 12 },
        { name: 'cis', value: 1 },
      ],
      DMMActions.graphs.getDaysAggregateByCategoryPaginatedRequest({ categoryId: '12' }),
    ],
    [
      [],
      OperationEnum.GetPersonalizedCategoryByName,
      [{ name: 'name', value: 'Pets' }],
      categories.fetchPersonalizedCategoryByNameRequest('Pets'),
    ],
  ] as const)('with the filter %j, %s', (filter, operation, parameters, action) => {
    expect(run([...filter], { operation, parameters: [...parameters] })).toEqual([action]);
  });

  test('one that can’t be read, or isn’t for the app, doesn’t hold up the next', () => {
    const operations = [OperationEnum.GetWidgetPerformance, OperationEnum.CreateTags, OperationEnum.GetBudget];
    expect(run([], ...operations.map((operation) => ({ operation, parameters: [] })))).toEqual([DMMActions.budgets.getBudgetRequest()]);
  });
});

describe('searches', () => {
  const found = (...ids: string[]) => ({ payload: { transactions: ids.map((id) => transaction(id)) } });
  const search = (searchId: string, fields: object = {}) =>
    transactions.getSearchTransactionsRequest({ searchId, cycleIds: [], ...fields });

  test('a late answer fills the first results and leaves the newer ones alone', async () => {
    const { dispatch, dmm } = setUp();
    service.searchTransactions.mockImplementation(async ({ description }) => {
      await settle(description ? 0 : 20);
      return found(description ?? 'first');
    });
    dispatch(
      search('s', { isInitialSearch: true }),
      search('s', { filters: { searchText: 'ca' } }),
      search('s', { filters: { searchText: 'car' } }),
    );
    await settle(50);
    expect(dmm().transactions.searchTransactions.s).toMatchObject({ transactionIds: ['car'], initial: { transactionIds: ['first'] } });
  });

  test('a change is checked against every search that it may concern', async () => {
    const { dispatch, dmm } = setUp();
    service.searchTransactions.mockResolvedValue(found('t1', 't2', 't3'));
    dispatch(
      search('all', { isInitialSearch: true }),
      search('second cycle', { cycleIds: ['c2'], isInitialSearch: true }),
      search('other cycle', { cycleIds: ['c9'], isInitialSearch: true }),
      search('locked', { isTransactionSetLocked: true }),
    );
    await settle();
    service.searchTransactions.mockClear().mockResolvedValue(found('t1', 't4'));
    const changed = [transaction('t1', { cycleId: 'c1' }), transaction('t2', { cycleId: 'c2' }), transaction('t4')];
    service.getTransactionsById.mockResolvedValue({ payload: { transactions: changed } });
    dispatch(transactions.fetchTransactionsByIdRequest({ transactionPlacementIds: [] }));
    await settle();
    const { searchTransactions } = dmm().transactions;
    expect(Object.values(searchTransactions).map(({ transactionIds }) => transactionIds)).toEqual([
      ['t1', 't3', 't4'],
      ['t1', 't3', 't4'],
      ['t1', 't2', 't3'],
      ['t1', 't2', 't3'],
    ]);
    expect(service.searchTransactions).toHaveBeenCalledTimes(2);
    expect(service.searchTransactions.mock.calls[0]?.[0].pagination).toEqual({ minPageSize: 3 });
  });

  test('a cycle tells which transactions have left it and which have come', async () => {
    const { dispatch, dmm } = setUp();
    service.searchTransactions.mockResolvedValueOnce(found('left', 'stayed')).mockResolvedValue(found('came'));
    dispatch(search('s', { isInitialSearch: true, cycleIds: ['c1'] }));
    await settle();
    const cycleTransactionsById = {
      left: { transactionId: 'left', isFoundTransaction: false },
      came: { transactionId: 'came', isFoundTransaction: true, transaction: transaction('came') },
    };
    service.getCycleTransactionsById.mockResolvedValue({ payload: { cycleId: 'c1', cycleTransactionsById } });
    dispatch(transactions.getCycleTransactionsByIdRequest({ cycleId: 'c1' }));
    await settle();
    expect(dmm().transactions.searchTransactions.s?.transactionIds).toEqual(['stayed', 'came']);
  });

  test('toasts wait only as long as changed transactions are being fetched', async () => {
    const { dispatch, dmm } = setUp();
    service.getTransactionsById.mockRejectedValue([{ code: 'E1' }]);
    dispatch(transactions.fetchTransactionsByIdRequest({ transactionPlacementIds: [] }));
    expect(dmm().toasts.areToastsBlocked).toBe(true);
    await settle();
    expect(dmm().toasts.areToastsBlocked).toBe(false);
  });

  test('an answer that never comes is given up', async () => {
    const { saga } = setUp();
    const never = saga.run(
      raceWithTimeout,
      call(() => new Promise(() => {})),
      5,
    );
    await expect(never.toPromise()).resolves.toBeUndefined();
  });
});

describe('changes', () => {
  const exclude = (transactionId: string, isToExcludeFromAnalysis = true) =>
    transactions.updateExcludeTransactionFromAnalysisRequest({ transactionId, accountId: 'a', categoryId: 1, isToExcludeFromAnalysis });

  test('every exclusion is answered, and a refusal is a failure', async () => {
    const { dispatch, dmm } = setUp();
    service.getCommandStageStatus.mockReturnValue(new Promise(() => {}));
    service.excludeTransactionFromAnalysis.mockImplementation(async ({ transactionId }) => ({
      metadata: transactionId === 'refused' ? { success: false } : { success: true, correlationId: transactionId },
    }));
    dispatch(global.fetchTransactionsByIdSuccess(['one', 'two', 'refused'].map((id) => transaction(id))));
    dispatch(exclude('one'), exclude('two', false), exclude('refused'));
    await settle();
    const { one, two, refused } = dmm().transactions.transactionsById;
    expect([one, two, refused].map((each) => [each?.excludedFromAnalysis, each?.updatedExcludedRequestStatus])).toEqual([
      [true, RequestState.SUCCESS],
      [false, RequestState.SUCCESS],
      [false, RequestState.ERROR],
    ]);
    expect(dmm().toasts.globalToastInfo.map(({ successLabelSingular }) => successLabelSingular)).toEqual([
      'DMM.transactionsSections.toast.excludeSingular',
      'DMM.transactionsSections.toast.includeSingular',
    ]);
  });

  test('a refused deletion keeps the category and tells the screen', async () => {
    const { dispatch, count } = setUp();
    const [resolve, reject] = [jest.fn(), jest.fn()];
    service.deletePersonalizedCategory.mockResolvedValue({ metadata: { success: false } });
    dispatch(categories.deletePersonalizedCategoryRequest({ id: 'x', resolve, reject }));
    await settle();
    expect([resolve.mock.calls.length, reject.mock.calls.length, count(global.deletePersonalizedCategorySuccess.type)]).toEqual([0, 1, 0]);
  });

  test('every removed forecast has left the list before the payments are read again', async () => {
    const { dispatch, actions } = setUp();
    const sideEffectOperations = [{ operation: OperationEnum.GetUpcomingPayments, parameters: [] }];
    service.excludeUpcomingPayment.mockResolvedValue({ metadata: { success: true }, data: { sideEffectOperations } });
    service.getUpcomingPayments.mockReturnValue(new Promise(() => {}));
    dispatch(payments.excludeUpcomingPaymentRequest(['p1']), payments.excludeUpcomingPaymentRequest(['p2']));
    await settle();
    const removed = ['p1', 'p2'].map((id) => payments.excludeUpcomingPaymentSuccess([id]));
    expect(actions.slice(2, 6)).toEqual(removed.flatMap((success) => [success, payments.fetchUpcomingPaymentsRequest({})]));
  });
});

test('a profile without forecasts gets the scheduled payments alone', async () => {
  const { dispatch, dmm } = setUp();
  const payment = (paymentId: string, isForecast: boolean) => ({ paymentId, isForecast, dueDate: '', amount: -1, description: '' });
  const upcomingPayments = [payment('p1', true), payment('p2', false)];
  const flags = { hasAtLeastOneUpcomingPaymentError: false, hasSeenForecastPaymentDetailDisclaimer: false };
  service.getUpcomingPayments.mockResolvedValue({ payload: { upcomingAmount: -2, upcomingPayments, ...flags } });
  dispatch(UserActions.updateUserInfo({ profileExcludedOperations: ['3071'] }), payments.fetchUpcomingPaymentsRequest({}));
  await settle();
  expect(dmm().payments.upcomingPayments).toMatchObject({ totalAmount: -2, upcomingPaymentCollection: [{ paymentId: 'p2' }] });
});

test('a worker that breaks leaves the others running', async () => {
  const { dispatch } = setUp();
  dispatch({ type: DMMActions.graphs.getDaysAggregateByCycleAndCategoryRequest.type, payload: { categoryId: 'x' } });
  dispatch({ type: categories.deletePersonalizedCategoryRequest.type });
  await settle();
  expect(task.isRunning()).toBe(true);
});
