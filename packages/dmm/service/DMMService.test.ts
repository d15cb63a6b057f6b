import { Environment } from '@vantor/core/config';
import { aTransaction } from '#testing/aTransaction.ts';
import { aCycle } from '#testing/stateAfter.ts';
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

test.each(['getDMM', 'getUserTransactionsById'] as const)(
  'a failure of %s ends the flow only as long as it has had no answer',
  async (name) => {
    DMMService.setStore({ getState: jest.fn() });
    const failures = async () => {
      mockRequest.mockClear().mockRejectedValue([{ code: 'E1' }]);
      for (const call of [DMMService[name], DMMService.getCyclesAggregate, DMMService.setWalkthroughStatusOperation]) {
        await expect(call({} as never)).rejects.toEqual([{ code: 'E1' }]);
      }
      return mockRequest.mock.calls.map(([{ skipError }]) => skipError);
    };
    expect(await failures()).toEqual([false, true, true]);
    mockRequest.mockResolvedValue(dmmOperations[dmmOperationKeys.GET_DMM].mockedResponse);
    await DMMService.getDMM({ isRefreshing: true });
    expect(await failures()).toEqual([true, true, true]);
  },
);

test.each([
  ['is empty', () => mockRefreshToken.mockResolvedValue('')],
  ['fails', () => mockRefreshToken.mockRejectedValue(new Error('no host'))],
])('the stored token serves when the host’s %s', async (_, arrange) => {
  arrange();
  await expect(DMMService.generateMetadata()).resolves.toMatchObject({ authenticationValue: 'stored-token' });
});

test('ids come as texts, and a missing flag is off; operations of a later version and a proposal that is no day are left out', async () => {
  const account = { name: 'Main', dmmAccountType: 'DDA', isVisibleAccount: true };
  mockRequest.mockResolvedValue({
    payload: {
      action: 'SETUP_ACCOUNT',
      accounts: {
        accounts: [{ ...account, id: 7, detailNumber: 45, parent: null }],
        openBankingAccounts: null,
        openBankingAccountsStatus: 'NoStatus',
      },
      paymentDay: { paymentDay: 45 },
    },
    sideEffectOperations: [{ operation: 'GetAccounts' }, { operation: 'GetHoroscope', parameters: [] }],
  });
  await expect(DMMService.getDMM({ isRefreshing: true })).resolves.toEqual({
    payload: {
      action: 'SETUP_ACCOUNT',
      accounts: {
        accounts: [{ ...account, id: '7', detailNumber: ['45'], isSelectedAccount: false }],
        openBankingAccountsStatus: 'NoStatus',
      },
      paymentDay: {},
    },
    sideEffectOperations: [{ operation: 'GetAccounts', parameters: [] }],
  });
  expect(mockRequest.mock.calls[0][0].payload).toMatchObject({ isCustomerInPrivacyMode: true, isRefreshing: true });
});

test('lists that the dashboard’s answer leaves out, or that are null, are empty', async () => {
  const { accounts: _, ...cycle } = aCycle('now');
  const contextCycles = { currentCycle: cycle, previousCycles: null };
  mockRequest.mockResolvedValue({ payload: { action: 'DASHBOARD', contextCycles, cyclesAggregates: { cyclesAggregate: null } } });
  await expect(DMMService.getDMM({ isRefreshing: true })).resolves.toMatchObject({
    payload: {
      accounts: { openBankingAccountsStatus: 'NoStatus' },
      contextCycles: { currentCycle: { accounts: [] }, previousCycles: [] },
      cyclesAggregates: { cyclesAggregate: [], categoriesWithExpenses: [] },
    },
  });
});

test('no count of transactions without a category is an answer, too', async () => {
  mockRequest.mockResolvedValue({ payload: { categorizationLevelResponse: null } });
  const answer = { payload: { categorizationLevelResponse: [] } };
  await expect(DMMService.getUncategorizedTransactionsByCycle({ cycleIds: ['now'] })).resolves.toEqual(answer);
});

test('a transaction whose date can’t be read is left out, and the others come', async () => {
  const [good, bad] = [aTransaction('good'), aTransaction('bad', { customerFacingDate: 'soon' })];
  mockRequest.mockResolvedValue({ payload: { transactions: [bad, good] } });
  const answer = { payload: { transactions: [good], hasLosses: true } };
  await expect(DMMService.searchTransactions({ pagination: { minPageSize: 2 } })).resolves.toEqual(answer);
});

test('a transaction is known by what can be read of it', async () => {
  const category = { categoryId: '12', name: null, group: 'Expenses', source: 'Robot' };
  const account = { accountNumber: 45, accountName: null };
  const properties = [
    { type: 'Text', label: null, value: 107 },
    { type: 'AccountDetail', label: 'Account', value: account },
  ];
  mockRequest.mockResolvedValue({ payload: { transactions: [{ ...aTransaction('vet'), date: null, category, properties }] } });
  const { payload } = await DMMService.searchTransactions({ pagination: { minPageSize: 2 } });
  expect(payload).toMatchObject({
    transactions: [
      {
        id: 'vet',
        date: '',
        category: { categoryId: '12', name: '', source: undefined },
        properties: [
          { label: '', value: '107' },
          { label: 'Account', value: { accountNumber: '45', accountName: '' } },
        ],
      },
    ],
  });
  expect(payload.hasLosses).toBeUndefined();
});

test('a question is known by what can be read of it', async () => {
  const question = { idNumber: '7', question: 'Why?', answer: 'So.', answerHtml: null, contextId: null, structureId: 3 };
  mockRequest.mockResolvedValue({ payload: { frequentAskQuestionsList: [question] } });
  const { payload } = await DMMService.getFrequentlyAskedQuestions();
  expect(payload.frequentAskQuestionsList).toMatchObject([{ idNumber: '7', answerHtml: '', structureId: '3', redirectActionType: 'None' }]);
});

test('the service gets the id of an icon back as it came', async () => {
  const answer = { icons: [{ iconId: 7, iconBase64: 'dog' }] };
  mockRequest.mockResolvedValue(answer);
  await expect(DMMService.getPersonalizedCategoriesLibrary()).resolves.toEqual(answer);
});

test('a subscription that can’t be read is left out, and the others come', async () => {
  const good = { clientSubscriptionId: 'music', name: 'Music', amount: 9 };
  mockRequest.mockResolvedValue({ payload: { subscriptions: [{ name: 'Gym' }, good] } });
  await expect(DMMService.getSubscriptions({})).resolves.toEqual({ payload: { subscriptions: [good], hasLosses: true } });
});

test('an overall budget of 0 is none', async () => {
  mockRequest.mockResolvedValue({ payload: { currentBudget: { cycleId: 'now', generalBudget: 0 } } });
  const { payload } = await DMMService.getBudget();
  expect(payload.currentBudget?.generalBudget).toBeUndefined();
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
