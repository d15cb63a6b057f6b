import { inAurelle, inSolenne } from '@component-factory/components/testing';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { Answers } from '@vantor/core/testing';
import { useParentScrollView } from '@vantor/core/widgets';
import { NestraPaths } from '#routes/NestraPaths.ts';
import type { ServerVault } from '#service/index.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { openPage } from '#testing/openPage.tsx';
import { Compartments } from './Compartments.tsx';
import { useVaultsOrder } from './useVaultsOrder.ts';

const mockShow = jest.fn();
jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key }) }));
jest.mock('@vantor/core/screen-kit', () => ({
  ...jest.requireActual<object>('@vantor/core/screen-kit'),
  useToast: () => ({ show: mockShow }),
}));
beforeEach(() => {
  jest.useFakeTimers();
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});
afterEach(() => {
  jest.restoreAllMocks();
  mockShow.mockClear();
  jest.useRealTimers();
});
const pass = async (milliseconds = 1000) => {
  for (let passed = 0; passed < milliseconds; passed += 50) await act(() => jest.advanceTimersByTimeAsync(50));
};

const TEXTS = 'nestra.dashboard';
const account = { id: 4, name: '', accountNumber: '', currency: 'EUR', balance: 0, availableBalance: 0, haveNestra: true };
const vault = (id: number, more: Partial<ServerVault> = {}): ServerVault => ({
  id,
  customName: `Vault ${id}`,
  balance: 12.5,
  type: 'GenericVault',
  isGoal: false,
  recurringScheduleTransfers: [],
  ...more,
});
const read = (vaults: ServerVault[]) =>
  NestraActions.getDashboardSuccess({
    accountId: 4,
    vaultsWithImages: [],
    dashboard: {
      vaults,
      balance: 0,
      unseenCompletedGoalsVaultIds: [],
      isCustomVaultsLimited: false,
      maxCustomVaults: 0,
      numberOfCustomVaults: 0,
    },
  });
const initOperation = { accountsInformation: [{ account }], anyAccountSubscribed: true, blockingReasons: [] };
const start = (vaults: ServerVault[]) => [NestraActions.getInitOperationSuccess({ initOperation }), read(vaults)];

/** Tells the height of what asks for it around the text. */
const measure = async (text: ReturnType<typeof screen.getByText>) => {
  let measured = text;
  while (!measured.props['onLayout']) measured = measured.parent!;
  await fireEvent(measured, 'layout', { nativeEvent: { layout: { width: 100, height: 100 } } });
};

interface Grid {
  vaults: ServerVault[];
  privacy?: boolean;
  isFirstTime?: boolean;
  brand?: typeof inAurelle;
}
const openGrid = async ({ vaults, privacy = false, isFirstTime, brand }: Grid) => {
  const Page = () => <Compartments privacy={privacy} parentScrollView={useParentScrollView()} />;
  const page = await openPage({
    route: NestraPaths.NESTRA_DASHBOARD,
    component: Page,
    params: { isFirstTime },
    actions: start(vaults),
    navigation: { canOpen: () => true },
    brand,
  });
  for (const { customName } of vaults) await measure(screen.getByText(customName, { includeHiddenElements: true }));
  await pass();
  return page;
};

test('vaults that may have changed are out of reach until they are read again', async () => {
  const { dispatch } = await openGrid({ vaults: [vault(1)] });
  const isShown = () => screen.queryByText('Vault 1', { includeHiddenElements: false }) !== null;
  expect(isShown()).toBe(true);
  await dispatch(NestraActions.noteOutcomeUnknown({ accountId: 4 }));
  expect(isShown()).toBe(false);
  await dispatch(read([vault(1)]));
  expect(isShown()).toBe(true);
});

describe('a vault', () => {
  const passed = { goalInformation: { targetDateOutDated: true } };
  const reached = { goalInformation: { goalCompleted: true, targetDateOutDated: true } };
  test.each<[string, Partial<ServerVault>, string | undefined]>([
    ['a goal reached late', reached, 'cf-icon-check'],
    ['a goal whose date has passed', passed, 'cf-icon-exclamation'],
    ['a goal on its way', { goalInformation: { goalCompletedPercentage: 5 } }, undefined],
    ['a money box with a date', { type: 'MoneyBox', ...passed }, undefined],
    ['a money box with events', { type: 'MoneyBox', pendingEvents: 3, totalUnseenTransactions: 2 }, '3'],
    ['a money box with transactions', { type: 'MoneyBox', pendingEvents: 0, totalUnseenTransactions: 2 }, '2'],
    ['an emergency fund', { type: 'EmergencyFund', goalInformation: { emergencyMultiplier: 6 } }, '6x'],
  ])('%s', async (_, more, badge) => {
    await openGrid({ vaults: [vault(1, more)] });
    const hidden = { includeHiddenElements: true };
    const shown = ['cf-icon-check', 'cf-icon-exclamation'].filter((id) => screen.queryByTestId(id, hidden));
    const texts = ['3', '2', '6x'].filter((text) => screen.queryByText(text, hidden));
    expect([...shown, ...texts]).toEqual(badge ? [badge] : []);
  });

  test.each([
    ['first', inAurelle],
    ['second', inSolenne],
  ])('keeps its balance from screen readers while it is hidden, in the %s brand', async (_, brand) => {
    const { unmount } = await openGrid({ vaults: [vault(1)], brand });
    screen.getByText(/12,50/);
    await unmount();
    await openGrid({ vaults: [vault(1)], brand, privacy: true });
    expect(screen.queryByText(/12,50/)).toBeNull();
  });

  test.each([
    ['first', inAurelle],
    ['second', inSolenne],
  ])('shows no balance that its latest change has made old, in the %s brand', async (_, brand) => {
    const { dispatch } = await openGrid({ vaults: [vault(1)], brand });
    const changed = { accountId: 4, vaultId: 1 };
    await dispatch(NestraActions.getVaultRequest(changed), NestraActions.noteVaultLate(changed));
    expect(screen.queryByText(/12,50/)).toBeNull();
  });

  test.each<[Partial<ServerVault>, string, string]>([
    [{ type: 'EmergencyFund' }, `${TEXTS}.startLink`, NestraPaths.NESTRA_EMERGENCY_FUND_ONBOARDING],
    [{ type: 'EmergencyFund' }, 'Vault 5', NestraPaths.NESTRA_EMERGENCY_FUND_ONBOARDING],
    [{ type: 'EmergencyFund', goalInformation: {} }, 'Vault 5', NestraPaths.NESTRA_MANAGE_GOAL],
    [{}, 'Vault 5', NestraPaths.NESTRA_MANAGE_GOAL],
  ])('%j opens by a press on "%s"', async (more, text, route) => {
    const { navigate, nestra } = await openGrid({ vaults: [vault(5, more)] });
    await fireEvent.press(screen.getByText(text));
    expect([navigate.mock.calls, nestra().selectedVaultId]).toEqual([[[route]], 5]);
  });
});

test.each([
  ['first', inAurelle],
  ['second', inSolenne],
])('a fund without a goal is read as a link alone, in the %s brand', async (_, brand) => {
  await openGrid({ vaults: [vault(5, { type: 'EmergencyFund' })], brand });
  expect([screen.queryAllByRole('button'), screen.queryAllByRole('link')]).toEqual([[], [expect.anything()]]);
});

test('the money box is explained until the customer closes the explanation', async () => {
  const vaults = [vault(1, { type: 'MoneyBox' }), vault(2)];
  const { store } = await openGrid({ vaults, isFirstTime: true });
  await measure(screen.getByText(`${TEXTS}.initTooltip.title`));
  await pass(1500);
  await fireEvent.press(screen.getByRole('button', { name: 'Fechar' }));
  await pass();
  await act(async () => store.dispatch(read(vaults)));
  await pass();
  expect(screen.queryByText(`${TEXTS}.initTooltip.title`)).toBeNull();
});

describe('a new order', () => {
  const openOrder = async (SortVaults: Answers[string], GetDashboard: Answers[string] = () => ({})) => {
    let order!: ReturnType<typeof useVaultsOrder>;
    const Page = () => {
      order = useVaultsOrder();
      return null;
    };
    const actions = start([vault(1), vault(2), vault(3)]);
    const page = await openPage({ route: NestraPaths.NESTRA_DASHBOARD, component: Page, actions, answers: { SortVaults, GetDashboard } });
    const shown = () => order.vaults.map(({ id }) => id).join('');
    const saved = () =>
      page
        .nestra()
        .accounts[0]!.vaults.map(({ id }) => id)
        .join('');
    const sent = () =>
      page.asked('SortVaults').map(({ data }) => (data['vaults'] as { vaultId: number }[]).map(({ vaultId }) => vaultId).join(''));
    const sort = (keys: string) => act(async () => order.sort(keys.split('')));
    return { ...page, shown, saved, sent, sort };
  };
  const after = (milliseconds: number, answer: () => object) => new Promise<void>((go) => void setTimeout(go, milliseconds)).then(answer);
  const done = () => ({ data: { success: true } });
  const refused = () => Promise.reject(new Error('Down'));

  test('holds while it is saved, also when the vaults are read meanwhile; of later ones the newest is saved', async () => {
    const { shown, saved, sent, sort, store } = await openOrder(() => after(500, done));
    await sort('123');
    expect(sent()).toEqual([]);
    await sort('213');
    await act(async () => store.dispatch(read([vault(1), vault(2), vault(3)])));
    expect([shown(), saved()]).toEqual(['213', '123']);
    await sort('231');
    await sort('321');
    await pass(1500);
    expect([shown(), saved(), sent()]).toEqual(['321', '321', ['213', '321']]);
    expect(mockShow).not.toHaveBeenCalled();
  });

  test('that couldn’t be saved gives way to the last one that was, and is told', async () => {
    const answers = [done, refused];
    const { shown, saved, sort } = await openOrder(() => after(500, answers.shift()!));
    await sort('213');
    await sort('321');
    expect(shown()).toBe('321');
    await pass(1500);
    expect([shown(), saved()]).toEqual(['213', '213']);
    expect(mockShow.mock.calls).toMatchObject([[{ title: `${TEXTS}.orderNotSaved` }]]);
  });

  describe('whose answer is lost', () => {
    const openLosing = async () => {
      const GetDashboard = () => after(500, () => ({ data: { vaults: [vault(1), vault(3), vault(2)] } }));
      const page = await openOrder(() => after(500, () => ({ data: {} })), GetDashboard);
      await page.dispatch(NestraActions.getCategoriesImagesNamesSuggestionsSuccess({ categories: [] }));
      await page.sort('213');
      return page;
    };

    test('holds until the dashboard tells what is true', async () => {
      const { shown } = await openLosing();
      await pass(700);
      expect(shown()).toBe('213');
      await pass();
      expect(shown()).toBe('132');
      expect(mockShow).not.toHaveBeenCalled();
    });

    test('leaves the customer with another account that was chosen meanwhile', async () => {
      const { asked, dispatch } = await openLosing();
      await dispatch(NestraActions.updateAccountIdSelected(9));
      await pass();
      expect(asked('GetDashboard')).toEqual([]);
    });
  });
});
