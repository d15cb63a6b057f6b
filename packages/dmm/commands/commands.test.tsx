import NetInfo from '@react-native-community/netinfo';
import { NativeBridgeNavigation } from '@vantor/core/bridges';
import type { Answers } from '@vantor/core/testing';
import { sleep } from '@vantor/core/utilities';
import { RequestState } from '#constants/RequestState.ts';
import { DMMService } from '#service/DMMService.ts';
import { DMMActions } from '#state/actions.ts';
import { getCurrentCategoryBudgets, getGeneralBudget, selectTotalAmountOfCategoriesBudgets } from '#state/budgets/selectors.ts';
import { aTransaction } from '#testing/aTransaction.ts';
import { startFlow } from '#testing/startFlow.ts';
import { dashboardLoaded } from '#testing/stateAfter.ts';
import { carryOutRequest } from './carryOut.ts';
import type { Command } from './Command.ts';

const { accounts, base, budgets, categories, global, payments, pendingOperations, tags, transactions } = DMMActions;

const dismiss = jest.spyOn(NativeBridgeNavigation, 'dismiss').mockReturnValue();
beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  for (const level of ['log', 'error', 'warn'] as const) jest.spyOn(console, level).mockReturnValue();
  dismiss.mockClear();
});
afterEach(() => jest.useRealTimers());
const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

const accepted = (correlationId: string) => () => ({ data: {}, metadata: { success: true, correlationId } });
const lost = () => undefined as never;
const refused = () => Promise.reject('NO');
type Stage = { status: string; requestedUnits?: number; completedUnits?: number };
const stages = (byId: Readonly<Record<string, Stage | string>>, pollingIntervalMilliseconds?: number) => ({
  data: {
    payload: {
      correlationIds: Object.entries(byId).map(([correlationId, stage]) =>
        Object.assign({ correlationId }, typeof stage === 'string' ? { status: stage } : stage),
      ),
      pollingIntervalMilliseconds,
    },
  },
});
/** One answer after the other; the last one stays. */
const inTurn =
  (...answers: (() => object | Promise<object>)[]) =>
  () =>
    (answers.length > 1 ? answers.shift()! : answers[0]!)();

const start = (answers: Answers, ...actions: Parameters<typeof startFlow>[1] & object) => {
  const flow = startFlow(answers, [dashboardLoaded(), ...actions]);
  const dispatched = jest.spyOn(flow.store, 'dispatch');
  const outcomes: unknown[] = [];
  const carryOut = (command: Partial<Command>) =>
    flow.dispatch(
      carryOutRequest({
        command: {
          concerns: ['budget'],
          send: () => DMMService.deleteBudget({ isToApplyToAllCycles: true }),
          isMade: () => false,
          ...command,
        },
        onOutcome: ({ outcome }) => outcomes.push(outcome),
      }),
    );
  return { ...flow, dispatched, outcomes, carryOut };
};

describe('the state of commands', () => {
  test('each is followed to its own end, and asked for once a second at most', async () => {
    const GetCommandStageStatus = inTurn(
      () => stages({ A: 'Pending' }, 0),
      () => stages({ A: 'Ongoing', B: 'Error' }, -5),
      () => stages({ A: 'Done' }),
    );
    const { dispatch, dmm, asked } = start({ GetCommandStageStatus });
    const labels = { successLabelSingular: 'A', successLabelPlural: '', errorLabelSingular: '', errorLabelPlural: '' };
    const toast = { ...labels, partialSuccessLabelSingular: '', partialSuccessLabelPlural: '' };
    dispatch(
      DMMActions.toasts.addGlobalToastInfo({ correlationId: 'A', ...toast }),
      pendingOperations.addPendingOperation({ correlationId: 'A' }),
    );
    await pass(0.9);
    expect(asked('GetCommandStageStatus')).toHaveLength(1);
    dispatch(pendingOperations.addPendingOperation({ correlationId: 'B' }));
    await pass(0.9);
    expect(asked('GetCommandStageStatus')).toHaveLength(2);
    expect(dmm().pendingOperations.pendingOperations).toEqual([{ correlationId: 'A', status: 'Ongoing' }]);
    await pass(0.2);
    expect(dmm().pendingOperations.pendingOperations).toEqual([]);
    expect(dmm().toasts.globalToastInfo).toMatchObject([{ correlationId: 'A', status: 'Done' }]);
  });

  test('an answer keeps the commands that were added while it came', async () => {
    const GetCommandStageStatus = inTurn(
      async () => {
        await pass(0);
        return stages({ A: 'Ongoing' });
      },
      () => new Promise(() => {}),
    );
    const { dispatch, dmm } = start({ GetCommandStageStatus });
    dispatch(pendingOperations.addPendingOperation({ correlationId: 'A' }));
    dispatch(global.addPendingOperationUpdateTransactionCategory({ updatedTransactionId: 't', correlationId: 'B' }));
    await pass(1);
    expect(dmm().pendingOperations.pendingOperations.map(({ correlationId }) => correlationId)).toEqual(['A', 'B']);
  });

  test.each([
    ['can’t be asked for', () => Promise.reject('DOWN')],
    ['is left out of the answer', () => stages({})],
  ])('that %s for an hour is told after it, and was asked for ever more seldom', async (_, fail) => {
    let isBack = false;
    const { dispatch, dmm, asked } = start({ GetCommandStageStatus: () => (isBack ? stages({ A: 'Done' }) : fail()) });
    dispatch(pendingOperations.addPendingOperation({ correlationId: 'A' }));
    await pass(3600);
    expect(asked('GetCommandStageStatus').length).toBeLessThan(80);
    isBack = true;
    await pass(60);
    expect(dmm().pendingOperations.pendingOperations).toEqual([]);
  });
});

describe('who waits for a change hears that it', () => {
  test.each([
    ['is done', { DeleteBudget: accepted('A'), GetCommandStageStatus: () => stages({ A: 'Done' }) }, 'done', 1],
    ['has failed', { DeleteBudget: accepted('A'), GetCommandStageStatus: () => stages({ A: 'Error' }) }, 'refused', 0],
    ['takes longer', { DeleteBudget: accepted('A'), GetCommandStageStatus: () => stages({ A: 'Ongoing' }) }, 'late', 1],
    ['is refused', { DeleteBudget: refused }, 'refused', 0],
    ['is refused by the answer', { DeleteBudget: () => ({ metadata: { success: false } }) }, 'refused', 0],
    ['may have been made', { DeleteBudget: lost }, 'late', 1],
  ])('%s', async (_, answers, outcome, toldLater) => {
    const { carryOut, outcomes, dmm } = start(answers);
    carryOut({ patience: 10_000, toast: { successLabelSingular: 'A' } as never });
    await pass(11);
    expect(outcomes).toEqual([outcome]);
    expect(dmm().toasts.globalToastInfo).toHaveLength(toldLater);
  });
});

test('a phone without a network sends nothing, and can try again at once', async () => {
  jest.mocked(NetInfo.fetch).mockResolvedValueOnce({ isConnected: false } as never);
  const { carryOut, outcomes, asked } = start({ DeleteBudget: accepted('A') });
  carryOut({});
  await pass(0);
  expect(outcomes).toEqual(['refused']);
  carryOut({});
  await pass(0);
  expect(outcomes).toEqual(['refused', 'taken']);
  expect(asked('DeleteBudget')).toHaveLength(1);
});

test.each([
  ['is refused', { DeleteBudget: refused }],
  ['fails', { DeleteBudget: accepted('A'), GetCommandStageStatus: () => stages({ A: 'Error' }) }],
])(
  'when a change %s, categories and tags that another session has deleted aren’t offered, and figures count without them',
  async (_, answers) => {
    const own = { id: 'own', name: 'Gym', categoryGroup: 'Expenses', iconId: '1', iconBase64: 'icon' } as const;
    const { carryOut, dmm, asked } = start(
      {
        GetPersonalizedCategories: () => ({ data: { personalizedCategory: [] } }),
        GetTags: () => ({ data: { hasUsedTags: true, tags: [] } }),
        ...answers,
      },
      categories.fetchPersonalizedCategoriesSuccess({ personalizedCategory: [own] }),
      tags.getTagsSuccess({ hasUsedTags: true, tags: [{ id: 'x', name: 'Travel' }] }),
    );
    carryOut({});
    await pass(1);
    expect([dmm().categories.customCategories.ids, dmm().tags.tags, asked('GetDmm').length]).toEqual([[], {}, 1]);
  },
);

test('after a refused change, transactions lose the tags that another session has deleted', async () => {
  const { carryOut, dmm } = start(
    {
      DeleteBudget: refused,
      GetPersonalizedCategories: () => ({ data: { personalizedCategory: [] } }),
      GetTags: () => ({ data: { hasUsedTags: true, tags: [] } }),
      GetTransactionsById: () => ({ data: { payload: { transactions: [t] } } }),
    },
    global.fetchTransactionsByIdSuccess([{ ...t, tagIds: ['x'] }]),
  );
  carryOut({});
  await pass(1);
  expect(dmm().transactions.transactionsById.t).toEqual(t);
});

test('a change that wasn’t found after its answer was lost may still come: the figures are read once more', async () => {
  const GetBudget = () => ({ data: { payload: { budgets: [] } } });
  const { carryOut, asked } = start({ DeleteBudget: lost, GetBudget });
  carryOut({});
  await pass(50);
  const soon = asked('GetDmm').length;
  await pass(60);
  expect(asked('GetDmm').length).toBeGreaterThan(soon);
});

test('a change whose end the service never tells ends with what is read', async () => {
  const { carryOut, store, dmm } = start({
    DeleteBudget: accepted('A'),
    GetCommandStageStatus: () => stages({ A: 'Ongoing' }, 60_000),
    GetBudget: () => ({ data: { payload: { currentBudget: { cycleId: 'now', generalBudget: 5972 }, budgets: [] } } }),
  });
  carryOut({ show: budgets.expectBudget({ cycleId: 'now', generalBudget: 900 }), toast: { successLabelSingular: 'A' } as never });
  await pass(300);
  expect(getGeneralBudget(store.getState())).toBe(900);
  await pass(400);
  expect(getGeneralBudget(store.getState())).toBe(5972);
  expect(dmm()).toMatchObject({ pendingOperations: { pendingOperations: [] }, toasts: { globalToastInfo: [{ status: 'Error' }] } });
});

test('a change that the service makes at once is done', async () => {
  const { carryOut, outcomes, store, dmm } = start({});
  carryOut({ send: async () => ({ metadata: { success: true } }), show: budgets.expectBudget({ cycleId: 'now', generalBudget: 900 }) });
  await pass(0);
  expect([outcomes, getGeneralBudget(store.getState()), dmm().expected]).toEqual([['done'], 900, undefined]);
});

test('changes of the same thing follow one another, whatever becomes of each; others don’t wait', async () => {
  const sent: string[] = [];
  const { carryOut, outcomes } = start({});
  const change = (name: string, concerns: string[], seconds: number, error?: unknown) =>
    carryOut({
      concerns,
      send: async () => {
        sent.push(name);
        await new Promise((resolve) => setTimeout(resolve, seconds * 1000));
        if (error) throw error;
        return { metadata: { success: true, correlationId: name } };
      },
    });
  change('first', ['a', 'b'], 2, [{ code: 'NO' }]);
  change('second', ['b'], 1);
  change('other', ['c'], 1);
  await pass(1);
  expect(sent).toEqual(['first', 'other']);
  await pass(2);
  expect(sent).toEqual(['first', 'other', 'second']);
  expect(outcomes).toEqual(['taken', 'refused', 'taken']);
});

const t = aTransaction('t', { cycleId: 'now', categoryId: '1' });
const exclude = (isToExcludeFromAnalysis = true) =>
  transactions.updateExcludeTransactionFromAnalysisRequest({ transactionId: 't', accountId: 'account', isToExcludeFromAnalysis });

test.each([
  ['fails', { status: 'Error' }, 1],
  ['is done in part', { status: 'Done', requestedUnits: 2, completedUnits: 1 }, 1],
  ['is done for fewer than it was sent for', { status: 'Done', requestedUnits: 1 }, 1],
  ['is done', { status: 'Done', requestedUnits: 2, completedUnits: 2 }, 0],
])('what was only shown as changed is read again when the command %s', async (_, stage, times) => {
  const { carryOut, asked, dmm } = start(
    {
      DeleteBudget: accepted('A'),
      GetCommandStageStatus: () => stages({ A: stage }),
      GetTransactionsById: () => ({ data: { payload: { transactions: [t] } } }),
    },
    global.fetchTransactionsByIdSuccess([t]),
  );
  const change = { transactionId: 't', excludedFromAnalysis: true };
  carryOut({
    concerns: ['t'],
    expect: () => transactions.updateExcludeTransactionFromAnalysisSuccess(change),
    toast: { totalUnits: 2 } as never,
  });
  await pass(0);
  expect(asked('GetTransactionsById')).toHaveLength(times);
  expect(dmm().transactions.transactionsById.t?.excludedFromAnalysis).toBe(times === 0);
});

describe('after a lost answer', () => {
  test('the budget is read until it must have the change', async () => {
    let generalBudget = 5972;
    const GetBudget = () => ({ data: { payload: { currentBudget: { cycleId: 'now', generalBudget, categoryBudgets: [] } } } });
    const { carryOut, asked, store } = start({ DeleteBudget: lost, GetBudget });
    carryOut({});
    await pass(3.1);
    expect(getGeneralBudget(store.getState())).toBe(5972);
    generalBudget = 9999;
    await pass(3);
    expect(getGeneralBudget(store.getState())).toBe(9999);
    await pass(600);
    expect(asked('GetBudget')).toHaveLength(2);
  });

  test('an exclusion is read until it is made, and then the dashboard once', async () => {
    let isAway = true;
    const excluded = { ...t, excludedFromAnalysis: true };
    const { dispatch, asked, dmm } = start(
      {
        ExcludeTransactionFromAnalysis: lost,
        GetTransactionsById: () => (isAway ? Promise.reject('DOWN') : { data: { payload: { transactions: [excluded] } } }),
      },
      global.fetchTransactionsByIdSuccess([t]),
    );
    dispatch(exclude());
    await pass(29);
    expect(dmm().transactions.transactionsById.t?.updatedExcludedRequestStatus).toBe(RequestState.LOADING);
    await pass(2);
    expect(dmm().transactions.transactionsById.t?.updatedExcludedRequestStatus).toBeUndefined();
    expect(asked('GetDmm')).toEqual([]);
    isAway = false;
    await pass(12);
    expect(dmm().transactions.transactionsById.t).toEqual(excluded);
    expect(asked('GetDmm')).toHaveLength(1);
    expect(dmm().toasts.globalToastInfo).toMatchObject([{ status: 'Done' }]);
  });

  test('an excluded forecast has left the list, and nobody hears that it failed', async () => {
    const power = { paymentId: 'power', isForecast: true, amount: -40, dueDate: '2024-03-09', description: '' };
    const { dispatch, dmm } = start(
      {
        ExcludeUpcomingPayment: () => ({ metadata: 'lost' }),
        GetUpcommingPayments: () => ({ data: { payload: { upcomingPayments: [] } } }),
      },
      payments.fetchUpcomingPaymentsSuccess({ upcomingPayments: [power] } as never),
    );
    dispatch(payments.excludeUpcomingPaymentRequest(['power']));
    await pass(4);
    expect(dmm().payments.upcomingPayments).toMatchObject({
      upcomingPaymentCollection: [],
      excludedForecastRequestState: RequestState.SUCCESS,
    });
  });

  const gym = { paymentId: 'gym', isForecast: true, amount: -40, dueDate: '2024-03-09', description: '' };
  const limit = accounts.changeAccountsFilteredSelected(['a']);
  test.each([
    ['has left the list', [], false, RequestState.SUCCESS],
    ['has stayed in it', [gym], false, RequestState.ERROR],
    ['has stayed in it, which is limited to others meanwhile', [gym], true, RequestState.ERROR],
  ])('an excluded forecast of an account that the dashboard doesn’t show %s', async (_, upcomingPayments, isLater, state) => {
    const slowly = async (payload: object) => {
      await sleep(1200);
      return { data: { payload } };
    };
    const { dispatch, dmm } = start(
      {
        ExcludeUpcomingPayment: () => ({ metadata: 'lost' }),
        GetCyclesAggregate: refused,
        GetUpcommingPayments: ({ data }) => slowly({ upcomingPayments: data.filterAccountIds ? [] : upcomingPayments }),
      },
      payments.fetchUpcomingPaymentsSuccess({ upcomingPayments: [gym] } as never),
      ...(isLater ? [] : [limit, payments.fetchPaymentsOfAllAccountsSuccess({ upcomingPayments: [gym] } as never)]),
    );
    dispatch(payments.excludeUpcomingPaymentRequest(['gym']));
    await pass(1);
    if (isLater) dispatch(limit, payments.fetchUpcomingPaymentsRequest({ filterAccountIds: ['a'] }));
    await pass(14);
    expect(dmm().payments.upcomingPayments.excludedForecastRequestState).toBe(state);
  });

  test('only the answer about the changed transaction tells', async () => {
    const { dispatch, dmm } = start(
      { ExcludeTransactionFromAnalysis: lost, GetTransactionsById: () => new Promise(() => {}) },
      global.fetchTransactionsByIdSuccess([t]),
    );
    dispatch(exclude());
    await pass(7);
    dispatch(global.fetchTransactionsByIdSuccess([aTransaction('other')]));
    await pass(7);
    dispatch(global.fetchTransactionsByIdSuccess([aTransaction('other')]));
    expect(dmm().transactions.transactionsById.t?.updatedExcludedRequestStatus).toBe(RequestState.LOADING);
  });

  test('only what was made of a change counts as done', async () => {
    const [own, other] = [aTransaction('own', { tagIds: ['x'] }), aTransaction('other')];
    const { carryOut, dmm } = start(
      { GetTransactionsById: () => ({ data: { payload: { transactions: [own, other] } } }) },
      global.fetchTransactionsByIdSuccess([other, aTransaction('own')]),
    );
    carryOut({
      concerns: ['own', 'other'],
      send: () => Promise.reject('LOST'),
      isMade: (told, id) => told.appState.dmm.transactions.transactionsById[id]?.tagIds?.includes('x') ?? false,
      toast: { totalUnits: 2 } as never,
    });
    await pass(7);
    expect(dmm().toasts.globalToastInfo).toMatchObject([{ status: 'Done', requestedUnits: 2, completedUnits: 1 }]);
  });

  test.each([
    ['done', true, 'Done'],
    ['refused', false, undefined],
  ])('who doesn’t wait for the end hears all the same what became of the change: %s', async (outcome, isMade, status) => {
    const { carryOut, outcomes, dmm } = start({ DeleteBudget: lost, GetBudget: () => ({ data: { payload: {} } }) });
    carryOut({ isMade: () => isMade, toast: { successLabelSingular: 'A' } as never });
    await pass(2);
    expect(outcomes).toEqual([]);
    await pass(5);
    expect(outcomes).toEqual([outcome]);
    expect(dmm().toasts.globalToastInfo[0]?.status).toBe(status);
  });
});

describe('a later change of the same thing', () => {
  const told = (generalBudget: number) => ({ data: { payload: { currentBudget: { cycleId: 'now', generalBudget }, budgets: [] } } });
  const change = (generalBudget: number, send: () => Promise<never>): Partial<Command> => ({
    send,
    show: budgets.expectBudget({ cycleId: 'now', generalBudget }),
    isMade: (state) => getGeneralBudget(state) === generalBudget,
    toast: { successLabelSingular: String(generalBudget) } as never,
  });
  const answer = (reply: object) => async () => reply as never;

  test('stays when it is made, and nobody hears that the lost one before it has failed', async () => {
    let isAway = true;
    const { carryOut, store, dmm } = start({
      GetBudget: () => (isAway ? Promise.reject('DOWN') : told(8000)),
      GetCommandStageStatus: () => stages({ B: 'Done' }),
    });
    carryOut(change(9000, () => Promise.reject('LOST')));
    await pass(4);
    expect(getGeneralBudget(store.getState())).toBe(9000);
    carryOut(change(8000, answer(accepted('B')())));
    await pass(1);
    expect(getGeneralBudget(store.getState())).toBe(8000);
    isAway = false;
    await pass(20);
    expect(getGeneralBudget(store.getState())).toBe(8000);
    expect(dmm().toasts.globalToastInfo).toMatchObject([{ correlationId: 'B', status: 'Done' }]);
  });

  const forAllCycles = { kind: 'budget', isForAll: true } as const;
  test.each([
    ['tells the end of a failed one that it makes as well', { kind: 'tags' as const }, { kind: 'tags' as const }, ['B']],
    ['of another kind doesn’t hide that the one before it has failed', { kind: 'tags' as const }, {}, ['A', 'B']],
    ['for all cycles takes the place of one for a single cycle', { kind: 'budget' as const }, forAllCycles, ['B']],
    ['for a single cycle doesn’t hide that one for all has failed', forAllCycles, { kind: 'budget' as const }, ['A', 'B']],
  ])('%s', async (_, first, later, toldOf) => {
    const { carryOut, dmm } = start({
      GetBudget: () => told(8000),
      GetCommandStageStatus: inTurn(
        () => stages({ A: 'Ongoing' }),
        () => stages({ A: 'Error', B: 'Ongoing' }),
        () => stages({ B: 'Done' }),
      ),
    });
    carryOut({ ...change(9000, answer(accepted('A')())), ...first });
    await pass(1);
    carryOut({ ...change(8000, answer(accepted('B')())), ...later });
    await pass(10);
    expect(dmm().toasts.globalToastInfo.map(({ correlationId }) => correlationId)).toEqual(toldOf);
  });

  test('that is refused doesn’t hide that the lost one before it has failed', async () => {
    const { carryOut, outcomes } = start({ GetBudget: () => told(5972) });
    carryOut(change(9000, () => Promise.reject('LOST')));
    await pass(1);
    carryOut(change(8000, () => Promise.reject([{ code: 'NO' }])));
    await pass(7);
    expect(outcomes).toEqual(['refused', 'refused']);
  });

  test('that is refused as well leaves what the service has', async () => {
    const { carryOut, store } = start({}, budgets.getBudgetSuccess(told(5972).data.payload));
    for (const amount of [9000, 8000]) carryOut(change(amount, () => Promise.reject([{ code: 'NO' }])));
    expect(getGeneralBudget(store.getState())).toBe(8000);
    await pass(1);
    expect(getGeneralBudget(store.getState())).toBe(5972);
  });
});

describe('the host’s flow', () => {
  const place = { transactionId: 't', accountId: 'account' };
  const home = { categoryId: '7', name: 'Home', type: 'Canonical', group: 'Expenses', source: 'User' };
  const answerWith = (transaction: object) => () => ({ data: { payload: { transactions: [transaction] } } });
  const changed = answerWith({ ...t, category: home });
  const updatedCategory = { id: '7', name: 'Home', fullPathIcon: 'home.png', relativePathIcon: '' };
  const byHost = (purpose: object, answers: Answers) => {
    const { carryOut, ...flow } = start(
      answers,
      base.setInitialContext({ ...place, ...purpose }),
      transactions.fetchUserTransactionByIdSuccess({ transaction: { ...t, tagIds: ['x'] } }),
      transactions.updatePendingTransactionCategoryStart({ transaction: [t], toCategoryId: '7' }),
      tags.getTagsSuccess({ hasUsedTags: true, tags: [{ id: 'x', name: 'Travel' }] }),
      categories.fetchCanonicalCategoriesSuccess({
        categoryDefinitions: [{ id: '7', name: 'Home', fullPathIcon: 'home.png', categoryDesign: 'Home' as never }],
      }),
    );
    carryOut({
      concerns: ['t'],
      kind: 'tags',
      notIncludeSideEffects: true,
      patience: 30_000,
      isMade: ({ appState }) => appState.dmm.transactions.transactionsById.t?.category?.categoryId === '7',
    });
    return { ...flow, carryOut };
  };
  const isDone = { DeleteBudget: accepted('A'), GetCommandStageStatus: () => stages({ A: 'Done' }) };

  test.each([
    ['R271', 'with the new category', { isToCategorize: true }, { ...isDone, GetUserTransactionsById: changed }, { updatedCategory }],
    ['R271', 'though that can’t be read', { isToCategorize: true }, { ...isDone, GetUserTransactionsById: refused }, { updatedCategory }],
    ['R272', 'with the new tags', { isToAddTags: true }, isDone, { updatedTags: [{ id: 'x', name: 'Travel' }] }],
    [
      'R271',
      'after a lost answer',
      { isToCategorize: true },
      { DeleteBudget: lost, GetUserTransactionsById: changed },
      { updatedCategory },
    ],
    [
      'R271',
      'after a lost answer, though the category can’t be read twice',
      { isToCategorize: true },
      { DeleteBudget: lost, GetUserTransactionsById: inTurn(changed, refused) },
      { updatedCategory },
    ],
  ])('%s ends %s', async (flow, _, purpose, answers, result) => {
    const { outcomes } = byHost(purpose, answers);
    await pass(7);
    expect(dismiss.mock.calls).toEqual([[{ dmm: { ...place, flow, statusUpdateTransaction: 'success', ...result } }]]);
    expect(outcomes).toEqual(['done']);
  });

  test.each([
    ['has failed', { DeleteBudget: accepted('A'), GetCommandStageStatus: () => stages({ A: 'Error' }) }],
    ['was never made', { DeleteBudget: lost }],
  ])('stays open when the change %s', async (_, answers) => {
    const { outcomes } = byHost({ isToCategorize: true }, { GetUserTransactionsById: answerWith(t), ...answers });
    await pass(7);
    expect(dismiss).not.toHaveBeenCalled();
    expect(outcomes).toEqual(['refused']);
  });

  test.each([
    ['the answer to the first was lost', lost, [() => stages({ B: 'Ongoing' }, 8000), () => stages({ B: 'Done' })]],
    [
      'the first is made late',
      accepted('A'),
      [() => stages({ A: 'Ongoing' }), () => stages({ A: 'Done', B: 'Ongoing' }, 8000), () => stages({ B: 'Done' })],
    ],
  ])('ends with the later change where %s', async (_, DeleteBudget, polled) => {
    const answers = { DeleteBudget, GetUserTransactionsById: changed, GetCommandStageStatus: inTurn(...polled) };
    const { carryOut } = byHost({ isToAddTags: true }, answers);
    await pass(1);
    carryOut({
      concerns: ['t'],
      kind: 'tags',
      notIncludeSideEffects: true,
      send: async () => accepted('B')() as never,
      expect: () => transactions.setTransactionTagsLocal({ transactionId: 't', tagIds: ['x'] }),
    });
    await pass(7);
    expect(dismiss).not.toHaveBeenCalled();
    await pass(3);
    expect(dismiss.mock.calls).toMatchObject([[{ dmm: { updatedTags: [{ id: 'x' }] } }]]);
  });

  test('is told once, also when two pollings see the end', async () => {
    const GetCommandStageStatus = inTurn(
      () => stages({ create: 'Pending' }),
      () => stages({ create: 'Done', assign: 'Done' }),
    );
    const { carryOut, dispatch, dmm } = start({ GetCommandStageStatus }, base.setInitialContext({ ...place, isToAddTags: true }));
    dispatch(pendingOperations.addPendingOperation({ correlationId: 'create' }));
    carryOut({
      send: async () => accepted('assign')() as never,
      hold: (operation) => global.addPendingOperationUpdateTransactionCategory({ ...operation, updatedTransactionId: 't' }),
      notIncludeSideEffects: true,
    });
    await pass(10);
    expect(dismiss).toHaveBeenCalledTimes(1);
    expect(dmm().pendingOperations.pendingOperations).toEqual([]);
  });
});

test('what is shown of a change stays while its command runs, whatever an older one for the same transaction brings', async () => {
  const parameters = [{ name: 'transactionPlacementIds', value: [{ transactionId: 't', accountId: 'account' }] }];
  const { dispatch, dmm, asked } = start(
    {
      ExcludeTransactionFromAnalysis: inTurn(accepted('exclude'), accepted('include')),
      GetCommandStageStatus: inTurn(
        () => new Promise(() => {}),
        () => ({
          data: {
            ...stages({ exclude: 'Done', include: 'Ongoing' }).data,
            sideEffectOperations: [{ operation: 'GetTransactionsById', parameters }],
          },
        }),
      ),
      GetTransactionsById: () => ({ data: { payload: { transactions: [{ ...t, excludedFromAnalysis: true }] } } }),
    },
    global.fetchTransactionsByIdSuccess([t]),
  );
  dispatch(exclude());
  await pass(0);
  dispatch(exclude(false));
  await pass(0);
  expect(asked('GetTransactionsById')).toHaveLength(1);
  expect(dmm().transactions.transactionsById.t).toMatchObject({ excludedFromAnalysis: false });
});

describe('a category that is deleted', () => {
  const own = { id: 'own', name: 'Gym', categoryGroup: 'Expenses', iconId: '1', iconBase64: 'icon' } as const;
  const list = { personalizedCategory: [own] };

  test.each([
    ['stays away, also when it is still listed before its command ends', 'Done', []],
    ['comes back when it could not be', 'Error', ['own']],
  ])('%s', async (_, status, ids) => {
    const { dispatch, dmm } = start({
      DeletePersonalizedCategory: accepted('A'),
      GetPersonalizedCategories: () => ({ data: list }),
      GetCommandStageStatus: () => {
        dispatch(categories.fetchPersonalizedCategoriesSuccess(list));
        return stages({ A: status });
      },
    });
    dispatch(categories.fetchPersonalizedCategoriesSuccess(list), categories.deletePersonalizedCategoryRequest({ id: 'own' }));
    await pass(0);
    expect(dmm().categories.customCategories.ids).toEqual(ids);
  });

  test('has no budget from the beginning, whatever becomes of the answer', async () => {
    const categoryBudgets = [
      { categoryId: '9', amount: 650 },
      { categoryId: 'own', amount: 50 },
    ];
    const currentBudget = { cycleId: 'now', categoryBudgets };
    const { dispatch, store } = start({ DeletePersonalizedCategory: lost });
    dispatch(
      categories.fetchPersonalizedCategoriesSuccess(list),
      budgets.getBudgetSuccess({ currentBudget, budgets: [currentBudget] }),
      categories.deletePersonalizedCategoryRequest({ id: 'own' }),
    );
    await pass(1);
    expect(getCurrentCategoryBudgets(store.getState())).toEqual([categoryBudgets[0]]);
    expect(selectTotalAmountOfCategoriesBudgets(store.getState())).toBe(650);
  });
});
