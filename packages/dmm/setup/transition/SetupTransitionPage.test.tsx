import { inSolenne } from '@component-factory/components/testing';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { AccessibilityInfo } from 'react-native';
import { useSelector } from 'react-redux';
import type { Command, CommandOutcome } from '#commands/Command.ts';
import { GetDmmAction } from '#enums/GetDmmAction.ts';
import { OpenBankingAccountsStatus } from '#enums/OpenBankingAccountsStatus.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMService } from '#service/DMMService.ts';
import { DMMActions } from '#state/actions.ts';
import { getAction } from '#state/base/selectors.ts';
import { openPage } from '#testing/openPage.tsx';
import { dashboardLoaded } from '#testing/stateAfter.ts';
import { SetupTransitionPage } from './SetupTransitionPage.tsx';

const mockCarryOut = jest.fn<Promise<CommandOutcome>, [Command]>();
jest.mock('#commands/useCarryOut.ts', () => ({ useCarryOut: () => mockCarryOut }));
jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key }) }));

const createContext = jest.spyOn(DMMService, 'createContext');
const requestNotification = jest.spyOn(DMMService, 'createContextNotificationRequest').mockResolvedValue({ metadata: { success: true } });
const goToAccountsTab = jest.spyOn(NativeBridgeNavigation, 'goToAccountsTab').mockResolvedValue(undefined);
const { base, global } = DMMActions;
const choices = [base.setupUpdateAccount(['salary']), base.updatePaymentDay(25)];
const answer = (action: Exclude<GetDmmAction, 'DASHBOARD'>) =>
  global.getDmmSuccess({ payload: { action, accounts: { openBankingAccountsStatus: OpenBankingAccountsStatus.NoStatus } } });

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => undefined);
  createContext.mockResolvedValue({ metadata: { success: true, correlationId: 'setup' } });
  mockCarryOut.mockImplementation(async ({ send }) => {
    await send();
    return new Promise(() => undefined);
  });
});
afterEach(() => jest.useRealTimers());

const open = (brand?: typeof inSolenne) =>
  openPage({ route: DMMPaths.DMM_SETUP_TRANSITION, component: SetupTransitionPage, actions: choices, brand });
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
/** Each step begins when the one before it has ended. */
const takeLong = async () => {
  await pass(5000);
  await pass(5000);
};
const press = (text: string) => fireEvent.press(screen.getByText(text));
const step = (index: number) => `DMM.setupTransition.arrayOfItems.${index}`;

test('the choices are sent once, and the page stays until the server has finished', async () => {
  const { store, navigate } = await open();
  for (const action of [GetDmmAction.SETUP_ACCOUNT, GetDmmAction.SETUP_ONGOING]) {
    await act(async () => store.dispatch(answer(action)));
    await pass(1000);
  }
  expect(createContext.mock.calls).toEqual([[{ data: { payday: 25, selectedAccountNumbers: ['salary'] } }]]);
  expect(navigate).not.toHaveBeenCalled();
  await act(async () => store.dispatch(dashboardLoaded()));
  expect(navigate).toHaveBeenCalledWith(DMMPaths.DMM_DASHBOARD);
});

test('a setup that is refused can be sent again from the page before', async () => {
  mockCarryOut.mockResolvedValue({ outcome: 'refused' });
  const { goBack } = await open();
  await pass(0);
  expect(goBack).toHaveBeenCalledTimes(1);
  screen.getByText('shared.genericError.title');
});

test('who wants a notification is led to the accounts, once', async () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
  await open();
  await takeLong();
  expect(announce.mock.calls.map(([text]) => text)).toEqual([0, 1, 2].map((index) => `${step(index)}.title`));
  await press(`${step(2)}.firstButton`);
  await pass(1000);
  expect(requestNotification).toHaveBeenCalledWith({ createContextCorrelationId: 'setup' });
  expect(goToAccountsTab).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByRole('button', { name: /fechar/i }));
  await pass(10_000);
  expect(goToAccountsTab).toHaveBeenCalledTimes(1);
});

test('who won’t be notified is told, and can ask again', async () => {
  requestNotification.mockRejectedValueOnce([{ code: 'UNAVAILABLE' }]);
  await open();
  await takeLong();
  await press(`${step(2)}.firstButton`);
  await pass(10_000);
  expect(goToAccountsTab).not.toHaveBeenCalled();
  await press('shared.genericError.button');
  await pass(1000);
  await press(`${step(2)}.firstButton`);
  await pass(10_000);
  expect(goToAccountsTab).toHaveBeenCalledTimes(1);
});

test('who comes back before the notification can leave again: second brand', async () => {
  await open(inSolenne);
  await pass(5000);
  await press('DMM.setupTransitionQx.secondStep.buttonYes');
  await pass(3000);
  await fireEvent.press(screen.getByRole('button', { name: /fechar/i }));
  expect(goToAccountsTab).toHaveBeenCalledTimes(2);
});

test('the question whether to leave goes with the page', async () => {
  const PageUntilReady = () => (useSelector(getAction) === GetDmmAction.DASHBOARD ? null : <SetupTransitionPage />);
  const { store } = await openPage({ route: DMMPaths.DMM_SETUP_TRANSITION, component: PageUntilReady, actions: choices });
  await takeLong();
  await fireEvent.press(screen.getByRole('button', { name: /fechar/i }));
  screen.getByText('DMM.setupExitModal.title');
  await act(async () => store.dispatch(dashboardLoaded()));
  expect(screen.queryByText('DMM.setupExitModal.title')).toBeNull();
});

test('who waits sees the steps again, and nothing is sent twice', async () => {
  await open();
  await takeLong();
  await press(`${step(2)}.secondButton`);
  screen.getByText(`${step(0)}.title`);
  await pass(5000);
  screen.getByText(`${step(1)}.title`);
  expect(createContext).toHaveBeenCalledTimes(1);
});
