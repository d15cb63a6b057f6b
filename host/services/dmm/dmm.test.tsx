import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { CommunicationEngine } from '@vantor/core/api';
import { NativeBridgeAccounts } from '@vantor/core/bridges';
import { Logger } from '@vantor/core/logging';
import { InterfaceReducer, UserActions, UserReducer } from '@vantor/core/state';
import { DMMSagas } from '@vantor/dmm/effects';
import { type CommandReply, dmmOperations, DMMService } from '@vantor/dmm/service';
import { DMMActions, DMMReducer, DMMState } from '@vantor/dmm/state';
import { isEqual, sumBy } from 'es-toolkit';
import createSagaMiddleware, { type Task } from 'redux-saga';
import { UN_CATEGORIZED_ID } from '@vantor/dmm/constants/categoryIds.ts';
import { getCurrentCycleId, getPerformance } from '@vantor/dmm/state/base/selectors.ts';
import {
  getAllBudgets,
  getCurrentCategoryBudgets,
  getGeneralBudget,
  selectBudgetedCategoriesTotalSpentAmountForCycleId,
} from '@vantor/dmm/state/budgets/selectors.ts';
import * as cycles from '@vantor/dmm/state/cycles/selectors.ts';
import * as series from '@vantor/dmm/state/graphs/seriesSelectors.ts';
import { selectTotalAmountOfUpcomingPaymentsOfSelectedCycle } from '@vantor/dmm/state/payments/selectors.ts';
import { selectSearchTransactions, selectUncategorizedTransactionsByCycleCount } from '@vantor/dmm/state/transactions/selectors.ts';
import { services } from '../index.ts';
import type { DmmTransaction } from './contracts.ts';
import { CREDIT_CARD, MAIN } from './data/accounts.ts';

const { global, pendingOperations, toasts, transactions: transactionActions } = DMMActions;

/** Asks the service as a page does over the network. */
const ask = async (path: string, body: object): Promise<Response> => {
  const reply = await services(path, JSON.stringify(body));
  return new Response(JSON.stringify(reply?.body), { status: reply?.status });
};

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2026, 2, 11, 12), doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, init) => {
    if (typeof url !== 'string' || typeof init?.body !== 'string') throw new TypeError('This call is no operation');
    return ask(url, JSON.parse(init.body));
  });
  for (const method of ['log', 'warn', 'error'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});

const tasks: Task[] = [];
afterEach(() => {
  for (const task of tasks.splice(0)) task.cancel();
  jest.useRealTimers();
});

/** The store, effects and service of a customer who is nobody else's. */
const signIn = (alias = `test-${crypto.randomUUID()}`) => {
  const saga = createSagaMiddleware();
  const appState = combineReducers({ user: UserReducer, interface: InterfaceReducer, dmm: DMMReducer });
  const store = configureStore({
    reducer: combineReducers({ appState }),
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }).concat(saga),
  });
  DMMService.setStore(store);
  CommunicationEngine.setStore(store);
  tasks.push(saga.run(DMMSagas));
  store.dispatch(UserActions.updateUserInfo({ numCis: '4711', alias, sessionId: 'session', profileExcludedOperations: [] }));
  return store;
};

const SEARCH = 'dashboard-transactions';

/** Opens the dashboard, with all transactions of the current cycle on its list. */
const openDashboard = async () => {
  const store = signIn();
  store.dispatch(global.getDmmRequest({ showLoading: true }));
  await jest.advanceTimersByTimeAsync(50);
  const cycleIds = [getCurrentCycleId(store.getState())];
  store.dispatch(
    transactionActions.getSearchTransactionsRequest({ searchId: SEARCH, cycleIds, filters: { limit: 1000 }, isInitialSearch: true }),
  );
  await jest.advanceTimersByTimeAsync(50);
  return store;
};

const euros = (amount: number) => Math.round(amount * 100) / 100;
const spentOn = (list: DmmTransaction[], group = 'Expenses') =>
  euros(-sumBy(list, ({ amount, category }) => (category?.group === group ? amount : 0)));

describe('the dashboard load', () => {
  it('fills every slice, with answers of the form that the module knows', async () => {
    const logError = jest.spyOn(Logger, 'logError');
    const { dmm } = (await openDashboard()).getState().appState;
    const empty = Object.entries(dmm).filter(([name, slice]) => isEqual(slice, DMMState[name as keyof DMMState]));
    expect(empty.map(([name]) => name)).toEqual(['pendingOperations', 'toasts']);
    expect(JSON.stringify(dmm).match(/"requestState":"(loading|error)"/g)).toBeNull();
    expect(logError.mock.calls).toEqual([]);
  });

  it('shows cards and accounts with the host’s pictures', async () => {
    jest.spyOn(NativeBridgeAccounts, 'getAccountImageBySequenceAsync').mockImplementation(async (sequence) => sequence);
    const { data } = (await openDashboard()).getState().appState.dmm.accounts.accounts.normalizedAccounts;
    expect([MAIN, CREDIT_CARD].map((id) => data[id]?.image)).toEqual([MAIN, CREDIT_CARD].map((id) => `data:image/png;base64,${id}`));
  });

  it('gives figures that agree with the transactions', async () => {
    const state = (await openDashboard()).getState();
    const { payload } = await DMMService.searchTransactions({
      isToExcludeCustomerExcludedTransactions: true,
      pagination: { minPageSize: 10_000 },
    });
    const ofCycle = (id: string) => payload.transactions.filter(({ cycleId }) => cycleId === id);
    const cycleIds = cycles.getAllCycleIds(state);
    expect(cycleIds).toHaveLength(24);
    for (const cycleId of cycleIds) {
      expect(cycles.selectCycleAggregateInfo(state, { cycleId })).toMatchObject({
        incomeAmount: euros(-spentOn(ofCycle(cycleId), 'Income')),
        spentAmount: spentOn(ofCycle(cycleId)),
        savedAmount: spentOn(ofCycle(cycleId), 'InvestmentsAndSavings'),
      });
    }

    const [current = '', previous = ''] = cycleIds;
    const spentInBoth = euros(spentOn(ofCycle(current)) + spentOn(ofCycle(previous)));
    expect(euros(sumBy(series.selectDayAggregates(state), ({ spentAmount = 0 }) => spentAmount))).toBe(spentInBoth);

    const weeks = series.selectWeekAggregates(state);
    const spentInWeeks = spentOn(payload.transactions.filter(({ date }) => date >= (weeks.at(-1)?.startDate ?? '')));
    expect(euros(sumBy(weeks, ({ spentAmount = 0 }) => spentAmount))).toBe(spentInWeeks);
    expect(weeks.filter(({ impactedCycles }) => impactedCycles.length === 2)).toHaveLength(3); // at both ends, and between the cycles
    expect(getPerformance(state).performance.cumulativeSpentAmount).toBe(spentOn(ofCycle(current)));

    const uncategorised = ofCycle(current).filter(({ category }) => category?.categoryId === UN_CATEGORIZED_ID);
    expect(selectUncategorizedTransactionsByCycleCount(state, { cycleIds: [current] })).toBe(uncategorised.length);

    const upcomingByDay = sumBy(series.selectDayAggregates(state), ({ upcomingAmount = 0 }) => upcomingAmount);
    expect(euros(upcomingByDay)).toBe(euros(selectTotalAmountOfUpcomingPaymentsOfSelectedCycle(state)));
    expect(upcomingByDay).toBeGreaterThan(0);

    // The bill of February comes on the 20th.
    const all = (await DMMService.searchTransactions({ pagination: { minPageSize: 10_000 } })).payload.transactions;
    const onCard = all.filter(
      (one) => one.accountId === CREDIT_CARD && one.date >= '2026-02' && one.excludedFromAnalysisReason !== 'CreditCardPayment',
    );
    const { balance } = state.appState.dmm.accounts.accounts.normalizedAccounts.data[CREDIT_CARD] ?? {};
    expect(balance).toBe(euros(sumBy(onCard, ({ amount }) => amount)));

    const budgeted = new Set(getCurrentCategoryBudgets(state).map(({ categoryId }) => categoryId));
    const spentOnBudgeted = spentOn(ofCycle(current).filter(({ category }) => budgeted.has(category?.categoryId ?? '')));
    expect(euros(selectBudgetedCategoriesTotalSpentAmountForCycleId(state, { cycleId: current }))).toBe(spentOnBudgeted);
  });
});

type Store = ReturnType<typeof signIn>;
type State = ReturnType<Store['getState']>;

const tagNames = ({ appState }: State) => Object.values(appState.dmm.tags.tags).toSorted();
const inList = (state: State) => selectSearchTransactions(state, SEARCH).transactions ?? [];
const ofCategory = (state: State, categoryId: string) => inList(state).filter(({ category }) => category?.categoryId === categoryId);
const spentOnCategory = (state: State, categoryId: string) =>
  cycles.selectSpentAmountByCategory(state, { cycleId: getCurrentCycleId(state), categoryId });
const SUPERMARKET = '9';
const placementOf = ({ id, accountId, cycleId }: DmmTransaction) => ({ transactionId: id, accountId, cycleId });

interface Change {
  operation: string;
  send: (before: State) => Promise<CommandReply>;
  read: (state: State) => unknown;
  expected: (before: State) => unknown;
}

const changes: Change[] = [
  {
    operation: 'UpdateTransactionCategory',
    send: (before) =>
      DMMService.updateTransactionCategory({
        transactionsToUpdateCategory: ofCategory(before, UN_CATEGORIZED_ID).map(placementOf),
        toCategoryId: SUPERMARKET,
      }),
    read: (state) => [ofCategory(state, UN_CATEGORIZED_ID).length, spentOnCategory(state, SUPERMARKET)],
    expected: (before) => [0, spentOn([...ofCategory(before, SUPERMARKET), ...ofCategory(before, UN_CATEGORIZED_ID)])],
  },
  {
    operation: 'UpdateTransactionCycle',
    send: (before) => {
      const [newest] = inList(before);
      if (!newest?.previousCycleId) throw new Error('There is nothing to move');
      return DMMService.updateTransactionCycle({ ...placementOf(newest), targetContextCycleId: newest.previousCycleId });
    },
    read: (state) => inList(state).map(({ id }) => id),
    expected: (before) =>
      inList(before)
        .slice(1)
        .map(({ id }) => id),
  },
  {
    operation: 'ExcludeTransactionsFromAnalysis',
    send: (before) =>
      DMMService.excludeTransactionsFromAnalysis({
        transactionsToExclude: ofCategory(before, SUPERMARKET).map(placementOf),
        isToExcludeFromAnalysis: true,
      }),
    read: (state) => [ofCategory(state, SUPERMARKET).every((entry) => entry.excludedFromAnalysis), spentOnCategory(state, SUPERMARKET)],
    expected: () => [true, undefined],
  },
  {
    operation: 'UpdateBudget',
    send: () => DMMService.updateBudget({ budgetAmount: 1234, isToApplyToAllCycles: false }),
    read: (state) => [getGeneralBudget(state), getCurrentCategoryBudgets(state).length, getAllBudgets(state)?.at(-1)?.generalBudget],
    expected: (before) => [1234, 0, getAllBudgets(before)?.at(-1)?.generalBudget],
  },
  {
    operation: 'CreateTags',
    send: () => DMMService.createTags({ tagNames: ['Obras'] }),
    read: tagNames,
    expected: (before) => [...tagNames(before), 'Obras'].toSorted(),
  },
  {
    operation: 'AddTagsToTransactions',
    send: (before) =>
      DMMService.addTagsToTransactions({ transactions: inList(before).slice(0, 2).map(placementOf), toAddTagIds: ['prendas'] }),
    read: (state) => inList(state).filter(({ tagIds }) => tagIds?.includes('prendas')).length,
    expected: () => 2,
  },
  {
    operation: 'SetPayday',
    send: () => DMMService.setPayday({ payday: 10, isToAlterPreviousCycles: true }),
    read: (state) => cycles.selectStartDateByCycle(state, { cycleId: getCurrentCycleId(state) }),
    expected: () => '2026-03-10T00:00:00.0000000Z',
  },
];

describe.each(changes)('$operation', ({ operation, send, read, expected }) => {
  /** Sends the change as a screen does, and waits until the service has ended it and the module has read what changed. */
  const run = async (store: Store) => {
    const { correlationId = '' } = (await send(store.getState())).metadata;
    const label = 'a text';
    const labels = { successLabelSingular: label, errorLabelSingular: label, partialSuccessLabelSingular: label };
    const pluralLabels = { successLabelPlural: label, errorLabelPlural: label, partialSuccessLabelPlural: label };
    store.dispatch(toasts.addGlobalToastInfo({ correlationId, ...labels, ...pluralLabels }));
    store.dispatch(pendingOperations.addPendingOperation({ correlationId }));
    await jest.advanceTimersByTimeAsync(5000);
    return store.getState().appState.dmm.toasts.globalToastInfo[0]?.status;
  };

  it('changes what the module shows', async () => {
    const store = await openDashboard();
    const before = store.getState();
    expect(await run(store)).toBe('Done');
    expect(read(store.getState())).toEqual(expected(before));
    expect(expected(before)).not.toEqual(read(before));
  });

  it('changes nothing when it fails after its start', async () => {
    const store = await openDashboard();
    const before = store.getState();
    await ask('/api/behaviour', { alias: before.appState.user.userInfo.alias, operation, behaviour: 'failing-later' });
    expect(await run(store)).toBe('Error');
    store.dispatch(global.getDmmRequest({ showLoading: true }));
    await jest.advanceTimersByTimeAsync(50);
    expect(read(store.getState())).toEqual(read(before));
  });
});

describe('a search', () => {
  const find = async (description: string, pagination = {}) =>
    (await DMMService.searchTransactions({ description, pagination: { minPageSize: 10_000, ...pagination } })).payload;

  it('finds by category, tag and amount too, and its count is that of its list', async () => {
    signIn();
    const { transactions } = await find('');
    const first = transactions.find(({ tagIds }) => tagIds?.includes('leonor'));
    const amount = Math.abs(first?.amount ?? 0)
      .toFixed(2)
      .replace('.', ',');
    const found = await Promise.all([first?.category?.name ?? '', 'Leonor', amount].map((words) => find(words)));
    expect(found.every((page) => page.transactions.some(({ id }) => id === first?.id))).toBe(true);
    expect(found.every((page) => page.transactions.length < transactions.length)).toBe(true);

    const { payload } = await DMMService.getTransactionsStatistics({
      isToExcludeCustomerExcludedTransactions: true,
      statisticsGranularity: 'Cycle',
    });
    const counted = transactions.filter(({ excludedFromAnalysis }) => !excludedFromAnalysis);
    expect(counted.length).toBeLessThan(transactions.length);
    expect(payload.globalStatistics).toEqual({
      transactionCount: transactions.length,
      transactionAmount: euros(sumBy(counted, (transaction) => transaction.amount)),
    });
  });

  it('finds each transaction by its exact amount', async () => {
    signIn();
    const { transactions } = await find('', { minPageSize: 50 });
    for (const { id, amount } of transactions) {
      const limits = { minAmount: Math.abs(amount), maxAmount: Math.abs(amount) };
      const { payload } = await DMMService.searchTransactions({ ...limits, pagination: { minPageSize: 10_000 } });
      expect(payload.transactions.map((found) => found.id)).toContain(id);
    }
  });

  it('goes on after its last transaction, when that has moved away too', async () => {
    signIn();
    const cycleIds = ['2026-03'];
    const pageAfter = async (continuationToken?: string) =>
      (await DMMService.searchTransactions({ cycleIds, pagination: { minPageSize: 4, continuationToken } })).payload;
    const [first, second] = [
      await pageAfter(),
      (await DMMService.searchTransactions({ cycleIds, pagination: { minPageSize: 8 } })).payload,
    ];
    await DMMService.updateTransactionsCycle({
      transactionsToUpdateCycle: first.transactions.map(placementOf),
      toCycleId: '2026-02',
    } as never);
    await jest.advanceTimersByTimeAsync(3000);
    const next = await pageAfter(first.pagination?.continuationToken);
    expect(next.transactions.map(({ id }) => id)).toEqual(second.transactions.slice(4).map(({ id }) => id));
  });
});

it('a transaction that was moved to another cycle stands on the same day of it in charts, periods and searches', async () => {
  signIn();
  const search = async (filters: object) =>
    (await DMMService.searchTransactions({ ...filters, isToExcludeCustomerExcludedTransactions: true, pagination: { minPageSize: 1000 } }))
      .payload.transactions;
  const moved = (await search({ cycleIds: ['2026-03'], categoryGroup: 'Expenses' })).slice(0, 5);
  await DMMService.updateTransactionsCycle({ transactionsToUpdateCycle: moved.map(placementOf), toCycleId: '2026-02' } as never);
  await jest.advanceTimersByTimeAsync(3000);

  const lastDay = '2026-02-24T00:00:00.0000000Z';
  const days = { startDate: lastDay, endDate: lastDay };
  const found = await search({ cycleIds: ['2026-02'], ...days });
  expect(found).toEqual(expect.arrayContaining(moved.map(({ id }) => expect.objectContaining({ id }))));
  const { aggregatesOutputDtos } = await DMMService.getAggregatesPaginated({ numberOfCyclesRequested: 2 });
  expect(aggregatesOutputDtos[1]?.dayAggregatesDto?.days?.[0]).toMatchObject({ date: lastDay, spentAmount: spentOn(found) });
  expect(await DMMService.getIntervalAggregatesPaginated(days)).toMatchObject({ spentAmount: spentOn(found) });
});

it('a new customer gets a dashboard from the setup', async () => {
  signIn('new-customer');
  const readAction = async () => (await DMMService.getDMM({ isRefreshing: true })).payload.action;
  expect(await readAction()).toBe('SETUP_ACCOUNT');
  await DMMService.createContext({ data: { payday: 1, selectedAccountNumbers: ['100451'] } });
  expect(await readAction()).toBe('SETUP_ONGOING');
  await jest.advanceTimersByTimeAsync(3000);
  expect(await readAction()).toBe('DASHBOARD');
});

it.each([
  ['', false],
  [' surf ', false],
  ['Natação', true],
])('an own category called "%s" is created: %s', async (name, success) => {
  signIn();
  const category = { name, iconId: 'waves', categoryGroup: 'Expenses' } as const;
  expect((await DMMService.createPersonalizedCategory({ category })).metadata.success).toBe(success);
});

describe('customers by alias', () => {
  const tag = async () => (await DMMService.createTags({ tagNames: ['Obras'] })).metadata;
  const stageOf = async (correlationId = '') => {
    await jest.advanceTimersByTimeAsync(3000);
    const { payload } = await DMMService.getCommandStageStatus({ correlationIds: [{ correlationId }] });
    return payload.correlationIds?.[0];
  };

  it('adjusting: the dashboard comes after some replies', async () => {
    signIn('adjusting-1');
    const actions: string[] = [];
    for (let reply = 0; reply < 4; reply += 1) actions.push((await DMMService.getDMM({ isRefreshing: true })).payload.action);
    expect(actions).toEqual([...Array<string>(3).fill('ADJUSTMENTS_ONGOING'), 'DASHBOARD']);
  });

  it('refused and endless: no change is made', async () => {
    signIn('refused-1');
    expect(await tag()).toMatchObject({ success: false });
    signIn('endless-1');
    expect(await stageOf((await tag()).correlationId)).toMatchObject({ status: 'Ongoing' });
  });

  it('partial: a half of the transactions changes', async () => {
    signIn('partial-1');
    const { payload } = await DMMService.searchTransactions({ pagination: { minPageSize: 4 } });
    const request = { transactionsToUpdateCategory: payload.transactions.map(placementOf), toCategoryId: SUPERMARKET };
    const { metadata } = await DMMService.updateTransactionCategory(request);
    expect(await stageOf(metadata.correlationId)).toMatchObject({ status: 'Done', requestedUnits: 4, completedUnits: 2 });
  });

  it('recent: their only month to compare with is the average', async () => {
    signIn('recent-1');
    const [now, before] = (await DMMService.getCyclesAggregate({})).payload.cyclesAggregate;
    const amountBefore = Object.fromEntries(before?.categories?.map(({ id, spentAmount }) => [id, spentAmount]) ?? []);
    expect(now?.categories?.map(({ average }) => average)).toEqual(now?.categories?.map(({ id }) => amountBefore[id] ?? 0));
  });

  it('renewing: the consent holds some seconds later', async () => {
    signIn('renewing-1');
    const readStatus = async () => (await DMMService.getAccounts()).payload.openBankingAccounts?.[0]?.status;
    expect(await readStatus()).toBe('Loading');
    await jest.advanceTimersByTimeAsync(9000);
    expect(await readStatus()).toBe('Active');
  });
});

it('every operation of the module is served, and refuses a request without a customer', async () => {
  const names = Object.values(dmmOperations).map(({ url }) => url);
  const replies = await Promise.all(names.map((url) => ask(url, { data: {} })));
  expect(new Set(replies.map(({ status }) => status))).toEqual(new Set([400]));
  expect(await replies[0]?.json()).toEqual({ errors: [{ code: 'MISSING_FIELD', message: '"cis" must be a number' }] });
});
