import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { CommunicationEngine } from '@vantor/core/api';
import { ErrorHub } from '@vantor/core/errors';
import { Logger } from '@vantor/core/logging';
import { InterfaceReducer, UserActions, UserReducer } from '@vantor/core/state';
import { NestraSagas } from '@vantor/nestra/effects';
import { type ChangeOutcome, NestraService } from '@vantor/nestra/service';
import { NestraActions as actions, NestraReducer, selectSelectedVault, selectVaults } from '@vantor/nestra/state';
import { sumBy } from 'es-toolkit';
import ReactNativeBlobUtil from 'react-native-blob-util';
import createSagaMiddleware, { type Task } from 'redux-saga';
import { services } from '../index.ts';
import { goalLink } from './data/accounts.ts';

const MAIN = 100451;
const HOME = 100467;
const SHARED = 100483;
const SMS = { authenticationType: 'Sms', token: '1234567' };
const settle = () => jest.advanceTimersByTimeAsync(50);

const files = new Map<string, string>();
beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2026, 2, 11, 12), doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  files.clear();
  const fs = {
    dirs: { CacheDir: '/cache' },
    writeFile: async (path: string, content: string) => void files.set(path, content),
    exists: async (path: string) => files.has(path),
  };
  jest.replaceProperty(ReactNativeBlobUtil, 'fs', fs as never);
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, init) => {
    if (typeof url !== 'string' || typeof init?.body !== 'string') throw new TypeError('This call is no operation');
    const { status, body } = await services(url.replace(/^.*(?=\/api\/rpc)/, '/api/nestra'), init.body);
    return new Response(JSON.stringify(body), { status });
  });
  for (const method of ['log', 'warn', 'error'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});

let task: Task | undefined;
afterEach(() => {
  task?.cancel();
  jest.useRealTimers();
  jest.restoreAllMocks();
  for (const topic of ['fatal', 'error'] as const) ErrorHub.removeTopic(topic);
});

/** The store, effects and service of a customer who is nobody else's, once the flow has started. */
const signIn = async (start = 'test', targetSystem = 'TVQ') => {
  const saga = createSagaMiddleware();
  const appState = combineReducers({ user: UserReducer, interface: InterfaceReducer, nestra: NestraReducer });
  const store = configureStore({
    reducer: combineReducers({ appState }),
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }).concat(saga),
  });
  NestraService.setStore(store);
  CommunicationEngine.setStore(store);
  task = saga.run(NestraSagas);
  const alias = `${start}-${crypto.randomUUID()}`;
  store.dispatch(UserActions.updateUserInfo({ alias, sessionId: 'session', language: 'EN', targetSystem }));
  store.dispatch(actions.getInitOperationRequest({}));
  store.dispatch(actions.getCategoriesImagesNamesSuggestionsRequest());
  await settle();
  const nestra = () => store.getState().appState.nestra;
  const readDashboard = async (accountId = MAIN) => {
    store.dispatch(actions.getDashboardRequest({ accountId }));
    await settle();
    return selectVaults(store.getState());
  };
  return {
    alias,
    store,
    nestra,
    readDashboard,
    /** A vault by its name, as the service has it now. */
    read: async (name: string) => {
      const found = (await readDashboard()).find((vault) => vault.name === name);
      if (!found) throw new Error(`There is no vault "${name}"`);
      return found;
    },
    /** The newest first. */
    readEvents: async (vaultId: number) => {
      store.dispatch(actions.updateVaultIdSelected(vaultId));
      store.dispatch(actions.getVaultEventsRequest({ accountId: MAIN, vaultId }));
      await settle();
      const { ids = [], data = {} } = selectSelectedVault(store.getState())?.events.eventGroup ?? {};
      return ids
        .toSorted()
        .reverse()
        .flatMap((day) => data[day] ?? []);
    },
    balance: async (accountId = MAIN) => {
      const { accountsInformation } = await NestraService.getInitOperation();
      return accountsInformation.find(({ account }) => account.id === accountId)?.account.balance ?? 0;
    },
  };
};

/** What a change has brought; a refusal is thrown. */
const made = async <Data,>(change: Promise<ChangeOutcome<Data>>): Promise<Data> => {
  const answer = await change;
  if (answer.outcome === 'done') return answer.data;
  throw answer.outcome === 'refused' ? answer.error : new Error('Nobody knows the outcome');
};

type CodeRequest = Parameters<typeof NestraService.aliasAuthenticationMessage>[0];
const askForCode = (transactionAmount?: number, transaction: CodeRequest['transaction'] = 'DomesticTransfer', credentialType = 'Sms') =>
  NestraService.aliasAuthenticationMessage({ accountId: MAIN, transaction, transactionAmount, credentialType });

const begin = (operation: 'Deposit' | 'Withdrawal', vaultId: number) =>
  NestraService.initTransferContextOperation({ accountId: MAIN, vaultId, operation });

const move = async (operation: 'Deposit' | 'Withdrawal', vaultId: number, amount: number, other: object = { accountId: MAIN }) => {
  await begin(operation, vaultId);
  const { information } = await NestraService.executeTransferSimulationOperation({ amount, ...other });
  await askForCode(amount);
  return { information, ...(await made(NestraService.executeTransferOperation(SMS))) };
};

const rule = {
  accountId: MAIN,
  ruleType: 'Custom',
  periodicityType: 'Weekly',
  amount: 25,
  firstTransferDate: '2026-03-13T00:00:00.000Z',
} as const;

const addRule = async (vaultId: number, changes?: Partial<Parameters<typeof NestraService.getScheduleTransfer>[0]>) => {
  await NestraService.initTransferContextOperation({ accountId: MAIN, vaultId, operation: 'ScheduleRecurringDeposit' });
  await NestraService.getScheduleTransferSimulation(rule);
  await askForCode(rule.amount, 'ScheduleTransfer');
  return made(NestraService.getScheduleTransfer({ ...rule, vaultId, ...SMS, ...changes }));
};

describe('the start', () => {
  test('shows accounts with their vaults, all in the form that the module knows', async () => {
    const logError = jest.spyOn(Logger, 'logError');
    const { store, nestra, readDashboard, readEvents } = await signIn();
    const vaults = await readDashboard();
    expect(nestra().accounts.map(({ hasNestra }) => hasNestra)).toEqual([true, true, false]);
    expect(nestra()).toMatchObject({ accountSelectedId: MAIN, balance: Math.round(100 * sumBy(vaults, ({ balance }) => balance)) / 100 });
    expect(vaults.map(({ type, goalInformation: goal }) => [type, goal?.goalCompleted, goal?.targetDateOutDated])).toEqual([
      ['MoneyBox', undefined, undefined],
      ['EmergencyFund', false, undefined],
      ['GenericVault', false, false],
      ['GenericVault', true, false],
      ['GenericVault', false, true],
      ['GenericVault', false, undefined],
    ]);
    expect(vaults.every(({ category, image }) => category && image)).toBe(true);
    expect(vaults.at(-1)?.image).toBe([...files.keys()][0]);
    expect(nestra().unseenCompletedGoalsVaultIds).toEqual([vaults[3]?.id]);

    const withRules = vaults.find(({ recurringScheduleTransfers }) => recurringScheduleTransfers.length === 2);
    await readEvents(withRules?.id ?? 0);
    expect(selectSelectedVault(store.getState())?.events.paginationInf.totalItems).toBeGreaterThanOrEqual(60);
    expect(logError).not.toHaveBeenCalled();
  });

  test('the goal that the bank’s app names is there', async () => {
    const { nestra, readDashboard } = await signIn();
    expect(nestra().accounts[0]?.accountNumber).toBe(goalLink.accountNumber);
    expect((await readDashboard()).find(({ id }) => id === goalLink.vaultId)?.name).toBe('Férias nos Açores');
  });

  test.each([
    ['new', 3, []],
    ['accountless', 0, ['NoAccounts']],
    ['minor', 3, ['UnderAge']],
  ])('finds no vaults for a customer who is "%s"', async (start, accounts, blockingReasons) => {
    const { nestra } = await signIn(start);
    expect(nestra().accounts).toHaveLength(accounts);
    expect(nestra().initialInformation).toEqual({ anyAccountSubscribed: false, blockingReasons });
  });

  test.each([
    ['free', 'plan_free', 0],
    ['plus', 'plan_plus', 2],
  ])('a customer who is "%s" has all the goals that the second brand allows', async (start, currentPlan, reached) => {
    const { nestra, readDashboard } = await signIn(start, 'QX');
    await readDashboard();
    expect(nestra().customVaultsPlanInfo).toEqual({ currentPlan, needToUpdate: true });
    expect(nestra().unseenCompletedGoalsVaultIds).toHaveLength(reached);
  });

  test('an account is subscribed once the data of all its holders is up to date', async () => {
    const { alias, nestra } = await signIn('outdated');
    const subscribe = async (accountId: number) => {
      const document = { accountId, type: 'All', moment: 'ServiceSubscription' } as const;
      await NestraService.setDocumentAsAcceptedOperation(document);
      await askForCode(undefined, 'SubscribeProduct');
      return (await NestraService.subscribeServiceOperation({ accountId, hasAcceptedDocumentation: true, ...SMS })).outcome;
    };
    const ids = nestra().accounts.map(({ id }) => id);
    const outcomes: string[] = [];
    for (const id of ids) outcomes.push(await subscribe(id));
    expect(outcomes).toEqual(['refused', 'refused', 'refused', 'done', 'done']);
    await services('/api/profile', JSON.stringify({ alias }));
    expect([await subscribe(ids[0]!), await subscribe(ids[2]!)]).toEqual(['done', 'refused']);
  });

  test('an account is subscribed once its terms are accepted', async () => {
    const { readDashboard } = await signIn('new');
    const subscribe = () => made(NestraService.subscribeServiceOperation({ accountId: SHARED, hasAcceptedDocumentation: true, ...SMS }));
    await askForCode(undefined, 'SubscribeProduct');
    await expect(subscribe()).rejects.toMatchObject({ code: 'DOCUMENT_NOT_ACCEPTED' });
    const document = { accountId: SHARED, type: 'All', moment: 'ServiceSubscription' } as const;
    const { base64Document } = await NestraService.getTermsAndConditionsDocument(document);
    expect(atob(base64Document)).toMatch(/^%PDF[^]*%%EOF$/);
    await NestraService.setDocumentAsAcceptedOperation(document);
    await subscribe();
    expect((await readDashboard(SHARED)).map(({ type, goalInformation }) => [type, goalInformation])).toEqual([
      ['MoneyBox', undefined],
      ['EmergencyFund', undefined],
    ]);
  });
});

describe('money that moves once', () => {
  test('a deposit and a withdrawal change both sides, and each adds an event', async () => {
    const { read, readEvents, balance } = await signIn();
    const before = { vault: await read('Casa na praia'), account: await balance() };
    const { id } = before.vault;

    const { information, creditTransactionHistory } = await move('Deposit', id, 120.35);
    expect(information).toMatchObject({
      isAccountingTransfer: true,
      creditVault: { id, balanceAfterTransaction: before.vault.balance + 120.35 },
    });
    expect(await balance()).toBeCloseTo(before.account - 120.35, 2);
    expect((await read('Casa na praia')).balance).toBeCloseTo(before.vault.balance + 120.35, 2);

    await move('Withdrawal', id, 20.35);
    expect(await balance()).toBeCloseTo(before.account - 100, 2);
    expect((await read('Casa na praia')).balance).toBeCloseTo(before.vault.balance + 100, 2);

    const [withdrawn, added] = await readEvents(id);
    expect([withdrawn?.eventType, withdrawn?.transactionHistory?.amount]).toEqual(['DebitExternalTransfer', 20.35]);
    expect(added).toMatchObject({ eventType: 'CreditExternalTransfer', transactionHistory: { id: creditTransactionHistory?.id } });
    const proof = await NestraService.sendTransferProof({ accountId: MAIN, transactionId: added?.id });
    expect(atob(proof.base64Document)).toContain('120.35');
  });

  test('between two vaults, each names the other', async () => {
    const { read, readEvents } = await signIn();
    const [beach, box] = [await read('Casa na praia'), await read('Mealheiro')];
    await move('Withdrawal', beach.id, 50, { vaultId: box.id });
    expect((await read('Mealheiro')).balance).toBeCloseTo(box.balance + 50, 2);
    expect((await readEvents(box.id))[0]).toMatchObject({ eventType: 'CreditInternalTransfer', parameters: ['Casa na praia'] });
    expect((await readEvents(beach.id))[0]).toMatchObject({ eventType: 'DebitInternalTransfer', parameters: ['Mealheiro'] });
  });

  test('an account can pay for it', async () => {
    const { read, balance } = await signIn();
    const { id } = await read('Casa na praia');
    const before = await balance(HOME);
    const { information } = await move('Deposit', id, 10, { accountId: HOME });
    expect(information).toMatchObject({ commissions: 0.5, debitAccount: {} });
    expect(await balance(HOME)).toBeCloseTo(before - 10.5, 2);
  });

  test('by wish of the panel it is done, and its answer is lost', async () => {
    const { alias, read } = await signIn();
    const { id, balance } = await read('Casa na praia');
    await services('/api/behaviour', JSON.stringify({ alias, operation: 'ExecuteTransfer', behaviour: 'losing' }));
    await expect(move('Deposit', id, 10)).rejects.toThrow('Nobody knows');
    expect((await read('Casa na praia')).balance).toBe(balance + 10);
  });

  test('it can create its goal', async () => {
    const { read } = await signIn();
    await NestraService.initTransferContextOperation({ accountId: MAIN, operation: 'DepositAndCreateGoal' });
    const newVaultInformation = { description: 'Someday', category: 'DECIDE_LATER' };
    await NestraService.executeTransferSimulationOperation({ accountId: MAIN, amount: 30, newVaultInformation });
    await askForCode(30);
    const { creditTransactionHistory } = await made(NestraService.executeTransferOperation(SMS));
    expect(await read('Someday')).toMatchObject({ id: creditTransactionHistory?.vaultId, balance: 30, categoryId: 'DECIDE_LATER' });
  });
});

describe('goals', () => {
  const goal = { accountId: MAIN, name: 'Boat', category: '1', useCustomImage: true, removeCustomImage: false };

  test('are created with a picture, completed, changed and closed', async () => {
    const { read, nestra, readEvents, readDashboard } = await signIn();
    const picture = { accountId: MAIN, imageContextId: 0, imageContext: 'Vault', binaryBase64: 'AAAA' } as const;
    const { imageId } = await NestraService.imageUpload(picture);
    const { vaultId } = await made(
      NestraService.createVaultOperation({ ...goal, targetBalance: 40, targetDate: '2026-06-01T00:00:00.000Z' }),
    );
    expect(await read('Boat')).toMatchObject({ id: vaultId, imageId, goalInformation: { missingDays: 82 } });

    await move('Deposit', vaultId, 40);
    await read('Boat');
    expect(nestra().unseenCompletedGoalsVaultIds).toContain(vaultId);
    await NestraService.logActivity({ activityType: 'ViewCompletedGoalBanner', vaultId });
    await read('Boat');
    expect(nestra().unseenCompletedGoalsVaultIds).not.toContain(vaultId);

    await made(NestraService.editVaultOperation({ ...goal, vaultId, name: 'Ship', useCustomImage: false, removeCustomImage: true }));
    const { imageId: kept, goalInformation } = await read('Ship');
    expect([kept, goalInformation]).toEqual([undefined, undefined]);
    expect((await readEvents(vaultId)).map(({ eventType }) => eventType)).toEqual([
      'VaultEdited',
      'GoalCompleted',
      'CreditExternalTransfer',
      'VaultCreated',
    ]);

    const box = await read('Mealheiro');
    await made(NestraService.closeVaultOperation({ accountId: MAIN, vaultId }));
    expect((await readDashboard()).some(({ id }) => id === vaultId)).toBe(false);
    expect((await read('Mealheiro')).balance).toBeCloseTo(box.balance + 40, 2);
  });

  test('are celebrated until their events are seen, and not before the module knows that they are reached', async () => {
    const { read, readEvents } = await signIn();
    const { vaultId } = await made(NestraService.createVaultOperation({ ...goal, useCustomImage: false, targetBalance: 40 }));
    const isCelebrated = async () => (await read('Boat')).goalInformation?.showGoalCompletedAnimation;
    await move('Deposit', vaultId, 40);
    await readEvents(vaultId);
    expect(await isCelebrated()).toBe(true);
    await readEvents(vaultId);
    expect(await isCelebrated()).toBe(false);
  });

  test('keep the customer’s order', async () => {
    const { readDashboard } = await signIn();
    const ids = (await readDashboard()).map(({ id }) => id).toReversed();
    await made(NestraService.sortVaultsOperation({ accountId: MAIN, vaults: ids.map((vaultId, order) => ({ vaultId, order })) }));
    expect((await readDashboard()).map(({ id }) => id)).toEqual(ids);
  });

  test('have a limit in the second brand', async () => {
    const { nestra, readDashboard } = await signIn('test', 'QX');
    const create = () => made(NestraService.createVaultOperation({ ...goal, useCustomImage: false }));
    await readDashboard();
    expect(nestra().customVaultsPlanInfo).toEqual({ currentPlan: 'plan_plus', needToUpdate: false });
    await NestraService.initTransferContextOperation({ accountId: MAIN, operation: 'DepositAndCreateGoal' });
    await create();
    const another = { accountId: MAIN, amount: 10, newVaultInformation: { description: 'Another', category: 'DECIDE_LATER' } };
    await expect(NestraService.executeTransferSimulationOperation(another)).rejects.toMatchObject([{ code: 'NoProcessInCache' }]);
    await readDashboard();
    expect(nestra().customVaultsPlanInfo?.needToUpdate).toBe(true);
    await expect(create()).rejects.toMatchObject({ errorMessage: 'Your plan allows no more goals' });
  });
});

test('the second brand has an emergency fund of its own name', async () => {
  const { read, nestra } = await signIn('usual', 'QX');
  expect(await read('Fundo de emergência')).toMatchObject({ type: 'EmergencyFund' });
  expect(JSON.stringify(nestra().categories)).not.toContain('Reserva');
});

test.each([
  ['2026-06-11', 400],
  ['2026-06-10', 600],
])('what a month takes is reckoned in whole months: until %s, %d', async (targetDate, needValuePerMonth) => {
  await signIn();
  const suggestion = NestraService.calculateSuggestionsOperation({
    accountId: MAIN,
    targetAmount: 1200,
    targetDate: `${targetDate}T00:00:00.000Z`,
  });
  await expect(suggestion).resolves.toMatchObject({ needValuePerMonth });
});

test('rules are carried out on their day, with the amount that they have by then', async () => {
  const { read, readEvents, balance } = await signIn();
  const { id, balance: first } = await read('Casa na praia');
  await expect(addRule(id)).resolves.toMatchObject({ creditVault: { id } });
  expect(await read('Casa na praia')).toMatchObject({ balance: first, recurringScheduleTransfers: [{ amount: 25, weekDay: 'Friday' }] });

  jest.setSystemTime(new Date(2026, 2, 13, 12));
  expect((await read('Casa na praia')).balance).toBe(first + 25);

  const known = { accountId: MAIN, vaultId: id, ruleType: 'Custom' } as const;
  const positions = { authenticationType: 'MultiChannelPositions', multiChannelPositions: ['4', '0', '7'] };
  await NestraService.initChangeRecurringSchedule(known);
  await askForCode(30, 'EditScheduleTransfer', 'MultiChannelPositions');
  await made(NestraService.changeRecurringScheduleTransferOperation({ ...known, ...positions, amount: 30 }));
  const before = await balance();
  jest.setSystemTime(new Date(2026, 2, 28, 12));
  expect((await read('Casa na praia')).balance).toBe(first + 85);
  expect(await balance()).toBeLessThanOrEqual(before - 60);

  await askForCode(30, 'CancelScheduleTransfer', 'MultiChannelPositions');
  await made(NestraService.cancelRecurringScheduleTransferOperation({ ...known, ...positions }));
  jest.setSystemTime(new Date(2026, 3, 11, 12));
  expect(await read('Casa na praia')).toMatchObject({ balance: first + 85, recurringScheduleTransfers: [] });
  expect((await readEvents(id)).slice(0, 6).map(({ eventType }) => eventType)).toEqual([
    'ScheduleTransferDeleted',
    'ScheduleTransferReceived',
    'ScheduleTransferReceived',
    'ScheduleTransferEdited',
    'ScheduleTransferReceived',
    'ScheduleTransferCreated',
  ]);
});

describe('the bank refuses', () => {
  const simulate = (amount = 10) => NestraService.executeTransferSimulationOperation({ accountId: MAIN, amount });
  const execute = (answer: Parameters<typeof NestraService.executeTransferOperation>[0] = SMS) =>
    made(NestraService.executeTransferOperation(answer));

  test.each<[string, (id: number) => Promise<unknown>, string]>([
    ['a simulation without a context', () => simulate(), 'NoProcessInCache'],
    ['a transfer without a simulation', (id) => begin('Deposit', id).then(() => execute()), 'NoProcessInCache'],
    ['a transfer a second time', (id) => move('Deposit', id, 10).then(() => execute()), 'NoProcessInCache'],
    [
      'a transfer into a goal that was closed since',
      (id) =>
        begin('Deposit', id)
          .then(() => simulate())
          .then(() => made(NestraService.closeVaultOperation({ accountId: MAIN, vaultId: id })))
          .then(() => askForCode(10))
          .then(() => execute()),
      'NoProcessInCache',
    ],
    [
      'a transfer that nobody confirmed',
      (id) =>
        begin('Deposit', id)
          .then(() => simulate())
          .then(() => execute({ authenticationType: 'None' })),
      'AuthenticationCodeInvalid',
    ],
    [
      'a code that it didn’t send',
      (id) =>
        begin('Deposit', id)
          .then(() => simulate())
          .then(() => execute()),
      'AuthenticationCodeExpired',
    ],
    [
      'a transfer whose code was sent for another amount',
      (id) =>
        begin('Deposit', id)
          .then(() => simulate(500))
          .then(() => askForCode(10))
          .then(() => execute()),
      'AuthenticationCodeExpired',
    ],
    ['more than a vault holds', (id) => begin('Withdrawal', id).then(() => simulate(1e6)), 'ExecutionFailed'],
    ['a rule of another amount than was simulated', (id) => addRule(id, { amount: 30 }), 'ExecutionFailed'],
    ['a rule that begins on another day', (id) => addRule(id, { firstTransferDate: '2026-03-16T00:00:00.000Z' }), 'ExecutionFailed'],
    ['a rule for another vault', (id) => addRule(id, { vaultId: id - 1 }), 'ExecutionFailed'],
    ['a second rule of a kind', (id) => addRule(id).then(() => addRule(id)), 'ExecutionFailed'],
    [
      'to close a goal that has rules',
      (id) => addRule(id).then(() => made(NestraService.closeVaultOperation({ accountId: MAIN, vaultId: id }))),
      'ExecutionFailed',
    ],
  ])('%s', async (_, act, code) => {
    const { read } = await signIn();
    const { id } = await read('Casa na praia');
    const [error] = await act(id).then(
      () => [],
      (failure: unknown) => [failure].flat(),
    );
    expect(error).toMatchObject({ code });
    expect(ErrorHub.getTopicValue('fatal')).toBeUndefined();
  });

  test('a rule of less than a cent', async () => {
    const { read } = await signIn();
    const { id: vaultId } = await read('Casa na praia');
    await NestraService.initTransferContextOperation({ accountId: MAIN, vaultId, operation: 'ScheduleRecurringDeposit' });
    await expect(NestraService.getScheduleTransferSimulation({ ...rule, amount: 0.004 })).rejects.toMatchObject([{ code: 'BAD_REQUEST' }]);
  });

  test('a wrong code, and takes the right one after it', async () => {
    const { read } = await signIn();
    const { id, balance } = await read('Casa na praia');
    await begin('Deposit', id);
    await simulate();
    await askForCode(10);
    for (const token of ['0000000', '123456']) {
      await expect(execute({ ...SMS, token })).rejects.toMatchObject({ code: 'AuthenticationCodeInvalid' });
    }
    expect((await read('Casa na praia')).balance).toBe(balance);
    await execute();
    expect((await read('Casa na praia')).balance).toBe(balance + 10);
  });

  test('by wish of the panel, a transfer without an error', async () => {
    const { alias, read } = await signIn();
    const { id, balance } = await read('Casa na praia');
    await services('/api/behaviour', JSON.stringify({ alias, operation: 'ExecuteTransfer', behaviour: 'failing-later' }));
    await expect(move('Deposit', id, 10)).rejects.toMatchObject({ name: 'Refusal' });
    expect((await read('Casa na praia')).balance).toBe(balance);
  });
});
