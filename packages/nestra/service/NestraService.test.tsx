import { ErrorHub } from '@vantor/core/errors';
import { is } from 'valibot';
import { startFlow, stopFlow } from '#testing/startFlow.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { nestraOperationKeys, nestraOperations, NestraService, nestraRequests } from './index.ts';

beforeEach(() => {
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});
afterEach(() => {
  stopFlow();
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

test('one odd value costs no other', async () => {
  startFlow({
    GetFeedbackChips: () => ({ data: { usefulFeedbackChips: ['Fast', null] } }),
    TransferAmountSuggestions: () => ({ data: { transferAmountSuggestions: [10, 'all'] } }),
  });
  await expect(NestraService.getFeedbackChips({ accountId: 1 })).resolves.toMatchObject({ usefulFeedbackChips: ['Fast'] });
  await expect(NestraService.transferAmountSuggestions({ accountId: 1 })).resolves.toEqual({ transferAmountSuggestions: [10] });
});

const authentication = { authenticationType: 'Sms', token: '1234567' };
const transfer = () => NestraService.executeTransferOperation(authentication);
const reload = () => NestraService.getVaultList({ accountId: 1, vaultId: 1 });
const closeTip = () => NestraService.logActivity({ activityType: 'RuleCreationBannerClosed', vaultId: 1 });

test.each([
  ['NoProcessInCache', 'a transfer', transfer, { error: { name: 'NoProcessInCache', message: 'Refused: NoProcessInCache' } }],
  ['Unavailable', 'a transfer', transfer, { fatal: {} }],
  ['Unavailable', 'reading a changed vault again', reload, {}],
  ['ExecutionError', 'closing a tip', closeTip, {}],
])('after "%s" of %s', async (code, _, call, told) => {
  const refuse = () => Promise.reject(code);
  startFlow({ ExecuteTransfer: refuse, GetVaultList: refuse, LogActivity: refuse });
  await expect(call()).rejects.toMatchObject([{ code }]);
  const topics = { error: ErrorHub.getTopicValue('error'), fatal: ErrorHub.getTopicValue('fatal') };
  expect(topics).toMatchObject({ error: undefined, fatal: undefined, ...told });
});

const rule = { accountId: 1, vaultId: 1, ruleType: 'Custom', ...authentication } as const;
const cancelRule = () => NestraService.cancelRecurringScheduleTransferOperation(rule);
const closeVault = () => NestraService.closeVaultOperation({ accountId: 1, vaultId: 1 });

test.each([
  [cancelRule, { success: true, status: 'OK' }, true],
  [cancelRule, { success: true, status: 'PROCESSING' }, false],
  [cancelRule, { success: true }, false],
  [closeVault, {}, true],
  [closeVault, { success: false }, false],
  [transfer, { creditTransactionHistory: { id: 3 } }, true],
  [transfer, { creditTransactionHistory: { id: 3, amount: '5,00' } }, true],
  [transfer, { success: false }, false],
])('%s is done after %j: %s', async (call, data, success) => {
  const answer = () => ({ data });
  startFlow({ CancelRecurringScheduleTransfer: answer, CloseVault: answer, ExecuteTransfer: answer });
  await expect(call()).resolves.toMatchObject({ success });
});
