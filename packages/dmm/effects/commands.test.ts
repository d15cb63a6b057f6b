import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { RequestState } from '#constants/RequestState.ts';
import { CommandStageStatusEnum } from '#enums/CommandStageStatusEnum.ts';
import { OperationEnum } from '#enums/OperationEnum.ts';
import { DMMService } from '#service/DMMService.ts';
import { DMMActions } from '#state/actions.ts';
import { aTransaction } from '#state/transactions/aTransaction.ts';
import { settle, startSagas, stopSagas } from './startSagas.ts';

jest.mock('#service/DMMService.ts', () => {
  const methods: Record<string, jest.Mock> = {};
  return { DMMService: new Proxy(methods, { get: (_, name: string) => (methods[name] ??= jest.fn()) }) };
});
jest.mock('#service/addAccountImages.ts', () => ({ addAccountImages: async (reply: object) => reply }));
jest.mock('@vantor/core/bridges', () => ({ NativeBridgeNavigation: { dismiss: jest.fn() } }));
jest.mock('../../core/answers/ServiceClient.ts', () => ({}));
jest.mock('../../core/logging/Logger.ts', () => ({ Logger: { logError: jest.fn() } }));

const service = jest.mocked(DMMService);
const { base, categories, global, pendingOperations, tags, toasts, transactions } = DMMActions;

afterEach(() => {
  stopSagas();
  jest.useRealTimers();
});
beforeEach(() => {
  jest.resetAllMocks();
  for (const method of ['log', 'error'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});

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

const own = { id: 'own', name: 'Gym', categoryGroup: 'Expenses', iconId: '1', iconBase64: 'icon' } as const;

test('each is followed to its own end, whatever was started since', async () => {
  const { dispatch, dmm, count } = startSagas();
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
  const { dispatch, dmm } = startSagas();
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

const updatedCategory = { id: '7', name: 'Home', fullPathIcon: 'home.png', relativePathIcon: '' };

test.each([
  ['R271', 'changed', { isToCategorize: true }, { updatedCategory }],
  ['R271', 'that can’t be read again', { isToCategorize: true }, { updatedCategory }],
  ['R272', 'changed', { isToAddTags: true }, { updatedTags: [{ id: 'x', name: 'Travel' }] }],
])('the host gets the result of its flow %s: a transaction %s', async (flow, state, purpose, result) => {
  const { dispatch } = startSagas();
  answers([['A', 'Done']]);
  const transaction = aTransaction('t', { tagIds: ['x'] });
  const isReadable = state === 'changed';
  service.getUserTransactionsById.mockImplementation(async () => ({
    payload: { transactions: isReadable ? [{ ...transaction, category }] : [] },
  }));
  dispatch(
    base.setInitialContext({ ...context, ...purpose }),
    transactions.fetchUserTransactionByIdSuccess({ transaction }),
    transactions.updatePendingTransactionCategoryStart({ transaction: [transaction], toCategoryId: '7' }),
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
  const { dispatch, dmm } = startSagas();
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
  const { dispatch, dmm } = startSagas();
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

describe('a poll that fails', () => {
  const offline = new Error('offline');

  test('is made again, and the command comes to its end', async () => {
    jest.useFakeTimers();
    const { dispatch, count } = startSagas();
    service.getCommandStageStatus.mockRejectedValueOnce(offline).mockRejectedValueOnce(offline);
    answers([['A', 'Done']]);
    dispatch(pendingOperations.addPendingOperation(command('A')));
    await jest.advanceTimersByTimeAsync(10_000);
    expect(count('A done')).toBe(1);
  });

  test('so does one whose answer leaves the command out', async () => {
    jest.useFakeTimers();
    const { dispatch, count } = startSagas();
    answers([], [['A', 'Error']]);
    dispatch(pendingOperations.addPendingOperation(command('A')));
    await jest.advanceTimersByTimeAsync(10_000);
    expect(count('A failed')).toBe(1);
  });

  test('five times in a row is the last until another command starts', async () => {
    jest.useFakeTimers();
    const { dispatch, count } = startSagas();
    service.getCommandStageStatus.mockRejectedValue(offline);
    dispatch(pendingOperations.addPendingOperation(command('A')));
    await jest.advanceTimersByTimeAsync(600_000);
    expect(service.getCommandStageStatus).toHaveBeenCalledTimes(5);
    answers([
      ['A', 'Done'],
      ['B', 'Done'],
    ]);
    dispatch(pendingOperations.addPendingOperation(command('B')));
    await jest.advanceTimersByTimeAsync(0);
    expect([count('A done'), count('B done')]).toEqual([1, 1]);
  });
});

describe('a screen that waits for a command', () => {
  test.each([
    ['done', 'Done'],
    ['failed', 'Error'],
    ['late', 'Ongoing'],
  ])('hears that it is %s', async (end, status) => {
    jest.useFakeTimers();
    const { dispatch, count } = startSagas();
    const statuses = { payload: { correlationIds: [{ correlationId: 'A', status }] } } as Stage;
    service.getCommandStageStatus.mockRejectedValueOnce(new Error('offline')).mockResolvedValue(statuses);
    const onEnd = jest.fn();
    dispatch(pendingOperations.followCommandRequest({ ...command('A'), onEnd }));
    await jest.advanceTimersByTimeAsync(31_000);
    expect(onEnd.mock.calls).toEqual([[end]]);
    if (end !== 'late') return;

    answers([['A', 'Done']]);
    await jest.advanceTimersByTimeAsync(3000);
    expect(count('A done')).toBe(1);
  });
});

describe('what is shown of a change', () => {
  const exclude = (isToExcludeFromAnalysis: boolean) =>
    transactions.updateExcludeTransactionFromAnalysisRequest({
      transactionId: 't',
      accountId: 'account',
      categoryId: 1,
      isToExcludeFromAnalysis,
    });
  const held = global.fetchTransactionsByIdSuccess([aTransaction('t'), aTransaction('other')]);
  const accept = (...correlationIds: string[]) => {
    for (const correlationId of correlationIds) {
      service.excludeTransactionFromAnalysis.mockResolvedValueOnce({ metadata: { success: true, correlationId } });
    }
  };

  test.each([
    ['fails', { status: CommandStageStatusEnum.Error }],
    ['is done in part', { status: CommandStageStatusEnum.Done, requestedUnits: 2, completedUnits: 1 }],
  ])('is read again when its command %s', async (_, outcome) => {
    const { dispatch, dmm } = startSagas();
    accept('A');
    service.getCommandStageStatus.mockResolvedValue({ payload: { correlationIds: [{ correlationId: 'A', ...outcome }] } });
    service.getTransactionsById.mockResolvedValue({ payload: { transactions: [aTransaction('t')] } });
    service.getTags.mockResolvedValue({ tags: [{ id: 'x', name: 'Travel' }], hasUsedTags: true });
    service.getPersonalizedCategories.mockResolvedValue({ personalizedCategory: [own] });
    dispatch(
      held,
      tags.updateTagNameLocal({ id: 'x', name: 'Trips' }),
      categories.fetchPersonalizedCategoriesSuccess({ personalizedCategory: [own] }),
      categories.updateCustomCategory({ ...own, name: 'Club' }),
      exclude(true),
    );
    await settle();
    expect(service.getTransactionsById.mock.calls).toEqual([
      [{ contextId: undefined, transactionPlacementIds: [{ transactionId: 't', accountId: 'account' }] }],
    ]);
    expect(dmm().transactions.transactionsById.t).toEqual(aTransaction('t'));
    expect(dmm().tags.tags).toEqual({ x: 'Travel' });
    expect(dmm().categories.customCategories.data).toEqual({ own });
  });

  test('stays while its command runs, whatever an older one for the same transaction brings', async () => {
    const { dispatch, dmm } = startSagas();
    accept('exclude', 'include');
    const sideEffectOperations = [
      {
        operation: OperationEnum.GetTransactionsByIdOperation,
        parameters: [{ name: 'transactionPlacementIds', value: [{ transactionId: 't', accountId: 'account' }] } as const],
      },
    ];
    const correlationIds = [
      { correlationId: 'exclude', status: CommandStageStatusEnum.Done },
      { correlationId: 'include', status: CommandStageStatusEnum.Ongoing },
    ];
    service.getCommandStageStatus.mockReturnValueOnce(new Promise(() => {}));
    service.getCommandStageStatus.mockResolvedValueOnce({ payload: { correlationIds }, sideEffectOperations });
    service.getTransactionsById.mockResolvedValue({ payload: { transactions: [aTransaction('t', { excludedFromAnalysis: true })] } });
    dispatch(held, exclude(true));
    await settle();
    dispatch(exclude(false));
    await settle();
    expect(service.getTransactionsById).toHaveBeenCalledTimes(1);
    expect(dmm().transactions.transactionsById.t).toMatchObject({ excludedFromAnalysis: false, correlationId: 'include' });
  });

  test('a deleted category stays away, also when it is still listed before its command ends', async () => {
    const { dispatch, dmm } = startSagas();
    const list = categories.fetchPersonalizedCategoriesSuccess({ personalizedCategory: [own] });
    service.deletePersonalizedCategory.mockResolvedValue({ metadata: { success: true, correlationId: 'A' } });
    service.getCommandStageStatus.mockImplementationOnce(async () => {
      dispatch(list);
      return { payload: { correlationIds: [{ correlationId: 'A', status: CommandStageStatusEnum.Done }] } };
    });
    dispatch(list, categories.deletePersonalizedCategoryRequest({ id: own.id }));
    await settle();
    expect(dmm().categories.customCategories.ids).toEqual([]);
  });

  test('a category that could not be deleted comes back', async () => {
    const { dispatch, dmm } = startSagas();
    answers([['A', 'Error']]);
    service.deletePersonalizedCategory.mockResolvedValue({ metadata: { success: true, correlationId: 'A' } });
    service.getPersonalizedCategories.mockResolvedValue({ personalizedCategory: [own] });
    dispatch(categories.fetchPersonalizedCategoriesSuccess({ personalizedCategory: [own] }));
    dispatch(categories.deletePersonalizedCategoryRequest({ id: 'own' }));
    expect(dmm().categories.customCategories.ids).toEqual(['own']);
    await settle();
    expect(service.getPersonalizedCategories).toHaveBeenCalledTimes(1);
    expect(dmm().categories.customCategories.ids).toEqual(['own']);
  });
});
