import { act, fireEvent, screen } from '@testing-library/react-native';
import { MultiLayerProvider } from '@vantor/core/screen-kit/layers';
import type { Answers } from '@vantor/core/testing';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMActions } from '#state/actions.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { aTransaction } from '#testing/aTransaction.ts';
import { openPage } from '#testing/openPage.tsx';
import { dashboardLoaded } from '#testing/stateAfter.ts';
import { TransactionDetailPage } from './TransactionDetailPage.tsx';

const mockShowToast = jest.fn();
jest.mock('#toasts/useRetryToast.ts', () => ({ useRetryToast: () => ({ showToast: mockShowToast }) }));
jest.mock('react-i18next', () => ({
  useTranslation: () => ({
    t: (key: string, options?: object) => (options ? [] : key.replace('DMM.', '')),
    i18n: { language: 'en' },
  }),
}));
jest.mock('../../core/widgets/walkthrough/useTarget.ts', () => ({ useTarget: () => ({}) }));
const mockLog = jest.fn();
jest.mock('../../core/bridges/hostModules.ts', () => ({
  ...jest.requireActual<object>('../../core/bridges/hostModules.ts'),
  NativeModuleFirebaseEvents: { logEventAsync: async (_name: string, event: string) => mockLog(JSON.parse(event)) },
}));

beforeEach(() => {
  jest.useFakeTimers();
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => {});
  mockShowToast.mockClear();
  mockLog.mockClear();
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});
const pass = (milliseconds = 1000) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const ALL = { includeHiddenElements: true };

const properties: DmmTransaction['properties'] = [
  { type: 'AccountDetail', label: 'Account', value: { accountId: 'account', accountNumber: '045', accountName: 'Salary' } },
  { type: 'TransactionCycle', label: 'Cycle', value: { cycleMonth: 3, startDateUtc: '2024-03-05', endDateUtc: '2024-04-04' } },
];
const tea = aTransaction('tea', {
  description: 'Tea',
  cycleId: 'now',
  categoryId: '11',
  tagIds: ['b', 'a'],
  nextCycleId: 'next',
  properties,
});
const FIXED = { excludedFromAnalysis: true, excludedFromAnalysisReason: 'CreditCardPayment' } as const;

const Page = () => (
  <MultiLayerProvider>
    <TransactionDetailPage />
  </MultiLayerProvider>
);
interface Visit {
  fields?: Partial<DmmTransaction>;
  params?: { transactionId?: string; mockedTransaction?: DmmTransaction };
  isFirstEntrance?: boolean;
  answers?: Answers;
}
const open = async ({ fields, params = { transactionId: 'tea' }, isFirstEntrance = false, answers = {} }: Visit = {}) => {
  const tags = [
    { id: 'a', name: 'Lisbon' },
    { id: 'b', name: 'Holiday' },
  ];
  const page = await openPage({
    route: DMMPaths.DMM_TRANSACTION_DETAIL,
    component: Page,
    params,
    answers,
    actions: [
      dashboardLoaded({ isTransactionDetailFirstEntrance: isFirstEntrance }),
      DMMActions.tags.getTagsSuccess({ hasUsedTags: true, tags, contextId: 'context' }),
      DMMActions.transactions.fetchUserTransactionByIdSuccess({ transaction: { ...tea, ...fields } }),
    ],
    navigation: { canOpen: () => true },
  });
  await pass();
  return page;
};
const press = async (name: string | RegExp, role = 'button') => {
  await fireEvent.press(screen.getByRole(role as 'button', { name }));
  await pass();
};
const refuse = () => Promise.reject('Down');
const accept = () => ({ data: {}, metadata: { success: true, correlationId: 'command' } });

test('a transaction that isn’t there has a way back', async () => {
  const { goBack } = await open({ params: { transactionId: 'gone' }, isFirstEntrance: true });
  await fireEvent.press(screen.getAllByRole('button')[0]!);
  expect(goBack).toHaveBeenCalledTimes(1);
});

test('its category leads on once, and the page is told of once a visit', async () => {
  const { push, dispatch } = await open({ fields: { brandId: '1' } });
  await dispatch(DMMActions.transactions.fetchUserTransactionByIdSuccess({ transaction: { ...tea, amount: -2 } }));
  expect(mockLog.mock.calls.map(([{ eName, screen_name }]) => [eName, screen_name])).toEqual([
    ['screen_view', 'gerir/lista-movimentos/detalhe'],
  ]);
  const entry = screen.getAllByRole('button')[1]!;
  await fireEvent.press(entry);
  await fireEvent.press(entry);
  expect(push.mock.calls).toEqual([[DMMPaths.DMM_ASSIGN_CATEGORY, { cycleIds: ['now'], transactionId: 'tea' }]]);
});

describe('tags', () => {
  const tags = () => screen.queryAllByRole('button', { name: /^tags.removeTags/ }).map(({ props }) => props.accessibilityLabel as string);

  test('are taken off; of two failures the first can be tried again', async () => {
    const answer = jest.fn().mockImplementationOnce(refuse).mockImplementationOnce(refuse).mockImplementation(accept);
    const { dmm } = await open({ answers: { SetTagsTransactions: answer } });
    expect(tags()).toEqual(['tags.removeTags: Holiday', 'tags.removeTags: Lisbon']);
    await press(/Holiday/);
    await press(/Holiday/);
    expect(mockShowToast.mock.calls.map(([{ label, showButton }]) => [label, showButton])).toEqual([
      ['tags.toasts.removedTagErrorToast', true],
      ['tags.toasts.removedTagErrorToast', false],
    ]);
    await act(async () => mockShowToast.mock.calls[0]?.[0].onRetry());
    await pass();
    expect(tags()).toEqual(['tags.removeTags: Lisbon']);
    expect(dmm().transactions.transactionsById['tea']?.tagIds).toEqual(['a']);
  });

  test('of a transaction that the bank has excluded stay as they are', async () => {
    const { asked, navigate } = await open({ fields: FIXED });
    await press(/Holiday/);
    await press('tags.add');
    await press('changeTransactionCycle.header');
    await press('transactionDetail.toggleText', 'switch');
    expect([...asked('SetTagsTransactions'), ...asked('ExcludeTransactionFromAnalysis'), ...navigate.mock.calls]).toEqual([]);
    expect(screen.getByText('transactionDetail.disclaimer.creditCardPayment')).toBeOnTheScreen();
  });
});

describe('the analysis', () => {
  test('loses the transaction once, and tells when it doesn’t', async () => {
    let end = () => {};
    const answer = () => new Promise<object>((_, reject) => (end = () => reject('Down')));
    const { asked } = await open({
      fields: { cycleId: undefined, categoryId: 'own' },
      answers: { ExcludeTransactionFromAnalysis: answer },
    });
    await press('transactionDetail.toggleText', 'switch');
    await press('transactionDetail.toggleText', 'switch');
    expect(screen.queryByText('Tea')).toBeNull();
    expect(asked('ExcludeTransactionFromAnalysis').map(({ data }) => data)).toEqual([
      expect.objectContaining({ transactionId: 'tea', cycleId: 'now', isToExcludeFromAnalysis: true }),
    ]);
    expect(asked('ExcludeTransactionFromAnalysis')[0]?.data).not.toHaveProperty('categoryId'); // only the bank's have a number
    await act(async () => end());
    await pass();
    expect(mockShowToast.mock.calls.map(([{ label }]) => label as string)).toEqual(['transactionsSections.toast.excludeError']);
    expect(screen.getByText('Tea')).toBeOnTheScreen();
  });
});

describe('insights', () => {
  const answers = {
    GetTransactionDetailInsightsOperation: () => ({ data: { insights: [{ message: '2 < 3', subMessage: ' <b>here</b>' }] } }),
  };

  test('are written as the bank writes them, until they are closed', async () => {
    const { asked } = await open({ fields: { brandId: 'shop' }, answers });
    expect(asked('GetTransactionDetailInsightsOperation')[0]?.data).toMatchObject({ brandId: 'shop', cycleIds: ['now'] });
    expect(screen.getByLabelText('2 < 3 <b>here</b>')).toBeOnTheScreen();
    await press(/Close|Fechar/);
    expect(screen.queryByLabelText('2 < 3 <b>here</b>')).toBeNull();
  });

  test('each stays for a while, also if the service tells no time', async () => {
    const insights = ['One', 'Two'].map((message) => ({ message, duration: 0 }));
    await open({ fields: { brandId: 'shop' }, answers: { GetTransactionDetailInsightsOperation: () => ({ data: { insights } }) } });
    const isAtFirst = () => screen.getByRole('slider').props['aria-valuetext'] === '1 / 2';
    const before = isAtFirst();
    await pass(500);
    expect([before, isAtFirst()]).toEqual([true, true]);
  });

  test.each([{ brandId: undefined }, { brandId: '1' }, { brandId: 'shop', ...FIXED }])('there are none for %j', async (fields) => {
    const { asked } = await open({ fields, answers });
    expect(asked('GetTransactionDetailInsightsOperation')).toEqual([]);
  });
});

describe('the first time', () => {
  const isTouring = () => screen.queryByText('walkthroughTransactions.introduction.title', ALL) !== null;
  /** Its card takes presses once its height is known. */
  const closeTour = async () => {
    let measured = screen.getByText('walkthroughTransactions.introduction.title', ALL);
    while (!measured.props['onLayout']) measured = measured.parent!;
    await fireEvent(measured, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 300, height: 150 } } });
    await fireEvent.press(screen.getAllByRole('button', { name: /Close|Fechar/, ...ALL }).at(-1)!);
    await pass();
  };

  test('a tour comes first, and is over for good when it is closed', async () => {
    const { asked, dmm } = await open({ isFirstEntrance: true, answers: { SetTransactionDetailFirstEntrance: accept } });
    expect([isTouring(), screen.queryByRole('switch')]).toEqual([true, null]);
    await closeTour();
    expect(isTouring()).toBe(false);
    expect(screen.getByRole('switch')).toBeOnTheScreen();
    expect(asked('SetTransactionDetailFirstEntrance')).toHaveLength(1);
    expect(dmm().base.isTransactionDetailFirstEntrance).toBe(false);
  });

  test('it waits for a transaction that is analysed', async () => {
    await open({ isFirstEntrance: true, fields: FIXED });
    expect(isTouring()).toBe(false);
  });

  test('over a sample it only leads back', async () => {
    const { asked, goBack } = await open({ params: { mockedTransaction: tea } });
    expect(isTouring()).toBe(true);
    await closeTour();
    expect([goBack.mock.calls.length, asked('SetTransactionDetailFirstEntrance').length]).toEqual([1, 0]);
  });
});
