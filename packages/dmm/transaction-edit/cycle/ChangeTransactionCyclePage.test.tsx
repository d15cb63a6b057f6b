import { act, fireEvent, screen } from '@testing-library/react-native';
import type { UnknownAction } from '@reduxjs/toolkit';
import { settle } from '@vantor/core/testing';
import { SelectionBarMode } from '#constants/SelectionBarMode.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMService } from '#service/DMMService.ts';
import { DMMActions } from '#state/actions.ts';
import { getSelectedTransactions } from '#state/transactions/selectors.ts';
import { aTransaction } from '#testing/aTransaction.ts';
import { openPage } from '#testing/openPage.tsx';
import { aCycle, dashboardLoaded } from '#testing/stateAfter.ts';
import { ChangeTransactionCyclePage } from './ChangeTransactionCyclePage.tsx';

jest.mock('react-i18next', () => ({
  useTranslation: () => ({
    t: (key: string, options?: { returnObjects?: boolean; nrOfTransactions?: string }) =>
      options?.returnObjects ? ['january', 'february', 'march'] : (options?.nrOfTransactions ?? key),
  }),
}));
const mockShowToast = jest.fn();
jest.mock('#toasts/useRetryToast.ts', () => ({ useRetryToast: () => ({ showToast: mockShowToast }) }));

const moveOne = jest.spyOn(DMMService, 'updateTransactionCycle');
const moveSeveral = jest.spyOn(DMMService, 'updateTransactionsCycle');
const { selectPrimaryTransactions, selectSecondaryTransactions, fetchUserTransactionByIdSuccess } = DMMActions.transactions;

const tea = aTransaction('tea', { description: 'Tea', cycleId: 'now', categoryId: '21' });
const bus = aTransaction('bus', { description: 'Bus', cycleId: 'before', category: { categoryId: '8' } as never });
const accepted = { metadata: { success: true, correlationId: 'command' } } as const;

const cycleOf = (cycleId: string, cycleMonth: number) => ({ ...aCycle(cycleId), cycleMonth });

const open = (selectedIds: string[], params?: object, actions: UnknownAction[] = []) =>
  openPage({
    route: DMMPaths.DMM_CHANGE_TRANSACTION_CYCLE,
    component: ChangeTransactionCyclePage,
    params,
    actions: [
      dashboardLoaded({ contextCycles: { currentCycle: cycleOf('now', 3), previousCycles: [cycleOf('before', 2), cycleOf('first', 1)] } }),
      ...[tea, bus].map((transaction) => fetchUserTransactionByIdSuccess({ transaction })),
      selectPrimaryTransactions({ transactionIds: selectedIds, isSelected: true }),
      ...actions,
    ],
    answers: {},
  });
const offered = (month: string) => screen.queryByRole('radio', { name: new RegExp(`^${month}`) });
const choose = (month: string) => fireEvent.press(offered(month)!);
const confirmButton = () => screen.queryByRole('button', { name: 'DMM.changeTransactionCycle.cycleSelection.button.1' });
const confirm = async () => {
  await fireEvent.press(confirmButton()!);
  await act(async () => settle());
};

beforeEach(() => jest.clearAllMocks());

test('one transaction moves to any cycle but its own; the page leaves at once', async () => {
  moveOne.mockResolvedValue(accepted);
  const { goBack, store } = await open([], { transaction: tea });
  expect(offered('March')).toBeNull();
  await choose('January');
  await choose('January');
  expect(confirmButton()).toBeNull();
  await choose('January');
  await confirm();
  const update = { contextId: 'context of now', accountId: 'account', transactionId: 'tea', categoryId: '21' };
  expect(moveOne).toHaveBeenCalledWith({ ...update, sourceContextCycleId: 'now', targetContextCycleId: 'first' });
  expect(goBack).toHaveBeenCalledTimes(1);
  const { pendingOperations, toasts } = store.getState().appState.dmm;
  expect(pendingOperations.pendingOperations).toMatchObject([{ correlationId: 'command' }]);
  expect(toasts.globalToastInfo).toMatchObject([{ correlationId: 'command', totalUnits: 1 }]);
});

test('a transaction that has changed its cycle meanwhile moves from the new one, and no more to it', async () => {
  const { store } = await open([], { transaction: tea });
  await choose('January');
  await act(async () => void store.dispatch(fetchUserTransactionByIdSuccess({ transaction: { ...tea, cycleId: 'first' } })));
  expect(confirmButton()).toBeNull();
  await choose('March');
  await confirm();
  expect(moveOne.mock.lastCall?.[0]).toMatchObject({ sourceContextCycleId: 'first', targetContextCycleId: 'now' });
});

test('several move together, and a refusal is told', async () => {
  moveSeveral.mockResolvedValue({ metadata: { success: false } });
  jest.spyOn(console, 'log').mockImplementation(() => {});
  const { store } = await open(['tea', 'bus']);
  expect(offered('March')).toBeOnTheScreen();
  await choose('January');
  await confirm();
  expect(moveSeveral.mock.lastCall?.[0]).toMatchObject({
    toCycleId: 'first',
    transactionsToUpdateCycle: [
      { transactionId: 'tea', sourceContextCycleId: 'now' },
      { transactionId: 'bus', sourceContextCycleId: 'before', categoryId: '8' },
    ],
  });
  expect(mockShowToast.mock.lastCall?.[0]).toMatchObject({ label: 'DMM.transactions.changeCycle.toasts.errorPlural' });
  const { pendingOperations, transactions } = store.getState().appState.dmm;
  expect(pendingOperations.pendingOperations).toEqual([]);
  expect(transactions).toMatchObject({ selectionMode: SelectionBarMode.INACTIVE, selectedTransactions: { primarySelection: [] } });
});

test('on the way back, what was taken out of the selection stays out', async () => {
  const { store } = await open(['tea', 'bus']);
  await act(async () => void store.dispatch(selectSecondaryTransactions({ transactionIds: ['tea'], isSelected: false })));
  await fireEvent.press(screen.getAllByRole('button')[0]!);
  expect(getSelectedTransactions(store.getState())).toMatchObject({ primarySelection: ['bus'], secondarySelection: ['bus'] });
});
