import { act, fireEvent, screen } from '@testing-library/react-native';
import type { Command, CommandOutcome } from '#commands/Command.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMService } from '#service/DMMService.ts';
import { getSelectedTransactions } from '#state/transactions/selectors.ts';
import { aTransaction } from '#testing/aTransaction.ts';
import { openPage } from '#testing/openPage.tsx';
import { dashboardLoaded } from '#testing/stateAfter.ts';
import { OffCycleTransactionsPage } from './OffCycleTransactionsPage.tsx';

jest.mock('react-i18next', () => ({
  useTranslation: () => ({ t: (key: string, options?: { returnObjects?: boolean }) => (options?.returnObjects ? [] : key) }),
}));
const mockShow = jest.fn();
jest.mock('@vantor/core/screen-kit', () => ({
  ...jest.requireActual<object>('@vantor/core/screen-kit'),
  useToast: () => ({ show: mockShow }),
}));
const mockCarryOut = jest.fn<Promise<CommandOutcome>, [Command]>();
jest.mock('#commands/useCarryOut.ts', () => ({ useCarryOut: () => mockCarryOut }));

const moveOne = jest.spyOn(DMMService, 'updateTransactionCycle');
const markViewed = jest.spyOn(DMMService, 'setOffCycleTransactionsViewed');
const accepted = { metadata: { success: true, correlationId: 'command' } } as const;
const done: CommandOutcome = { outcome: 'done', correlationId: 'command' };

const open = (ids: string[]) =>
  openPage({
    route: DMMPaths.DMM_TRANSACTIONS_OFF_CYCLE,
    component: OffCycleTransactionsPage,
    params: { currentCycleId: 'now' },
    actions: [dashboardLoaded({ offCycleTransactions: ids.map((id) => aTransaction(id, { description: id })) })],
  });
const moveButton = () => screen.getByRole('button', { name: 'DMM.offCycleTransactions.list.button.1' });

beforeEach(() => {
  jest.clearAllMocks();
  moveOne.mockResolvedValue(accepted);
  markViewed.mockResolvedValue(accepted);
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

test('with nothing to move, the page closes', async () => {
  const { goBack } = await open([]);
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(markViewed).toHaveBeenCalledTimes(1);
});

test('a single transaction needs no choice, and moves from the previous cycle', async () => {
  mockCarryOut.mockImplementation(async ({ send }) => {
    await send();
    return done;
  });
  const { goBack, store, unmount } = await open(['tea']);
  await fireEvent.press(moveButton());
  expect(moveOne.mock.lastCall?.[0]).toMatchObject({
    contextId: 'context of now',
    transactionId: 'tea',
    sourceContextCycleId: 'before',
    targetContextCycleId: 'now',
  });
  expect(markViewed).toHaveBeenCalledTimes(1);
  expect(goBack).toHaveBeenCalledTimes(1);
  await unmount();
  expect(getSelectedTransactions(store.getState()).secondarySelection).toEqual([]);
});

test('when the change is refused, the choice stays and the page tells it', async () => {
  mockCarryOut.mockResolvedValue({ outcome: 'refused' });
  const { goBack, store } = await open(['tea', 'bus', 'milk']);
  expect(moveButton()).toBeDisabled();
  await fireEvent.press(screen.getByRole('checkbox', { name: /tea/ }));
  await fireEvent.press(screen.getByRole('checkbox', { name: /milk/ }));
  await fireEvent.press(moveButton());
  await act(async () => {});
  expect(screen.getByText('DMM.offCycleTransactions.errorModal.title')).toBeOnTheScreen();
  expect(getSelectedTransactions(store.getState()).secondarySelection).toEqual(['tea', 'milk']);
  expect(markViewed).not.toHaveBeenCalled();
  expect(goBack).not.toHaveBeenCalled();
});

test('while the transactions move, the page can be left at once', async () => {
  mockCarryOut.mockReturnValue(new Promise(() => {}));
  const { goBack } = await open(['tea']);
  await fireEvent.press(moveButton());
  await fireEvent.press(screen.getAllByRole('button')[0]!);
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(markViewed).not.toHaveBeenCalled();
});

test.each(['late', 'taken'] as const)('a move that is %s closes the page, and is told to go on', async (outcome) => {
  mockCarryOut.mockResolvedValue({ ...done, outcome });
  const { goBack } = await open(['tea']);
  await fireEvent.press(moveButton());
  expect(mockShow).toHaveBeenCalledWith(expect.objectContaining({ title: 'DMM.setupMonthlyCycleModal.recalculateOverlay' }));
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(markViewed).not.toHaveBeenCalled();
});
