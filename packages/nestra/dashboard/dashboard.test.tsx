/*
 * Tests the dashboard page against a real store and faked backend answers: which account is read,
 * what shows when a read fails, how reached goals are told, and where the menu and the create
 * button lead. Each test opens the page through a helper that fills the store, lets time pass and
 * returns ways to read again and to see what was asked. Timers are fake, so a delay or an
 * animation ends when a test moves the clock. Expectations on the order of requests and navigation
 * calls depend on that.
 */
import { inSolenne } from '@component-factory/components/testing';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { InterfaceActions } from '@vantor/core/state';
import type { Answers } from '@vantor/core/testing';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { openPage } from '#testing/openPage.tsx';
import { DashboardPage } from './DashboardPage.tsx';

jest.mock('react-i18next', () => ({
  // Gives back the key itself, or the vault's name where one is passed, so a test finds a label by
  // its key and a reached goal by its name.
  useTranslation: () => ({ t: (key: string, values?: { vaultName?: string }) => values?.vaultName ?? key }),
}));
beforeEach(() => {
  jest.useFakeTimers();
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});
/** In steps: what follows from the end of a move comes with the next one. */
const pass = async (milliseconds = 2000) => {
  // The default of 2000 ms makes 20 steps, each in its own act, so React applies an update, and
  // starts the timers that follow from it, before the next 100 ms begin.
  for (let passed = 0; passed < milliseconds; passed += 100) await act(() => jest.advanceTimersByTimeAsync(100));
};

const TEXTS = 'nestra.dashboard';
/**
 * Account 1 is the one without Nestra: it can't be the dashboard's account, but gives the menu its
 * entry for creating one. An account number is the id as text, which is what a link carries.
 */
const accountsInformation = [
  { id: 1, name: 'Empty', haveNestra: false },
  { id: 2, name: 'Main', haveNestra: true },
  { id: 3, name: 'Home', haveNestra: true },
].map((account) => ({
  account: { accountNumber: `${account.id}`, currency: 'EUR', balance: 0, availableBalance: 0, nesTraBalance: 70, ...account },
}));
/**
 * Bike gets id 1, Piano 2 and Beach 3; the tests on links and reached goals refer to these ids.
 */
const vaults = ['Bike', 'Piano', 'Beach'].map((customName, index) => ({ id: index + 1, customName, type: 'GenericVault', balance: 5 }));

interface Opening {
  /** The account that was chosen before, and whose vaults aren't there yet. */
  chosenId?: number;
  link?: { accountNumber: string; vaultId: number };
  answers?: Answers;
  brand?: typeof inSolenne;
}
const open = async ({ chosenId, link, answers, brand }: Opening = {}) => {
  const initOperation = { accountsInformation, anyAccountSubscribed: true, blockingReasons: [] };
  // The actions go in this order: the host's link, then the accounts, then a request for an
  // account chosen earlier. A test's own answers are spread last, so they replace the default ones
  // of the same name.
  const page = await openPage({
    route: NestraPaths.NESTRA_DASHBOARD,
    component: DashboardPage,
    actions: [
      ...(link ? [NestraActions.setInitialContext(link)] : []),
      NestraActions.getInitOperationSuccess({ initOperation }),
      ...(chosenId ? [NestraActions.getDashboardRequest({ accountId: chosenId })] : []),
    ],
    navigation: { canOpen: () => true },
    brand,
    answers: {
      GetCategories: () => ({ data: { categories: [] } }),
      GetDashboard: () => ({ data: { vaults, balance: 70.5 } }),
      LogActivity: () => ({ data: {} }),
      ...answers,
    },
  });
  await pass();
  // Reads the list of requests anew at each call, so it also has those made after the page was
  // opened.
  const accounts = () => page.asked('GetDashboard').map(({ data }) => data['accountId']);
  const reload = async (accountId: number) => {
    await act(async () => page.store.dispatch(NestraActions.getDashboardRequest({ accountId })));
    await pass();
  };
  return { ...page, accounts, reload };
};

test('an account without vaults gives way to one that has some', async () => {
  // The link names account 1, which has no vaults, so the dashboard is read for account 2, the
  // first that has some.
  const { accounts, reload, nestra } = await open({ link: { accountNumber: '1', vaultId: 2 } });
  expect([accounts(), nestra().accountSelectedId]).toEqual([[2], 2]);
  await reload(3);
  expect([accounts(), nestra().accountSelectedId]).toEqual([[2, 3], 3]);
});

test('an account that was just chosen stays so for who leaves the page and comes back, or begins a goal', async () => {
  // An answer that never comes keeps account 3 on its way: it has been asked for, while the store
  // still has 2 as the selected one.
  const { accounts, nestra } = await open({ chosenId: 3, answers: { GetDashboard: () => new Promise<never>(() => {}) } });
  expect([accounts(), nestra().accountSelectedId]).toEqual([[3], 2]);
  // Beginning a goal selects the account that the dashboard names, here 3, without waiting for its
  // vaults.
  await fireEvent.press(screen.getByTestId('nestra-dashboard-create-button'));
  expect(nestra().accountSelectedId).toBe(3);
});

test('another account whose vaults can’t be read can be tried again', async () => {
  let isDown = false;
  // Looks at the flag on each request, so a test can break and mend the backend while the page is
  // open.
  const GetDashboard = () => (isDown ? Promise.reject('Down') : { data: { vaults } });
  const { reload, nestra } = await open({ answers: { GetDashboard } });
  isDown = true;
  await reload(3);
  isDown = false;
  await fireEvent.press(screen.getByText('nestra.tryAgain'));
  await pass(500);
  // The retry has to ask for account 3, whose read failed, and not fall back to 2, which was read
  // well before.
  expect([screen.queryByText('nestra.tryAgain'), nestra().accountSelectedId]).toEqual([null, 3]);
});

test('a total that may have changed isn’t there before it is read again', async () => {
  let isDown = false;
  const GetDashboard = () => (isDown ? Promise.reject('Down') : { data: { vaults, balance: 70.5 } });
  const { dispatch, reload } = await open({ answers: { GetDashboard } });
  // The amount is covered until it is tapped, so this label on the cover tells that there is a
  // total.
  const isThere = () => screen.queryByText(`${TEXTS}.hiddenBalance.currentAccount`) !== null;
  expect(isThere()).toBe(true);
  isDown = true;
  await dispatch(NestraActions.noteOutcomeUnknown({ accountId: 2 }));
  await reload(2);
  expect(isThere()).toBe(false);
  isDown = false;
  // Nothing is pressed or dispatched here: the page has to read the total again by itself.
  await pass(3000);
  expect(isThere()).toBe(true);
});

test('the page shows once the global loader has left it, and stays under a later one', async () => {
  const { showLoading, hideLoading } = InterfaceActions;
  // Opened without the helper above, since the loader has to be on from the start.
  const { dispatch } = await openPage({ route: NestraPaths.NESTRA_DASHBOARD, component: DashboardPage, actions: [showLoading()] });
  const isShown = () => screen.queryByText(`${TEXTS}.total`) !== null;
  const shown = [isShown()];
  for (const change of [hideLoading, showLoading]) {
    await act(() => dispatch(change()));
    shown.push(isShown());
  }
  // Hidden under the first loader, shown once that ends, and still shown when a second one starts.
  expect(shown).toEqual([false, true, true]);
});

// Each row has what the backend sends and which tiles are expected. Boat lacks an id, a type and a
// balance, which makes it the vault that can't be read.
test.each([
  ['none', [], []],
  ['one that can’t be read', [...vaults, { customName: 'Boat' }], ['Bike', 'Piano', 'Beach']],
  ['none that can be read', [{ customName: 'Boat' }], []],
])('of an account with %s, the dashboard shows what there is', async (_, sent, shown) => {
  const { accounts } = await open({ answers: { GetDashboard: () => ({ data: { vaults: sent, balance: 70.5 } }) } });
  const tiles = screen.queryAllByText(/^(Bike|Piano|Beach|Boat)$/, { includeHiddenElements: true });
  expect(tiles.map(({ children }) => children[0])).toEqual(shown);
  const retry = screen.queryByText('nestra.tryAgain');
  // A retry is offered when something sent isn't shown: 4 sent and 3 shown, or 1 and 0, but not 0
  // and 0.
  expect(retry !== null).toBe(sent.length > shown.length);
  if (retry) await fireEvent.press(retry);
  // Pressing the retry makes a second request for the account.
  expect(accounts()).toHaveLength(retry ? 2 : 1);
});

// Vault 2 is among the answers and 9 isn't. In both cases the link is used up after the first
// read, so reading again opens nothing more.
test.each([
  ['that is there', 2, [[NestraPaths.NESTRA_MANAGE_GOAL]]],
  ['that has gone', 9, []],
])('the host’s link to a vault %s', async (_, vaultId, opened) => {
  const { navigate, nestra, reload } = await open({ link: { accountNumber: '3', vaultId } });
  expect([navigate.mock.calls, nestra().initialContext]).toEqual([opened, undefined]);
  await reload(3);
  expect(navigate.mock.calls).toEqual(opened);
});

describe('reached goals', () => {
  const isTold = () => vaults.map(({ customName }) => customName).filter((name) => screen.queryByText(name, { exact: true }) !== null);
  // No vault has the id 8, so it is passed over: Piano (2) comes first, then Bike (1).
  const openReached = () => open({ answers: { GetDashboard: () => ({ data: { vaults, unseenCompletedGoalsVaultIds: [2, 8, 1] } }) } });
  const press = async (button: string) => {
    await fireEvent.press(screen.getByText(`${TEXTS}.modalCompletedGoal.${button}`));
    await pass();
  };

  test('are told one after the other, each once, whatever is read meanwhile', async () => {
    const { reload, asked } = await openReached();
    expect(isTold()).toEqual(['Piano']);
    // This answer lists Piano as unseen once more, yet after the cancel Bike has to follow and not
    // Piano again.
    await reload(2);
    await press('cancel');
    expect(isTold()).toEqual(['Bike']);
    await press('cancel');
    await reload(2);
    expect(isTold()).toEqual([]);
    // One activity is logged for each goal told, in the order of telling, and none for 8.
    expect(asked('LogActivity').map(({ data }) => data['vaultId'])).toEqual([2, 1]);
  });

  test('of another account are told once that is chosen', async () => {
    const { reload } = await openReached();
    // Account 3 gets the same answer; Piano has been told already, so Bike is next.
    await reload(3);
    expect(isTold()).toEqual(['Bike']);
  });

  test('can be opened, which leaves the others for later', async () => {
    const { navigate, nestra } = await openReached();
    await press('confirm');
    expect([navigate.mock.calls, nestra().selectedVaultId, isTold()]).toEqual([[[NestraPaths.NESTRA_MANAGE_GOAL]], 2, []]);
  });
});

test('a tap shows the balance for five seconds, whatever is tapped meanwhile', async () => {
  await open();
  const hidden = `${TEXTS}.hiddenBalance.currentAccount`;
  const press = (text: string) => fireEvent.press(screen.getByText(text));
  await press(hidden);
  await pass(4900);
  // A tap at 4.9 s must not start another five seconds: at 5.1 s the cover has to be back, or the
  // press below finds nothing.
  await press('70,50');
  await pass(200);
  await press(hidden);
  await pass(4800);
  // Counted from the second reveal, the amount is still open at 4.8 s and covered again at 5.1 s.
  expect(screen.queryByText(hidden)).toBeNull();
  await pass(300);
  // Throws if the label is missing, so it is an assertion by itself.
  screen.getByText(hidden);
});

test('the menu leads on once it has gone, and offers what the customer can have', async () => {
  const { navigate } = await open();
  await fireEvent.press(screen.getByRole('button', { name: 'Mais opções' }));
  await pass();
  // Every route can be opened in these tests, so it is the missing allowFeedback setting that
  // keeps this entry out.
  expect(screen.queryByText(`${TEXTS}.callout.feedback`)).toBeNull();
  await fireEvent.press(screen.getByText(`${TEXTS}.callout.create`));
  // The press alone doesn't navigate; the route follows when the menu has closed.
  expect(navigate).not.toHaveBeenCalled();
  await pass();
  expect(navigate.mock.calls).toEqual([[NestraPaths.NESTRA_VALIDATE_ACCOUNTS]]);
});

test.each([
  [1, 'Plus', 'goToQXPlusPage'],
  [5, 'Premium', 'goToQXPremiumPage'],
] as const)('a plan that allows %d goals and no more leads to the plan %s', async (count, plan, page) => {
  // Has to give a promise, because the drawer calls catch on the result.
  const openPlan = jest.spyOn(NativeBridgeNavigation, page).mockResolvedValue(undefined);
  // As many goals as the limit allows, so the create button brings up the drawer instead of a new
  // goal.
  const limits = { isCustomVaultsLimited: true, maxCustomVaults: count, numberOfCustomVaults: count };
  const { navigate } = await open({ answers: { GetDashboard: () => ({ data: { vaults, ...limits } }) }, brand: inSolenne });
  await fireEvent.press(screen.getByTestId('nestra-dashboard-create-button'));
  await pass();
  await fireEvent.press(screen.getByText(`nestra.DrawerCreateGoalPlan.primaryButton${plan}`));
  expect(openPlan).not.toHaveBeenCalled();
  await pass();
  // The plan's page is opened once, through the bridge, and the app's own navigation stays
  // untouched.
  expect([openPlan.mock.calls.length, navigate.mock.calls]).toEqual([1, []]);
});
