import { ErrorHub } from '@vantor/core/errors';
import { UserActions } from '@vantor/core/state';
import { settle } from '@vantor/core/testing/runFlow.ts';
import { range } from 'es-toolkit';
import { BudgetType } from '#constants/BudgetType.ts';
import { RequestState } from '#constants/RequestState.ts';
import { CategoryGroup } from '#enums/CategoryGroup.ts';
import { CommandStageStatusEnum } from '#enums/CommandStageStatusEnum.ts';
import { OperationEnum } from '#enums/OperationEnum.ts';
import type { WidgetType } from '#enums/WidgetType.ts';
import { DMMService } from '#service/DMMService.ts';
import { DMMActions } from '#state/actions.ts';
import type { SideEffectOperation } from '#state/GetDmmResponse.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { comeBack, goOnline } from '#testing/playedPhone.ts';
import { startSagas } from '#testing/startSagas.ts';
import { runSideEffectOperations } from './sideEffects.ts';

jest.mock('#service/DMMService.ts', () => {
  const methods: Record<string, jest.Mock> = {};
  return { DMMService: new Proxy(methods, { get: (_, name: string) => (methods[name] ??= jest.fn()) }) };
});
jest.mock('#service/addAccountImages.ts', () => ({ addAccountImages: async (reply: object) => reply }));
jest.mock('@vantor/core/bridges', () => ({ NativeBridgeNavigation: { dismiss: jest.fn() } }));
jest.mock('../../core/reads/network.ts', () => jest.requireActual('#testing/playedPhone.ts'));
jest.mock('../../core/reads/returns.ts', () => jest.requireActual('#testing/playedPhone.ts'));
jest.mock('../../core/answers/ServiceClient.ts', () => ({}));
jest.mock('../../core/api/CommunicationEngine.ts', () => ({ CommunicationEngine: { setStore: () => {} } }));
jest.mock('../../core/logging/Logger.ts', () => ({ Logger: { logError: jest.fn() } }));

const service = jest.mocked(DMMService);
/** The time that workers and the service need. */
const pass = (milliseconds = 20) => jest.advanceTimersByTimeAsync(milliseconds);
const { accounts, budgets, categories, cycles, global, graphs, payments, transactions, widgets } = DMMActions;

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

afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});
beforeEach(() => {
  jest.useFakeTimers();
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
  const totals = (cycleId: string) => ({ cyclesAggregate: [{ cycleId, cycleMonth: 3 }], categoriesWithExpenses: [] });

  test('a profile without budgets gets no budgets widget', async () => {
    const { dispatch, dmm } = startSagas();
    service.getDMM.mockResolvedValue(dashboard());
    dispatch(UserActions.updateUserInfo({ profileExcludedOperations: ['3074'] }), global.getDmmRequest({ showLoading: true }));
    await pass();
    expect(dmm().widgets).toEqual({ userWidgets: ['1', '2'], availableWidgets: [] });
    expect(service.getDMM).toHaveBeenCalledWith({ isRefreshing: true, filterAccountIds: [] });
  });

  test('a reload keeps the chosen accounts, and drops the totals of others that come late', async () => {
    const { dispatch, dmm } = startSagas();
    service.getCyclesAggregate.mockReturnValue(settle().then(() => ({ payload: totals('of all accounts') })));
    service.getDMM.mockResolvedValue(dashboard({ cyclesAggregates: totals('of one account') }));
    dispatch(cycles.getCyclesAggregateRequest({}), accounts.changeAccountsFilteredSelected(['1']));
    dispatch(global.getDmmRequest({ showLoading: true }));
    await pass(40);
    expect(service.getDMM).toHaveBeenCalledWith({ isRefreshing: true, filterAccountIds: ['1'] });
    expect(dmm().cycles.cyclesAggregate.ids).toEqual(['of one account']);
  });

  test('the payments of other accounts that come late are dropped', async () => {
    const { dispatch, dmm } = startSagas();
    const reply = { payload: { upcomingAmount: -20, upcomingPayments: [] } } as unknown;
    service.getUpcomingPayments.mockReturnValue(settle().then(() => reply) as ReturnType<typeof DMMService.getUpcomingPayments>);
    dispatch(payments.fetchUpcomingPaymentsRequest({ filterAccountIds: ['1'] }), global.clearAfterFilteringAccounts());
    await pass(40);
    expect(dmm().payments.upcomingPayments).toMatchObject({ totalAmount: -1, requestState: RequestState.LOADING });
  });

  test('a change that ends while it loads is in its figures', async () => {
    const { dispatch, dmm } = startSagas();
    service.getDMM.mockReturnValueOnce(settle().then(() => dashboard({ cyclesAggregates: totals('before the change') })));
    service.getDMM.mockResolvedValueOnce(dashboard({ cyclesAggregates: totals('with the change') }));
    dispatch(global.getDmmRequest({ showLoading: true }));
    await pass(5);
    dispatch(global.commandEnded({ correlationId: 'A', status: CommandStageStatusEnum.Done }));
    await pass(40);
    expect(dmm().cycles.cyclesAggregate.ids).toEqual(['with the change']);
  });

  test('after two quick changes each month has the figures that it has after both', async () => {
    const { dispatch, dmm } = startSagas();
    let changes = 1;
    service.getUncategorizedTransactionsByCycle.mockImplementation(async ({ cycleIds }) => {
      const counts = cycleIds.map((cycleId) => ({ cycleId, count: changes }));
      await settle(40);
      return { payload: { categorizationLevelResponse: counts } };
    });
    service.getAggregatesPaginated.mockImplementation(async ({ numberOfCyclesRequested }) => {
      const dayAggregatesDto = { averageSpentAmountDay: changes };
      await settle(40);
      const cycles = ['now', 'before'].slice(0, numberOfCyclesRequested);
      return { aggregatesOutputDtos: cycles.map((cycleId) => ({ cycleId, dayAggregatesDto })), isLastPage: true } as never;
    });
    const end = (correlationId: string, cycleId: string, numberOfCyclesRequested: number) =>
      dispatch(
        global.commandEnded({ correlationId, status: CommandStageStatusEnum.Done }),
        transactions.getUncategorizedTransactionsByCycleRequest({ cycleIds: [cycleId] }),
        graphs.getAggregatePaginatedRequest({ numberOfCyclesRequested }),
      );
    end('A', 'before', 2);
    await pass();
    changes = 2;
    end('B', 'now', 1);
    await pass(60);
    const { uncategorizedTransactionsByCycleData: counts } = dmm().transactions.uncategorizedTransactionsByCycle;
    expect(Object.fromEntries(counts.map(({ cycleId, count }) => [cycleId, count]))).toEqual({ before: 2, now: 2 });
    const { aggregatesOutput: cycles } = dmm().graphs.daysAggregateModelV2;
    expect(cycles.map(({ dayAggregatesDto }) => dayAggregatesDto?.averageSpentAmountDay)).toEqual([2, 2]);
  });

  test('what a page and the service ask for at once is read once', async () => {
    const { dispatch } = startSagas();
    service.getDMM.mockResolvedValue(dashboard());
    dispatch(global.getDmmRequest({ showLoading: true }), global.getDmmRequest({ showLoading: true }));
    await pass();
    expect(service.getDMM).toHaveBeenCalledTimes(1);
  });

  test.each([
    [0, { accounts: { accounts: [], openBankingAccountsStatus: 'NoStatus' } }],
    [1, {}],
  ])('accounts are read %i times after a reply with %j', async (times, fields) => {
    const { dispatch, count } = startSagas();
    service.getDMM.mockResolvedValue(dashboard(fields));
    dispatch(global.getDmmRequest({ showLoading: true }));
    await pass();
    expect(count(DMMActions.accounts.getAccountsRequest.type)).toBe(times);
    expect(count(DMMActions.budgets.getBudgetRequest.type)).toBe(1);
  });

  test('once it was there, it stays when it can’t be loaded again, until it can', async () => {
    const { dispatch, dmm } = startSagas();
    const post = jest.spyOn(ErrorHub, 'postError');
    service.getDMM.mockResolvedValueOnce(dashboard({ cyclesAggregates: totals('old') })).mockRejectedValueOnce({ message: 'no network' });
    service.getDMM.mockResolvedValue(dashboard({ cyclesAggregates: totals('new') }));
    dispatch(global.getDmmRequest({ showLoading: true }));
    await pass(10);
    dispatch(global.getDmmRequest({ showLoading: true }));
    await pass(10);
    expect([dmm().base.refreshingDMM, dmm().cycles.cyclesAggregate.ids]).toEqual([false, ['old']]);
    await pass(3000);
    expect(dmm().cycles.cyclesAggregate.ids).toEqual(['new']);
    expect(post).not.toHaveBeenCalled();
  });

  test('it is loaded anew on another day: at midnight, and when the customer comes back', async () => {
    jest.useFakeTimers({ now: new Date(2026, 11, 24, 23, 59) });
    const { dispatch, count } = startSagas();
    service.getDMM.mockResolvedValue(dashboard());
    dispatch(global.getDmmRequest({ showLoading: true }));
    await pass(10);
    comeBack();
    expect(count(global.getDmmRequest.type)).toBe(1);
    await pass(60_000);
    expect(count(global.getDmmRequest.type)).toBe(2);
    jest.setSystemTime(new Date(2026, 11, 26, 9)); // the phone has slept
    comeBack();
    expect(count(global.getDmmRequest.type)).toBe(3);
  });

  test('after some minutes away it is read again, and what is there stays until the answers', async () => {
    const { dispatch, dmm, count } = startSagas();
    service.getDMM.mockResolvedValue(dashboard({ cyclesAggregates: totals('old') }));
    service.getBudget.mockResolvedValue({ payload: { budgets: [] } });
    service.getAggregatesPaginated.mockResolvedValue({ aggregatesOutputDtos: [{ cycleId: 'c1' }], isLastPage: true });
    service.searchTransactions.mockResolvedValue({ payload: { transactions: [transaction('old')] } });
    service.getTransactionsStatistics.mockResolvedValueOnce({ payload: { cycleStatistics: [] } }).mockRejectedValue('OFFLINE');
    dispatch(global.getDmmRequest({ showLoading: true }), graphs.getAggregatePaginatedRequest({}));
    dispatch(transactions.getSearchTransactionsRequest({ searchId: 's', cycleIds: [], isInitialSearch: true }));
    dispatch(transactions.getSearchTransactionsStatisticsRequest({ searchId: 's' }));
    await pass();
    comeBack(60_000);
    await pass();
    expect(count(global.getDmmRequest.type)).toBe(1);

    const before = dmm();
    service.getDMM.mockReturnValue(settle(30).then(() => dashboard({ cyclesAggregates: totals('new') })));
    service.searchTransactions.mockReturnValue(settle(30).then(() => ({ payload: { transactions: [transaction('new')] } })));
    comeBack(600_000);
    await pass();
    expect(dmm()).toEqual(before);
    await pass();
    expect(dmm().cycles.cyclesAggregate.ids).toEqual(['new']);
    expect(dmm().transactions.searchTransactions.s).toMatchObject({ transactionIds: ['new'], initial: { transactionIds: ['new'] } });
    expect(dmm().budgets.requestState).toBe(RequestState.SUCCESS);
  });

  test('a failed load ends the flow and tells nothing of the request', async () => {
    const { dispatch, dmm } = startSagas();
    service.getDMM.mockRejectedValue({ message: 'no answer', config: { headers: { Authorization: 'secret' } } });
    dispatch(global.getDmmRequest({ showLoading: true }));
    await pass();
    expect(ErrorHub.getTopicValue('fatal')).toEqual({ message: 'no answer' });
    expect(JSON.stringify(jest.mocked(console.error).mock.calls)).not.toContain('secret');
    expect(dmm().base.refreshingDMM).toBe(false);
  });
});

describe('operations that the server asks for', () => {
  const FILTER = { name: 'filterAccountIds', value: ['server'] } as const;
  const run = (accountFilter: string[], ...operations: SideEffectOperation[]) => {
    const { dispatch, saga, actions } = startSagas();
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
  const REFRESH = [{ operation: OperationEnum.FrontEndRefreshTransactionAndAggregatesLocalData, parameters: [] }];
  const found = (...ids: string[]) => ({ payload: { transactions: ids.map((id) => transaction(id)) } });
  const search = (searchId: string, fields: object = {}) =>
    transactions.getSearchTransactionsRequest({ searchId, cycleIds: [], ...fields });

  test('a late answer fills the first results and leaves the newer ones alone', async () => {
    const { dispatch, dmm } = startSagas();
    service.searchTransactions.mockImplementation(async ({ description }) => {
      await settle(description ? 0 : 20);
      return found(description ?? 'first');
    });
    dispatch(
      search('s', { isInitialSearch: true }),
      search('s', { filters: { searchText: 'ca' } }),
      search('s', { filters: { searchText: 'car' } }),
    );
    await pass(100);
    expect(dmm().transactions.searchTransactions.s).toMatchObject({ transactionIds: ['car'], initial: { transactionIds: ['first'] } });
  });

  test('a change is checked against every search that it may concern', async () => {
    const { dispatch, dmm } = startSagas();
    service.searchTransactions.mockResolvedValue(found('t1', 't2', 't3'));
    dispatch(
      search('all', { isInitialSearch: true }),
      search('second cycle', { cycleIds: ['c2'], isInitialSearch: true }),
      search('other cycle', { cycleIds: ['c9'], isInitialSearch: true }),
      search('locked', { isTransactionSetLocked: true }),
    );
    await pass();
    service.searchTransactions.mockClear().mockResolvedValue(found('t1', 't4'));
    const changed = [transaction('t1', { cycleId: 'c1' }), transaction('t2', { cycleId: 'c2' }), transaction('t4')];
    service.getTransactionsById.mockResolvedValue({ payload: { transactions: changed } });
    dispatch(transactions.fetchTransactionsByIdRequest({ transactionPlacementIds: [] }));
    await pass();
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

  test('a transaction whose category is corrected back stays in its list', async () => {
    const { dispatch, dmm } = startSagas();
    service.searchTransactions.mockResolvedValue(found('t1'));
    dispatch(search('s', { isInitialSearch: true }));
    await pass();
    // While its other category is looked up, the change back ends.
    service.searchTransactions.mockReturnValueOnce(settle(40).then(() => found())).mockResolvedValue(found('t1'));
    dispatch(transactions.updateSearchTransactionsResultsRequest({ searchId: 's', transactions: [transaction('t1')] }));
    await pass();
    dispatch(global.commandEnded({ correlationId: 'B', status: CommandStageStatusEnum.Done }));
    await pass(60);
    expect(dmm().transactions.searchTransactions.s?.transactionIds).toEqual(['t1']);
  });

  test('a search on its way while a command ends tells what that has changed', async () => {
    const { dispatch, dmm } = startSagas();
    const answerWith = (excludedFromAnalysis: boolean) => ({ payload: { transactions: [transaction('t1', { excludedFromAnalysis })] } });
    service.searchTransactions.mockReturnValueOnce(settle(40).then(() => answerWith(false)));
    service.searchTransactions.mockResolvedValue(answerWith(true));
    dispatch(search('s'));
    await pass(5);
    dispatch(global.commandEnded({ correlationId: 'A', status: CommandStageStatusEnum.Done }));
    await pass(80);
    expect(dmm().transactions.transactionsById.t1?.excludedFromAnalysis).toBe(true);
  });

  test('when everything is read again, a locked search keeps its results, and any other until the new ones are there', async () => {
    const { dispatch, dmm } = startSagas();
    service.searchTransactions.mockResolvedValue(found('t1'));
    dispatch(search('locked', { isTransactionSetLocked: true }), search('open'));
    await pass();
    service.searchTransactions.mockClear().mockReturnValue(new Promise(() => {}));
    service.getTransactionsById.mockResolvedValue({ payload: { transactions: [transaction('t1', { categoryId: '9' })] } });
    service.excludeUpcomingPayment.mockResolvedValue({ metadata: { success: true }, data: { sideEffectOperations: REFRESH } });
    dispatch(payments.excludeUpcomingPaymentRequest(['p1']));
    await pass(60);
    expect(service.searchTransactions.mock.calls.filter(([{ transactionIds }]) => !transactionIds)).toHaveLength(1);
    expect(dmm().transactions.searchTransactions).toMatchObject({
      locked: { isTransactionSetLocked: true, transactionIds: ['t1'] },
      open: { status: { transactions: 'success' }, transactionIds: ['t1'] },
    });
    expect(dmm().transactions.transactionsById.t1?.categoryId).toBe('9');
  });

  test.each([
    ['before', 20, 0],
    ['after', 0, 20],
  ])('a page that comes %s its list has been read again follows it without a gap', async (_, listTime, pageTime) => {
    const { dispatch, dmm } = startSagas();
    const ids = range(100).map(String);
    service.searchTransactions.mockImplementation(async ({ pagination: { minPageSize, continuationToken } }) => {
      const page = ids.slice(continuationToken ? ids.indexOf(continuationToken) + 1 : 0).slice(0, minPageSize);
      await settle(continuationToken ? pageTime : listTime);
      return { payload: { ...found(...page).payload, pagination: { continuationToken: page.at(-1) } } };
    });
    dispatch(search('s'));
    await pass(50);
    ids.unshift('new');
    service.excludeUpcomingPayment.mockResolvedValue({ metadata: { success: true }, data: { sideEffectOperations: REFRESH } });
    dispatch(payments.excludeUpcomingPaymentRequest(['p1']), transactions.getSearchTransactionsNextPageRequest({ searchId: 's' }));
    await pass(100);
    expect(dmm().transactions.searchTransactions.s?.transactionIds).toEqual(ids.slice(0, 40));
  });

  test('a cycle tells which transactions have left it and which have come', async () => {
    const { dispatch, dmm } = startSagas();
    service.searchTransactions.mockResolvedValueOnce(found('left', 'stayed')).mockResolvedValue(found('came'));
    dispatch(search('s', { isInitialSearch: true, cycleIds: ['c1'] }));
    await pass();
    const cycleTransactionsById = {
      left: { transactionId: 'left', isFoundTransaction: false },
      came: { transactionId: 'came', isFoundTransaction: true, transaction: transaction('came') },
    };
    service.getCycleTransactionsById.mockResolvedValue({ payload: { cycleId: 'c1', cycleTransactionsById } });
    dispatch(transactions.getCycleTransactionsByIdRequest({ cycleId: 'c1' }));
    await pass();
    expect(dmm().transactions.searchTransactions.s?.transactionIds).toEqual(['stayed', 'came']);
  });

  test('toasts wait only as long as changed transactions are being fetched', async () => {
    const { dispatch, dmm } = startSagas();
    let fail: (error: object[]) => void = () => {};
    service.getTransactionsById.mockReturnValue(new Promise((_, reject) => (fail = reject)));
    dispatch(transactions.fetchTransactionsByIdRequest({ transactionPlacementIds: [] }));
    await pass();
    expect(dmm().toasts.areToastsBlocked).toBe(true);
    fail([{ code: 'E1' }]);
    await pass();
    expect(dmm().toasts.areToastsBlocked).toBe(false);
  });
});

describe('changes', () => {
  const exclude = (transactionId: string, isToExcludeFromAnalysis = true) =>
    transactions.updateExcludeTransactionFromAnalysisRequest({ transactionId, accountId: 'a', categoryId: 1, isToExcludeFromAnalysis });

  test('every exclusion is answered, and a refusal is a failure', async () => {
    const { dispatch, dmm } = startSagas();
    service.getCommandStageStatus.mockReturnValue(new Promise(() => {}));
    service.excludeTransactionFromAnalysis.mockImplementation(async ({ transactionId }) => ({
      metadata: transactionId === 'refused' ? { success: false } : { success: true, correlationId: transactionId },
    }));
    dispatch(global.fetchTransactionsByIdSuccess(['one', 'two', 'refused'].map((id) => transaction(id))));
    dispatch(exclude('one'), exclude('two', false), exclude('refused'));
    await pass();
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

  test('of widgets chosen in a row the service gets the newest last, and the customer keeps them', async () => {
    const { dispatch, dmm, count } = startSagas();
    const saved: string[] = [];
    service.updateUserWidgets.mockImplementation(async ({ selectedWidgetIds }) => {
      await settle(30 / (saved.length + 1));
      saved.push(selectedWidgetIds.join());
    });
    const choose = (...selectedWidgetIds: WidgetType[]) => widgets.updateUserWidgetsRequest({ selectedWidgetIds, availableWidgetIds: [] });
    dispatch(choose('2', '3', '4'), choose('3', '2', '4'), choose('4', '3', '2'));
    await pass(400);
    expect(saved).toEqual(['2,3,4', '4,3,2']);
    expect(dmm().widgets.userWidgets).toEqual(['4', '3', '2']);
    expect(count(widgets.updateUserWidgetsSuccess.type)).toBe(1);
  });

  test('widgets that can’t be saved are sent again once the phone is online', async () => {
    const { dispatch } = startSagas();
    service.updateUserWidgets.mockRejectedValueOnce({ message: 'no network' }).mockResolvedValue(undefined);
    const choice = { selectedWidgetIds: ['2' as WidgetType], availableWidgetIds: [] };
    dispatch(widgets.updateUserWidgetsRequest(choice));
    await pass();
    goOnline();
    await pass();
    expect(service.updateUserWidgets.mock.calls).toEqual([[choice], [choice]]);
  });

  test('an order of the budgets that can’t be saved is sent again once the phone is online, and the budgets stay', async () => {
    const { dispatch, dmm } = startSagas();
    service.setBudgetsWidgetOrder.mockRejectedValueOnce({ message: 'no network' }).mockResolvedValue({ metadata: { success: true } });
    const choice = { budgetsOrder: [{ budgetType: BudgetType.GLOBAL, categoryId: '' }] };
    dispatch(budgets.getBudgetSuccess({ budgets: [] }), budgets.setBudgetsWidgetOrderRequest(choice));
    await pass();
    expect(dmm().budgets.requestState).toBe(RequestState.SUCCESS);
    goOnline();
    await pass();
    expect(service.setBudgetsWidgetOrder.mock.calls).toEqual([[choice], [choice]]);
  });

  test('of two orders of the budgets the service gets the newest last', async () => {
    const { dispatch } = startSagas();
    const saved: unknown[] = [];
    service.setBudgetsWidgetOrder.mockImplementation(async ({ budgetsOrder }) => {
      await settle(30 / (saved.length + 1));
      saved.push(budgetsOrder.length);
      return { metadata: { success: true } };
    });
    const whole = { budgetType: BudgetType.GLOBAL, categoryId: '' };
    dispatch(...[[whole], []].map((budgetsOrder) => budgets.setBudgetsWidgetOrderRequest({ budgetsOrder })));
    await pass(400);
    expect(saved).toEqual([1, 0]);
  });

  test('a new category stays though it can’t be read, until it can', async () => {
    const { dispatch, dmm } = startSagas();
    const pets = { id: 'command', name: 'Pets', categoryGroup: CategoryGroup.Expenses, iconId: '1', iconBase64: 'icon' };
    service.getPersonalizedCategoryByName.mockRejectedValueOnce({ message: 'no network' });
    service.getPersonalizedCategoryByName.mockResolvedValue({ data: { personalizedCategory: { ...pets, id: 'own' } } });
    dispatch(categories.createPendingCustomCategory(pets), categories.fetchPersonalizedCategoryByNameRequest('Pets'));
    await pass();
    expect(dmm().categories.customCategories.data).toMatchObject({ command: { isPending: true } });
    await pass(3000);
    expect(dmm().categories.customCategories.data).toEqual({ own: { ...pets, id: 'own', isPending: false } });
  });

  test('a refused deletion keeps the category and tells the screen', async () => {
    const { dispatch, count } = startSagas();
    const [resolve, reject] = [jest.fn(), jest.fn()];
    service.deletePersonalizedCategory.mockResolvedValue({ metadata: { success: false } });
    dispatch(categories.deletePersonalizedCategoryRequest({ id: 'x', resolve, reject }));
    await pass();
    expect([resolve.mock.calls.length, reject.mock.calls.length, count(global.deletePersonalizedCategorySuccess.type)]).toEqual([0, 1, 0]);
  });

  test('every removed forecast has left the list before the payments are read again', async () => {
    const { dispatch, dmm, actions } = startSagas();
    const sideEffectOperations = [{ operation: OperationEnum.GetUpcomingPayments, parameters: [] }];
    service.excludeUpcomingPayment.mockResolvedValue({ metadata: { success: true }, data: { sideEffectOperations } });
    service.getUpcomingPayments.mockReturnValue(new Promise(() => {}));
    const upcomingPayments = ['p1', 'p2', 'p3'].map((paymentId) => ({ paymentId }));
    dispatch(payments.fetchUpcomingPaymentsSuccess({ upcomingPayments } as never));
    dispatch(payments.excludeUpcomingPaymentRequest(['p1']), payments.excludeUpcomingPaymentRequest(['p2']));
    await pass();
    expect(dmm().payments.upcomingPayments.upcomingPaymentCollection).toEqual([{ paymentId: 'p3' }]);
    const removed = ['p1', 'p2'].flatMap((id) => [payments.excludeUpcomingPaymentSuccess([id]), payments.fetchUpcomingPaymentsRequest({})]);
    expect(actions.filter(({ type }) => removed.some((action) => action.type === type))).toEqual(removed);
  });
});

test.each([
  [['a'], { cyclesAggregate: { ids: ['now'] }, twelveMonths: 'months' }, [{ paymentId: 'p' }]],
  [[], { cyclesAggregate: { ids: [] } }, []],
])('limited to the accounts %j, budgets have the figures of all', async (accountIds, figures, owed) => {
  const { dispatch, dmm } = startSagas();
  const cyclesAggregate = [{ cycleId: 'now', cycleMonth: 3, spentAmount: 900 }];
  service.getCyclesAggregate.mockResolvedValue({ payload: { cyclesAggregate, categoriesWithExpenses: [] } });
  service.getUpcomingPayments.mockResolvedValue({ payload: { upcomingPayments: [{ paymentId: 'p' }] } } as never);
  service.getMultipleCyclesAggregate.mockResolvedValue({ twelveMonthsGraph: 'months' } as never);
  dispatch(accounts.changeAccountsFilteredSelected(accountIds), DMMActions.budgets.getBudgetRequest());
  await pass();
  expect(dmm().budgets.ofAllAccounts).toMatchObject(figures);
  expect(dmm().payments.ofAllAccounts.upcomingPaymentCollection).toEqual(owed);
});

test('the payments of all accounts are asked for until they come, and stay when they can’t be read again', async () => {
  const { dispatch, dmm } = startSagas();
  const known = { upcomingPaymentCollection: [{ paymentId: 'p' }], requestState: RequestState.SUCCESS };
  service.getCyclesAggregate.mockResolvedValue({ payload: { cyclesAggregate: [], categoriesWithExpenses: [] } });
  service.getUpcomingPayments
    .mockRejectedValueOnce('Down')
    .mockResolvedValueOnce({ payload: { upcomingPayments: [{ paymentId: 'p' }], upcomingAmount: -40 } } as never);
  dispatch(accounts.changeAccountsFilteredSelected(['a']), DMMActions.budgets.getBudgetRequest());
  await pass(5000);
  expect(dmm().payments.ofAllAccounts).toMatchObject(known);
  service.getUpcomingPayments.mockRejectedValue('Down');
  dispatch(DMMActions.budgets.getBudgetRequest());
  await pass();
  expect(dmm().payments.ofAllAccounts).toMatchObject(known);
  expect(service.getCyclesAggregate).toHaveBeenCalledTimes(2);
});

test('what has changed in the cycles has changed in the days that the customer picked', async () => {
  const { dispatch, dmm } = startSagas();
  const page = { aggregatesOutputDtos: [], isLastPage: true };
  service.getAggregatesPaginated.mockResolvedValue(page);
  service.getAggregatesByCategoryPaginated.mockResolvedValue(page);
  service.getIntervalAggregatesPaginated.mockResolvedValue({ spentAmount: 20 });
  service.getIntervalAggregatesByCategoryPaginated.mockResolvedValue({ spentAmount: 2 });
  dispatch(
    graphs.setIntervalsDate({ intervalsDate: { startDate: '2024-01-01', endDate: '2024-01-09' } }),
    graphs.getIntervalAggregatesPaginatedSuccess({ spentAmount: 30 }),
    graphs.getIntervalAggregatesByCategoryPaginatedSuccess({ categoryId: '3', response: { spentAmount: 3 } }),
    graphs.getAggregatePaginatedRequest({ numberOfCyclesRequested: 1 }),
    graphs.getDaysAggregateByCategoryPaginatedRequest({ categoryId: '3', numberOfCyclesRequested: 1 }),
  );
  await pass();
  expect(dmm().graphs).toMatchObject({
    intervalAggregateModel: { spentAmount: 20 },
    intervalAggregateByCategoryModel: { categoryId: '3', spentAmount: 2 },
  });
});

test('budgets that can’t be read again stay, and are read once the phone is online', async () => {
  const { dispatch, dmm } = startSagas();
  const budget = (generalBudget: number) => ({ payload: { budgets: [{ cycleId: 'now', generalBudget }] } });
  service.getBudget.mockResolvedValueOnce(budget(500)).mockRejectedValueOnce({ message: 'no network' }).mockResolvedValue(budget(600));
  dispatch(budgets.getBudgetRequest());
  await pass();
  dispatch(budgets.getBudgetRequest());
  await pass();
  expect(dmm().budgets).toMatchObject({ requestState: RequestState.SUCCESS, budgets: [{ generalBudget: 500 }] });
  goOnline();
  await pass();
  expect(dmm().budgets).toMatchObject({ requestState: RequestState.SUCCESS, budgets: [{ generalBudget: 600 }] });
});

test('budgets that the service could not read have failed', async () => {
  const { dispatch, dmm } = startSagas();
  service.getBudget.mockResolvedValue({ payload: { hasError: true } });
  dispatch(DMMActions.budgets.getBudgetRequest());
  await pass();
  expect(dmm().budgets.requestState).toBe(RequestState.ERROR);
});

test('a profile without forecasts gets the scheduled payments alone', async () => {
  const { dispatch, dmm } = startSagas();
  const payment = (paymentId: string, isForecast: boolean) => ({ paymentId, isForecast, dueDate: '', amount: -1, description: '' });
  const upcomingPayments = [payment('p1', true), payment('p2', false)];
  const flags = { hasAtLeastOneUpcomingPaymentError: false, hasSeenForecastPaymentDetailDisclaimer: false };
  service.getUpcomingPayments.mockResolvedValue({ payload: { upcomingAmount: -2, upcomingPayments, ...flags } });
  dispatch(UserActions.updateUserInfo({ profileExcludedOperations: ['3071'] }), payments.fetchUpcomingPaymentsRequest({}));
  await pass();
  expect(dmm().payments.upcomingPayments).toMatchObject({ totalAmount: -2, upcomingPaymentCollection: [{ paymentId: 'p2' }] });
});

test('a worker that breaks leaves the others running', async () => {
  const { dispatch, dmm } = startSagas();
  service.getBudget.mockResolvedValue({ payload: { budgets: [] } });
  dispatch({ type: DMMActions.graphs.getDaysAggregateByCycleAndCategoryRequest.type, payload: { categoryId: 'x' } });
  dispatch({ type: categories.deletePersonalizedCategoryRequest.type }, budgets.getBudgetRequest());
  await pass();
  expect(dmm().budgets.requestState).toBe(RequestState.SUCCESS);
});
