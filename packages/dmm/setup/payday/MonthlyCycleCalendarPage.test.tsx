import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMActions } from '#state/actions.ts';
import { getSetup } from '#state/base/selectors.ts';
import { openPage } from '#testing/openPage.tsx';
import { MonthlyCycleCalendarPage } from './MonthlyCycleCalendarPage.tsx';

let mockIsConnected: boolean | null = true;
jest.mock('@react-native-community/netinfo', () => ({ useNetInfo: () => ({ isConnected: mockIsConnected }) }));
jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key }) }));
beforeEach(() => {
  mockIsConnected = true;
});

const open = (...days: number[]) =>
  openPage({
    route: DMMPaths.DMM_SETUP_DATE,
    component: MonthlyCycleCalendarPage,
    actions: days.map((day) => DMMActions.base.updatePaymentDay(day)),
  });
const press = (text: string) => fireEvent.press(screen.getByText(text));
const confirm = () => press('DMM.setupMonthlyCycle.buttonText');
const isExplained = () => screen.queryByText('DMM.setupMonthlyCycle.disclaimer') !== null;

test('the proposed day is explained until another is chosen, and the chosen one is kept', async () => {
  const { store, navigate } = await open(25);
  expect(isExplained()).toBe(true);
  await press('31');
  expect(isExplained()).toBe(false);
  await confirm();
  expect(getSetup(store.getState()).paymentDay).toBe(31);
  expect(navigate).toHaveBeenCalledWith(DMMPaths.DMM_SETUP_TRANSITION);
});

test('without a proposal it waits for a choice', async () => {
  const { navigate } = await open();
  await confirm();
  expect(navigate).not.toHaveBeenCalled();
});

test('without a network the choice stays, for when there is one again', async () => {
  mockIsConnected = false;
  const { navigate } = await open(25);
  await confirm();
  screen.getByText('DMM.offlineModal.title');
  expect(navigate).not.toHaveBeenCalled();
  mockIsConnected = true;
  await press('10'); // draws the page again, as the network's return does
  await waitFor(() => expect(screen.queryByText('DMM.offlineModal.title')).toBeNull());
  await confirm();
  expect(navigate).toHaveBeenCalledWith(DMMPaths.DMM_SETUP_TRANSITION);
});
