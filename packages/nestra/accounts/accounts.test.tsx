import { act, fireEvent, screen } from '@testing-library/react-native';
import { NativeBridgeEvents, NativeBridgeNavigation } from '@vantor/core/bridges';
import { settle } from '@vantor/core/testing';
import { DeviceEventEmitter, Dimensions } from 'react-native';
import * as v from 'valibot';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { initReply } from '#service/replies/index.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { openPage } from '#testing/openPage.tsx';
import { SelectorAccount } from './selector/SelectorAccount.tsx';
import { ValidateAccountsPage } from './validate/ValidateAccountsPage.tsx';

jest.mock('../../core/bridges/hostModules.ts', () => ({
  ...jest.requireActual<object>('../../core/bridges/hostModules.ts'),
  NativeModuleLifecycleEvents: { addListener: jest.fn(), removeListeners: jest.fn() },
}));
jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key }) }));
beforeEach(() => {
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});
afterEach(() => jest.restoreAllMocks());

const TEXTS = 'nestra.onboarding.accounts.validate';
const { NESTRA_VALIDATE_ACCOUNTS, NESTRA_TERMS_AND_CONDITIONS, NESTRA_DASHBOARD } = NestraPaths;

const start = (haveNestra: boolean[]) =>
  NestraActions.getInitOperationSuccess({
    initOperation: {
      accountsInformation: haveNestra.map((each, index) => ({
        account: { id: index + 1, name: `Account ${index + 1}`, accountNumber: '', currency: 'EUR', haveNestra: each },
      })),
      anyAccountSubscribed: haveNestra.includes(true),
      blockingReasons: [],
    },
  });

/** The service says of each account what the record says at that time, and fails for one that isn't there. */
const openAccounts = async (haveNestra: boolean[], statuses: Record<number, string>) => {
  const page = await openPage({
    route: NESTRA_VALIDATE_ACCOUNTS,
    component: ValidateAccountsPage,
    actions: [start(haveNestra)],
    answers: {
      ValidateCustomer: ({ data }) => {
        const personDataValidationStatus = statuses[Number(data['accountId'])];
        return personDataValidationStatus ? { data: { personDataValidationStatus } } : Promise.reject('Down');
      },
    },
  });
  const wait = () => act(() => settle());
  await wait();
  return {
    ...page,
    validated: () => page.asked('ValidateCustomer').map(({ data }) => data['accountId']),
    swipeTo: async (index: number) => {
      const [carousel] = screen.container.queryAll(({ props }) => props.pagingEnabled === true);
      await fireEvent.scroll(carousel!, {
        nativeEvent: { contentOffset: { x: index * Dimensions.get('window').width, y: 0 }, layoutMeasurement: { width: 1 } },
      });
      await wait();
    },
    comeBack: async () => {
      await act(async () => DeviceEventEmitter.emit(NativeBridgeEvents.RNLifecycleWillAppear, {}));
      await wait();
    },
  };
};

const goOn = (label = 'nestra.continueButton') => fireEvent.press(screen.getByText(label));

test.each([
  ['None', [], true],
  ['AccountDataValidationInactive', [], true],
  ['SessionHolder', ['userData'], false],
  ['OtherAccountHolders', ['otherUsersData'], false],
  ['SessionHolderAndOthers', ['userData', 'otherUsersData'], false],
])('an account that is %s', async (status, alerts, canGoOn) => {
  const { navigate } = await openAccounts([false], { 1: status });
  expect(screen.queryAllByText(/Data$/).map(({ children }) => children[0])).toEqual(alerts.map((alert) => `${TEXTS}.${alert}`));
  await goOn();
  expect(navigate.mock.calls).toEqual(canGoOn ? [[NESTRA_TERMS_AND_CONDITIONS]] : []);
});

test('an account whose holder’s data are valid is validated once, another one whenever the customer comes to it', async () => {
  const statuses: Record<number, string> = { 1: 'SessionHolder', 2: 'None' };
  const { validated, swipeTo, comeBack, navigate } = await openAccounts([false, false], statuses);
  await swipeTo(1);
  await swipeTo(0);
  expect(validated()).toEqual([1, 2, 1]);
  statuses[1] = 'None';
  await comeBack();
  expect(validated()).toEqual([1, 2, 1, 1]);
  await swipeTo(1);
  await swipeTo(0);
  expect(validated()).toHaveLength(4);
  await goOn();
  expect(navigate).toHaveBeenCalledWith(NESTRA_TERMS_AND_CONDITIONS);
});

test('an account about which the service says nothing can be asked about again', async () => {
  const statuses: Record<number, string> = { 2: 'None' };
  const { swipeTo, navigate } = await openAccounts([false, false], statuses);
  const retry = () => screen.queryByText('nestra.tryAgain');
  const shown = [retry() !== null];
  for (const index of [1, 0]) {
    await swipeTo(index);
    shown.push(retry() !== null);
  }
  expect(shown).toEqual([true, false, true]);
  statuses[1] = 'None';
  await fireEvent.press(retry()!);
  await act(() => settle());
  await goOn();
  expect([retry(), navigate.mock.calls]).toEqual([null, [[NESTRA_TERMS_AND_CONDITIONS]]]);
});

test('an account that has vaults leads to them', async () => {
  const { openAlone, swipeTo, nestra } = await openAccounts([true, true, false], { 1: 'None', 2: 'SessionHolder', 3: 'None' });
  await swipeTo(1);
  await goOn(`${TEXTS}.alreadySubscribedButton`);
  expect([openAlone.mock.calls[0]?.[0], nestra().accountSelectedId]).toEqual([NESTRA_DASHBOARD, 2]);
});

test('closing leaves for the bank’s accounts while there are no vaults', async () => {
  const leave = jest.spyOn(NativeBridgeNavigation, 'goToAccountsTab').mockResolvedValue(undefined);
  await openAccounts([false], { 1: 'None' });
  await fireEvent.press(screen.getByLabelText('Fechar'));
  expect(leave).toHaveBeenCalledTimes(1);
});

test('the chosen account is named at once, and stays so while its vaults are read again', async () => {
  const Page = () => <SelectorAccount privacy={false} />;
  const { store } = await openPage({ route: NESTRA_DASHBOARD, component: Page, actions: [start([true, false, true])] });
  const names = () => screen.queryAllByText(/^Account/).map(({ children }) => children[0]);
  expect(names()).toEqual(['Account 1']);
  await fireEvent.press(screen.getByText('Account 1'));
  await fireEvent.press(screen.getByText('Account 3'));
  expect(names()).toEqual(['Account 3']);
  await act(async () => store.dispatch(NestraActions.getDashboardFailure()));
  expect(names()).toEqual(['Account 3']);
});

test('what another account’s vaults hold is read again once it isn’t known any more', async () => {
  const accountsInformation = [1, 2].map((id) => ({ account: { id, name: `Account ${id}`, haveNestra: true, nesTraBalance: 535 } }));
  const { dispatch, asked, nestra } = await openPage({
    route: NESTRA_DASHBOARD,
    component: () => <SelectorAccount privacy={false} />,
    actions: [NestraActions.getInitOperationSuccess({ initOperation: v.parse(initReply, { accountsInformation }) })],
    answers: { Init: () => ({ data: { accountsInformation } }) },
  });
  expect(asked('Init')).toEqual([]);
  await dispatch(NestraActions.noteOutcomeUnknown({ accountId: 2 }));
  await act(() => settle());
  expect([asked('Init').length, nestra().accounts[1]?.nestraBalance]).toEqual([1, 535]);
});
