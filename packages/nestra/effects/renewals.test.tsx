import { useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { NativeBridgeEvents, NativeBridgePersistence } from '@vantor/core/bridges';
import { UserActions } from '@vantor/core/state';
import { closeFlow } from '@vantor/core/testing';
import { sleep } from '@vantor/core/utilities';
import { DeviceEventEmitter, Text } from 'react-native';
import { useSelector } from 'react-redux';
import { DashboardPage } from '#dashboard/DashboardPage.tsx';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { NestraService } from '#service/NestraService.ts';
import type { NestraRootState } from '#state/NestraRootState.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { openVault, pass } from '#testing/openVault.tsx';
import { playStorage } from '#testing/playStorage.ts';
import { startFlow } from '#testing/startFlow.ts';
import { useRenewedVaults } from '#vault-changes/useRenewal.ts';

jest.mock('../../core/bridges/hostModules.ts', () => ({
  ...jest.requireActual<object>('../../core/bridges/hostModules.ts'),
  NativeModuleLifecycleEvents: { addListener: jest.fn(), removeListeners: jest.fn() },
}));
beforeEach(() => {
  jest.useFakeTimers();
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const comeBack = () => act(async () => DeviceEventEmitter.emit(NativeBridgeEvents.RNLifecycleWillAppear, {}));
const account = { id: 1, haveNestra: true, balance: 70 };
const Init = () => ({ data: { accountsInformation: [{ account }], anyAccountSubscribed: true } });

test('who comes back sees what others have changed, and what was there until then', async () => {
  let moved = 0;
  const GetDashboard = () => sleep(300).then(() => ({ data: { vaults: [{ id: 5, balance: 100 + moved }], balance: 900 } }));
  const page = await openVault({ route: NestraPaths.NESTRA_DASHBOARD, component: DashboardPage, answers: { Init, GetDashboard } });
  await pass(1000);
  moved = 250;
  account.balance = 20;
  const known = page.nestra().accounts;
  await comeBack();
  expect(page.nestra().accounts).toEqual(known);
  await pass(500);
  expect(page.nestra().accounts).toMatchObject([{ balance: 20, vaults: [{ balance: 350 }] }]);
});

test('what the vaults have got the accounts have given: their balances are read, but not under a form, whose photo would be forgotten', async () => {
  const { Navigator, Screen } = createNativeStackNavigator<{ vaults: undefined; form: undefined }>();
  const Vaults = () => {
    const { navigate } = useNavigation<{ navigate: (page: string) => void }>();
    useRenewedVaults();
    return <Text onPress={() => navigate('form')}>Go on</Text>;
  };
  const Pages = () => (
    <Navigator>
      <Screen name="vaults" component={Vaults} />
      <Screen name="form">{({ navigation }) => <Text onPress={navigation.goBack}>Go back</Text>}</Screen>
    </Navigator>
  );
  let total = 900;
  const GetDashboard = () => sleep(300).then(() => ({ data: { vaults: [{ id: 5, balance: total }], balance: total } }));
  const { asked, nestra } = await openVault({ component: Pages, answers: { Init, GetDashboard } });
  await pass(1000);
  total += 30;
  account.balance = 40;
  const before = asked('Init').length;
  const counts: number[] = [];
  for (const time of [1000, 100, 1000, 1000]) {
    await fireEvent.press(screen.getByText(counts.length % 2 ? 'Go back' : 'Go on'));
    await pass(time);
    counts.push(asked('Init').length - before);
  }
  expect([counts, nestra().accounts[0]?.balance]).toEqual([[0, 0, 0, 1], 40]);
});

test.each([
  ['a form', () => openVault({ component: () => null, answers: { Init } })],
  ['another flow', async () => startFlow({ Init })],
])('who comes back to %s finds it undisturbed', async (_, open) => {
  const { asked } = await open();
  await comeBack();
  expect(asked('Init')).toEqual([]);
});

describe('a change of money', () => {
  let later = Date.now();
  /** What earlier tests have left unknown doesn't matter any more. */
  beforeEach(() => jest.setSystemTime((later += 3_600_000)));

  const launch = async (ExecuteTransfer?: () => object | Promise<object>, alias = 'ana') => {
    const flow = startFlow({ Init, ...(ExecuteTransfer && { ExecuteTransfer }) }, [UserActions.updateUserInfo({ alias })]);
    flow.dispatch(NestraActions.getInitOperationRequest({}));
    await jest.advanceTimersByTimeAsync(1000);
    return flow.nestra().isUnsure === true;
  };
  const transfer = async () => {
    void NestraService.executeTransferOperation({ authenticationType: 'None' });
    await jest.advanceTimersByTimeAsync(1000);
  };
  const unanswered = () => ({ data: {} });
  const made = () => ({ data: { success: true } });

  test('that had no answer when the module closed may still be made during its customer’s next launch', async () => {
    expect(await launch(unanswered)).toBe(false);
    await transfer();
    closeFlow();
    expect(await launch(unanswered, 'rui')).toBe(false);
    closeFlow();
    expect(await launch()).toBe(true);
    closeFlow();
    await jest.advanceTimersByTimeAsync(120_000);
    expect(await launch()).toBe(false);
  });

  test('that had no answer is known before the next launch’s first page reads its vaults, which it does once', async () => {
    const lost = { alias: 'ana', accountId: 1, at: Date.now() };
    jest.spyOn(NestraService, 'getLostChanges').mockImplementation(() => sleep(300).then(() => [lost]));
    const First = () => (useSelector(({ appState }: NestraRootState) => appState.nestra.initialInformation) ? <DashboardPage /> : null);
    const GetDashboard = () => sleep(300).then(() => ({ data: { vaults: [{ id: 5 }], balance: 900 } }));
    const page = await openVault({ route: NestraPaths.NESTRA_DASHBOARD, component: First, answers: { Init, GetDashboard } });
    await pass(1000);
    const before = page.asked('GetDashboard').length;
    await page.dispatch(NestraActions.getInitOperationRequest({}));
    await pass(2000);
    expect([page.asked('GetDashboard').length - before, page.nestra().isUnsure]).toEqual([1, true]);
  });

  test('is kept before it is sent, since the application may be killed, and until its outcome is known', async () => {
    const texts = playStorage();
    const kept = () => [...texts.values()].join('');
    const whenSent: string[] = [];
    await launch(() => {
      whenSent.push(kept());
      return sleep(5000).then(made);
    });
    await transfer();
    expect(whenSent.map((text) => JSON.parse(text) as unknown)).toEqual([[{ alias: 'ana', accountId: 1, at: expect.any(Number) }]]);
    expect(await launch()).toBe(true);
    await jest.advanceTimersByTimeAsync(5000);
    expect([kept(), await launch()]).toEqual(['', false]);
  });

  test('hardly waits for a host that doesn’t keep it', async () => {
    jest.spyOn(NativeBridgePersistence, 'save').mockReturnValue(new Promise(() => {}));
    const { asked } = startFlow({ ExecuteTransfer: made });
    await transfer();
    await jest.advanceTimersByTimeAsync(100);
    expect(asked('ExecuteTransfer')).toHaveLength(1);
  });

  test('whose outcome becomes known leaves a later one unknown', async () => {
    const answers = [() => sleep(5000).then(made), unanswered];
    await launch(() => answers.shift()?.() ?? {});
    await transfer();
    await transfer();
    await jest.advanceTimersByTimeAsync(5000);
    expect(await launch()).toBe(true);
  });
});
