import { Environment } from '@vantor/core/config';
import { aTransaction } from '#state/transactions/aTransaction.ts';
import { dmmOperationKeys, dmmOperations, DMMService } from './index.ts';

const mockRequest = jest.fn();
const mockRefreshToken = jest.fn();
jest.mock('@vantor/core/config', () => ({ Environment: { DMM_SERVER_BASE_URL: 'https://dmm' } }));
jest.mock('../../core/api/ApiClientBase.ts', () => ({
  ApiClientBase: class {
    _store = { getState: () => ({ appState: { user: { userInfo: { tokenOAuth: 'stored-token' }, privacyMode: true } } }) };
    setStore() {}
    getCis() {
      return 123;
    }
    getZvlMetaData() {
      return { sessionId: 'session' };
    }
    getZvlMetaDataV2() {
      return { languageCode: 'PT' };
    }
    requestWrapper(options: object) {
      return mockRequest(options);
    }
  },
}));
jest.mock('../../core/bridges/NativeBridgeSession.ts', () => ({
  NativeBridgeSession: { refreshTokenOAuthAsync: () => mockRefreshToken() },
}));
jest.mock('../../core/logging/Logger.ts', () => ({ Logger: { logError: jest.fn() } }));

beforeEach(() => {
  jest.clearAllMocks();
  Object.assign(Environment, { USE_API_MOCKS: false });
  mockRefreshToken.mockResolvedValue('fresh-token');
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

test('the table keeps the server’s own names', () => {
  const { GET_CYCLE_AGGREGATE, GET_CYCLE_AGGREGATES, GET_UPCOMING_PAYMENTS, UPDATE_ON_BOARDING_FLAG } = dmmOperationKeys;
  expect(dmmOperations[GET_CYCLE_AGGREGATE]).toBe(dmmOperations[GET_CYCLE_AGGREGATES]);
  expect(dmmOperations[GET_CYCLE_AGGREGATES].url).toBe('/api/rpc/GetCyclesAggregate');
  expect(dmmOperations[GET_UPCOMING_PAYMENTS].url).toBe('/api/rpc/GetUpcommingPayments');
  expect(dmmOperations[UPDATE_ON_BOARDING_FLAG].url).toBe('/api/rpc/SetOnBoardingFlagOperation');
});

test('a call carries the customer, the session and an id of its own', async () => {
  mockRequest.mockResolvedValue({ tags: [], hasUsedTags: true });
  await DMMService.getTags({ contextId: 'c1' });
  await DMMService.getTags();
  const [first, second] = mockRequest.mock.calls.map(([options]) => options);
  expect(first).toMatchObject({
    operationConfig: { endpoint: 'https://dmm', url: '/api/rpc/GetTags' },
    payload: { cis: 123, zvlMetadata: { sessionId: 'session' }, contextId: 'c1' },
    metaData: { languageCode: 'PT', authenticationValue: 'fresh-token' },
    skipError: true,
    shouldReturnMetadata: false,
  });
  expect(first.metaData.correlationId).not.toBe(second.metaData.correlationId);
});

test('budgets take the session in a field of their own', async () => {
  mockRequest.mockResolvedValue({ payload: {} });
  await DMMService.getBudget();
  expect(mockRequest.mock.calls[0][0].payload).toEqual({ cis: 123, metadata: { sessionId: 'session' } });
});

test('a budget is deleted once the change before has been answered, even by a refusal', async () => {
  const accepted = { data: {}, metadata: { success: true, correlationId: 'c1' } };
  let refuse = (_reason: string) => {};
  mockRequest.mockReturnValueOnce(new Promise((_, reject) => (refuse = reject))).mockResolvedValue(accepted);
  const update = DMMService.updateBudget({ budgetAmount: 9, isToApplyToAllCycles: true });
  const deletion = DMMService.deleteBudget({ isToApplyToAllCycles: true });
  await new Promise(setImmediate);
  expect(mockRequest).toHaveBeenCalledTimes(1);
  refuse('Down');
  await expect(update).rejects.toBe('Down');
  await expect(deletion).resolves.toMatchObject(accepted);

  mockRequest.mockReturnValueOnce(new Promise(() => {}));
  void DMMService.updateBudget({ budgetAmount: 9, isToApplyToAllCycles: true });
  DMMService.setStore({ getState: jest.fn() }); // the module closes, and opens again
  await expect(DMMService.deleteBudget({ isToApplyToAllCycles: true })).resolves.toMatchObject(accepted);
});

test.each([
  'getDMM',
  'getTransactionsById',
  'getUserTransactionsById',
  'getOpenBankingBanks',
  'updateOnBoardingFlag',
  'SetPrivacyMessageShownOperation',
  'setWalkthroughStatusOperation',
  'createContextNotificationRequest',
  'updateUserWidgets',
  'getCyclesAggregate',
  'getContextCycles',
  'setOffCycleTransactionsViewed',
  'setTransactionDetailsFirstEntrance',
  'setForecastVisibility',
  'getCycleTransactionsById',
] as const)('a failure of %s ends the flow', async (name) => {
  mockRequest.mockRejectedValue([{ code: 'E1' }]);
  await expect(DMMService[name]({} as never)).rejects.toEqual([{ code: 'E1' }]);
  expect(mockRequest.mock.calls[0][0].skipError).toBe(false);
});

test.each([
  ['is empty', () => mockRefreshToken.mockResolvedValue('')],
  ['fails', () => mockRefreshToken.mockRejectedValue(new Error('no host'))],
])('the stored token serves when the host’s %s', async (_, arrange) => {
  arrange();
  await expect(DMMService.generateMetadata()).resolves.toMatchObject({ authenticationValue: 'stored-token' });
});

test('ids come as texts; operations of a later version and a proposal that is no day are left out', async () => {
  const account = { name: 'Main', dmmAccountType: 'DDA', isVisibleAccount: true, isSelectedAccount: true };
  mockRequest.mockResolvedValue({
    payload: {
      action: 'SETUP_ACCOUNT',
      accounts: { accounts: [{ ...account, id: 7, parent: null }], openBankingAccounts: null, openBankingAccountsStatus: 'NoStatus' },
      paymentDay: { paymentDay: 45 },
    },
    sideEffectOperations: [{ operation: 'GetAccounts' }, { operation: 'GetHoroscope', parameters: [] }],
  });
  await expect(DMMService.getDMM({ isRefreshing: true })).resolves.toEqual({
    payload: {
      action: 'SETUP_ACCOUNT',
      accounts: { accounts: [{ ...account, id: '7' }], openBankingAccountsStatus: 'NoStatus' },
      paymentDay: {},
    },
    sideEffectOperations: [{ operation: 'GetAccounts', parameters: [] }],
  });
  expect(mockRequest.mock.calls[0][0].payload).toMatchObject({ isCustomerInPrivacyMode: true, isRefreshing: true });
});

test('a transaction whose date can’t be read is left out, and the others come', async () => {
  const [good, bad] = [aTransaction('good'), aTransaction('bad', { customerFacingDate: 'soon' })];
  mockRequest.mockResolvedValue({ payload: { transactions: [bad, good] } });
  await expect(DMMService.searchTransactions({ pagination: { minPageSize: 2 } })).resolves.toEqual({ payload: { transactions: [good] } });
});

test('a transaction that is excluded for a reason of a later version still has one', async () => {
  const excluded = { ...aTransaction('fee', { excludedFromAnalysis: true }), excludedFromAnalysisReason: 'Fee' };
  const included = { ...aTransaction('tea'), excludedFromAnalysisReason: null };
  mockRequest.mockResolvedValue({ payload: { transactions: [excluded, included] } });
  const { payload } = await DMMService.searchTransactions({ pagination: { minPageSize: 2 } });
  expect(payload.transactions.map(({ excludedFromAnalysisReason: reason }) => reason)).toEqual(['Other', undefined]);
});

test.each([
  [
    { success: true, correlationId: 12 },
    { success: true, correlationId: '12' },
  ],
  [{ success: false }, { success: false }],
])('a command answered with %j', async (metadata, expected) => {
  mockRequest.mockResolvedValue({ metadata, data: {} });
  await expect(DMMService.deletePersonalizedCategory({ id: '1' })).resolves.toMatchObject({ metadata: expected });
});

test('without the services every call has an answer', async () => {
  mockRequest.mockImplementation(async ({ operationConfig }) => operationConfig.mockedResponse);
  const calls = Object.values(DMMService).filter((member) => typeof member === 'function');
  expect(calls.length).toBeGreaterThan(70);
  await Promise.all(calls.map((call) => Reflect.apply(call, undefined, [{}])));
  await expect(DMMService.getDMM({ isRefreshing: false })).resolves.toMatchObject({ payload: { action: 'DASHBOARD' } });
});
