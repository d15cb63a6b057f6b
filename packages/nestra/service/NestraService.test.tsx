import NetInfo from '@react-native-community/netinfo';
import { lateOutcomes } from '@vantor/core/api';
import { ErrorHub } from '@vantor/core/errors';
import { endLaunch } from '@vantor/core/utilities';
import { settle } from '@vantor/core/testing';
import { is, parse } from 'valibot';
import { readVault } from '#testing/openVault.tsx';
import { startFlow } from '#testing/startFlow.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { initReply } from './replies/index.ts';
import { nestraOperationKeys, nestraOperations, NestraService, nestraRequests } from './index.ts';

const mockRefreshToken = jest.fn(async (): Promise<string> => '');
jest.mock('../../core/bridges/hostModules.ts', () => ({
  ...jest.requireActual<object>('../../core/bridges/hostModules.ts'),
  NativeModuleSession: { refreshTokenOAuthAsync: () => mockRefreshToken(), getSessionInfo: () => undefined },
}));

beforeEach(() => {
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});
afterEach(() => {
  jest.restoreAllMocks();
  for (const topic of ['fatal', 'error'] as const) ErrorHub.removeTopic(topic);
});

test('the two names of the rule’s simulation are one operation', () => {
  const { GET_SCHEDULE_TRANSFER_SIMULATION, SCHEDULE_TRANSFER_SIMULATION } = nestraOperationKeys;
  expect(nestraOperations[GET_SCHEDULE_TRANSFER_SIMULATION]).toBe(nestraOperations[SCHEDULE_TRANSFER_SIMULATION]);
});

test('without the services every call has an answer', () => {
  expect(Object.values(nestraOperations).filter(({ reply, mockedResponse }) => !is(reply, mockedResponse))).toEqual([]);
});

test('each operation has the form of its request', () => {
  const names = Object.values(nestraOperations).map(({ url }) => url.replace('/api/rpc/', ''));
  expect(names.filter((name) => name !== 'GetResources').sort()).toEqual(Object.keys(nestraRequests).sort());
});

test('a call carries the session and the selected account, and a token where it is wanted', async () => {
  const success = () => ({ data: { success: true, authenticationType: 'Sms' } });
  const { dispatch, asked } = startFlow({ SortVaults: success, ConfigureEmergencyFund: success, AliasAuthenticationType: success });
  dispatch(NestraActions.updateAccountIdSelected(4));
  await NestraService.sortVaultsOperation({ accountId: 5, vaults: [] });
  await NestraService.configureEmergencyFundOperation({ accountId: 5, monthlyExpenses: 100, multiplier: 3 });
  await NestraService.aliasAuthenticationType({ transaction: 'DomesticTransfer' });
  const metadata = expect.objectContaining({ alias: 'ana', sessionId: 'session' });
  const [sorting] = asked('SortVaults');
  expect(sorting?.data).toEqual({ accountId: 5, vaults: [], nestraMainAccountId: 4, metadata });
  expect(sorting?.metadata).toMatchObject({ authenticationValue: 'token' });
  expect(asked('ConfigureEmergencyFund')[0]?.metadata).not.toHaveProperty('authenticationValue');
  expect(asked('AliasAuthenticationType')[0]?.data).toEqual({ transaction: 'DomesticTransfer', metadata });
});

test('an account whose id comes as a text is there, under the number', () => {
  const { accountsInformation } = parse(initReply, { accountsInformation: [{ account: { id: '7' } }] });
  expect(accountsInformation.map(({ account }) => account.id)).toEqual([7]);
});

test('one odd value costs no other', async () => {
  startFlow({
    GetFeedbackChips: () => ({ data: { usefulFeedbackChips: ['Fast', null] } }),
    TransferAmountSuggestions: () => ({ data: { transferAmountSuggestions: [10, 'all'] } }),
  });
  await expect(NestraService.getFeedbackChips({ accountId: 1 })).resolves.toMatchObject({ usefulFeedbackChips: ['Fast'] });
  await expect(NestraService.transferAmountSuggestions({ accountId: 1 })).resolves.toEqual({ transferAmountSuggestions: [10] });
});

test('a goal’s photo waits for a new visit that has begun, which would have the service forget it', async () => {
  const done: string[] = [];
  startFlow({
    Init: async () => {
      await settle(5);
      done.push('visit');
      return Promise.reject('Unavailable');
    },
    ImageUpload: () => {
      done.push('photo');
      return { data: { imageId: 'own' } };
    },
  });
  const photo = { accountId: 1, imageContextId: 0, imageContext: 'Vault', binaryBase64: 'photo' } as const;
  await Promise.allSettled([NestraService.getInitOperation(), NestraService.imageUpload(photo)]);
  expect(done).toEqual(['visit', 'photo']);
});

const authentication = { authenticationType: 'Sms', token: '1234567' };
const transfer = () => NestraService.executeTransferOperation(authentication);
const read = () => NestraService.getCategoriesOperation();
const simulate = () => NestraService.executeTransferSimulationOperation({ amount: 5 });
const askForCode = () => NestraService.aliasAuthenticationMessage({ accountId: 1, transaction: 'DomesticTransfer', credentialType: 'Sms' });
const reload = () => NestraService.getVaultList({ accountId: 1, vaultId: 1 });
const closeTip = () => NestraService.logActivity({ activityType: 'RuleCreationBannerClosed', vaultId: 1 });

test.each([
  ['NoProcessInCache', 'the categories', read, { error: { name: 'NoProcessInCache', message: 'Refused: NoProcessInCache' } }],
  ['Unavailable', 'the categories', read, { fatal: {} }],
  ['Unavailable', 'a simulation, which its page tells', simulate, {}],
  ['ExecutionError', 'the authentication’s code, which tells it itself', askForCode, {}],
  ['Unavailable', 'reading a changed vault again', reload, {}],
  ['ExecutionError', 'closing a tip', closeTip, {}],
])('after "%s" of %s', async (code, _, call, told) => {
  const refuse = () => Promise.reject(code);
  startFlow({
    GetCategories: refuse,
    ExecuteTransferSimulation: refuse,
    AliasAuthenticationMessage: refuse,
    GetVaultList: refuse,
    LogActivity: refuse,
  });
  await expect(call()).rejects.toMatchObject([{ code }]);
  const topics = { error: ErrorHub.getTopicValue('error'), fatal: ErrorHub.getTopicValue('fatal') };
  expect(topics).toMatchObject({ error: undefined, fatal: undefined, ...told });
});

const rule = { accountId: 1, vaultId: 1, ruleType: 'Custom', ...authentication } as const;
const cancelRule = () => NestraService.cancelRecurringScheduleTransferOperation(rule);
const closeVault = () => NestraService.closeVaultOperation({ accountId: 1, vaultId: 1 });

const done = { outcome: 'done' };
const refused = { outcome: 'refused' };
const unknown = { outcome: 'unknown' };
const noted = { creditTransactionHistory: { id: 3, amount: '5,00' } };

test.each([
  ['a rule', { success: true, status: 'OK' }, cancelRule, done],
  ['a rule', { success: false, status: 'ERROR' }, cancelRule, refused],
  ['a rule', { success: false, status: 'CODEAUTHINVALID' }, cancelRule, { ...refused, error: { code: 'AuthenticationCodeInvalid' } }],
  ['a rule', { success: true, status: 'PROCESSING' }, cancelRule, unknown],
  ['a rule', { success: false, status: 'PROCESSING' }, cancelRule, unknown],
  ['a rule', { success: true }, cancelRule, unknown],
  ['a vault', {}, closeVault, done],
  ['a vault', { success: false }, closeVault, refused],
  ['a vault', undefined, closeVault, unknown],
  ['a transfer', noted, transfer, { ...done, data: { creditTransactionHistory: { id: 3 } } }],
  ['a transfer', { success: false }, transfer, refused],
  ['a transfer', { ...noted, status: 'PROCESSING' }, transfer, unknown],
  ['a transfer', {}, transfer, unknown],
  ['a transfer', '<html>', transfer, unknown],
])('the change of %s after %j', async (_, data, call, outcome) => {
  const answer = () => ({ data });
  startFlow({ CancelRecurringScheduleTransfer: answer, CloseVault: answer, ExecuteTransfer: answer });
  await expect(call()).resolves.toMatchObject(outcome);
});

test.each([
  ['refuses', 'ExecutionError', { ...refused, error: { code: 'ExecutionError', errorMessage: 'Refused: ExecutionError' } }],
  ['doesn’t answer', undefined, unknown],
])('a transfer that the service %s ends no flow, and its page tells it', async (_, code, outcome) => {
  startFlow({ ExecuteTransfer: () => Promise.reject(code) });
  if (!code) jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('The connection was lost'));
  await expect(transfer()).resolves.toMatchObject(outcome);
  expect([ErrorHub.getTopicValue('error'), ErrorHub.getTopicValue('fatal')]).toEqual([undefined, undefined]);
});

/** What the next screen tells. */
const readUntold = async () => {
  const told = await Promise.all(Array.from(lateOutcomes, ({ inWords }) => inWords));
  return told.map((inWords) =>
    inWords(((key: string, { about, time } = { about: '', time: '' }) => [key, about, time].filter(Boolean).join(' ')) as never),
  );
};

describe('a transfer whose screen has closed', () => {
  beforeEach(() => lateOutcomes.clear());
  const refuse = (code: string) => () => Promise.reject(code);

  test.each([
    ['done', () => ({ data: noted }), 'done', undefined],
    ['refused for a reason', refuse('ExecutionError'), 'refused', 'Refused: ExecutionError'],
    ['refused', () => ({ data: { success: false } }), 'refused', undefined],
    ['maybe done, as far as its answer can be read', () => ({ data: '<html>' }), 'unknown', 'nestra.unknownOutcome.description'],
    ['maybe done, since it is gone', refuse('NoProcessInCache'), 'unknown', 'nestra.unknownOutcome.description'],
  ])('is told on the next one, with its amount and time: it is %s', async (_, answer, outcome, description) => {
    jest.spyOn(Date, 'now').mockReturnValue(new Date(2030, 0, 1, 21, 4).getTime());
    startFlow({ ExecuteTransfer: async () => (await settle(5), answer()) });
    const countLost = async () => (await NestraService.getLostChanges()).length;
    const before = await countLost();
    void NestraService.executeTransferSimulationOperation({ amount: 1030 });
    void transfer();
    await settle(0);
    endLaunch();
    void NestraService.executeTransferSimulationOperation({ amount: 45 });
    const title = `nestra.lateOutcome.transfer.${outcome} 1.030,00\u00A0nestra.currency 21:04`;
    expect(await readUntold()).toEqual([{ isDone: outcome === 'done', title, description }]);
    expect((await countLost()) - before).toBe(outcome === 'unknown' ? 1 : 0);
  });

  test('before it had its token isn’t sent for the next customer, and is told as not made', async () => {
    const { asked } = startFlow({ ExecuteTransfer: () => ({ data: noted }) });
    let bringToken: (token: string) => void = () => undefined;
    mockRefreshToken.mockReturnValueOnce(new Promise((resolve) => (bringToken = resolve)));
    void transfer();
    await settle();
    endLaunch();
    bringToken('token');
    await settle();
    expect(asked('ExecuteTransfer')).toEqual([]);
    expect(await readUntold()).toMatchObject([{ title: expect.stringContaining('nestra.lateOutcome.transfer.refused') }]);
  });
});

test.each([
  ['a goal by its name', closeVault, 'goal.done Boat'],
  ['the end of a rule by its goal', cancelRule, 'rules.done Boat'],
  [
    'a rule by its amount',
    () => NestraService.changeRecurringScheduleTransferOperation({ ...rule, amount: 50 }),
    'rules.done 50,00\u00A0nestra.currency',
  ],
])('who hears later of a change knows %s', async (_, change, title) => {
  lateOutcomes.clear();
  const answer = () => ({ data: { success: true, status: 'OK' } });
  const { dispatch } = startFlow({ CloseVault: answer, CancelRecurringScheduleTransfer: answer, ChangeRecurringScheduleTransfer: answer });
  const accountsInformation = [{ account: { id: 1, haveNestra: true } }];
  dispatch(NestraActions.getInitOperationSuccess({ initOperation: parse(initReply, { accountsInformation }) }), readVault({ id: 1 }));
  await change();
  expect(await readUntold()).toMatchObject([{ title: expect.stringContaining(`nestra.lateOutcome.${title} `) }]);
});

test('without a network nothing is sent, and the page is told so', async () => {
  jest.mocked(NetInfo.fetch).mockResolvedValueOnce({ isConnected: false } as never);
  const { asked } = startFlow({ ExecuteTransfer: () => ({ data: noted }) });
  await expect(transfer()).resolves.toMatchObject({ outcome: 'refused', error: { code: 'NotSent' } });
  expect(asked('ExecuteTransfer')).toEqual([]);
});
