import { inSolenne } from '@component-factory/components/testing';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { UserActions } from '@vantor/core/state';
import type { Answers } from '@vantor/core/testing';
import { sleep } from '@vantor/core/utilities';
import { useReducedMotion } from 'react-native-reanimated';
import * as v from 'valibot';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { dashboardReply, initReply, type vault } from '#service/replies/index.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { openPage } from '#testing/openPage.tsx';
import { isToCelebrate } from './isToCelebrate.ts';
import { ManageGoalPage } from './ManageGoalPage.tsx';

jest.mock('react-i18next', () => ({
  useTranslation: () => ({ t: (key: string, values?: { amount?: string }) => values?.amount ?? key }),
}));
jest.mock('react-native-reanimated', () => ({
  __esModule: true,
  ...jest.requireActual('react-native-reanimated'),
  useReducedMotion: jest.fn(),
}));
const CONGRATULATIONS = 'nestra.manageGoal.congratulations.title';
const mockShow = jest.fn();
jest.mock('@vantor/core/screen-kit', () => ({
  ...jest.requireActual<object>('@vantor/core/screen-kit'),
  useToast: () => ({ show: mockShow }),
}));
beforeEach(() => {
  jest.mocked(useReducedMotion).mockReturnValue(false);
  jest.useFakeTimers();
  mockShow.mockClear();
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});
const pass = async (milliseconds: number) => {
  for (let passed = 0; passed < milliseconds; passed += 100) await act(() => jest.advanceTimersByTimeAsync(100));
};

const { NESTRA_MANAGE_GOAL: route, NESTRA_GOALS_EDIT_GOAL, NESTRA_EMERGENCY_FUND_EDIT, NESTRA_FAQS } = NestraPaths;
const account = { id: 1, name: '', accountNumber: '', currency: 'EUR', balance: 0, availableBalance: 0, haveNestra: true };
const OF_BOTH = { type: 'GenericVault', balance: 99.5 } as const;

type GivenVault = v.InferInput<typeof vault>;
interface Opening extends Pick<GivenVault, 'type' | 'balance' | 'goalInformation'> {
  params?: { toastMessage?: string; animationTransferProps?: { playAnimation: boolean } };
  answers?: Answers;
  brand?: typeof inSolenne;
}
const read = (changes: Partial<GivenVault> = {}) =>
  NestraActions.getDashboardSuccess({
    accountId: 1,
    dashboard: v.parse(dashboardReply, {
      vaults: [
        { id: 5, ...OF_BOTH, ...changes },
        { id: 6, ...OF_BOTH },
      ],
    }),
    vaultsWithImages: [],
  });
const open = ({ type, balance = OF_BOTH.balance, goalInformation, answers = {}, ...page }: Opening = {}) =>
  openPage({
    ...page,
    route,
    component: ManageGoalPage,
    navigation: { canOpen: () => true },
    answers,
    actions: [
      NestraActions.getInitOperationSuccess({ initOperation: v.parse(initReply, { accountsInformation: [{ account }] }) }),
      NestraActions.getCategoriesImagesNamesSuggestionsSuccess({ categories: [] }),
      read({ type, balance, goalInformation }),
      NestraActions.updateVaultIdSelected(5),
      UserActions.updatePrivacyMode(false),
    ],
  });

describe('who comes from a deposit', () => {
  const params = { toastMessage: 'Added', animationTransferProps: { playAnimation: true } };
  const GetVaultList = async () => {
    await sleep(3000);
    return { data: [{ id: 5, type: 'GenericVault', balance: 150 }] };
  };

  test('is told once, and sees the new balance', async () => {
    const { asked } = await open({ params, answers: { GetVaultList } });
    expect(screen.getByRole('img', { name: '99,50 €' })).toBeTruthy();
    await pass(3500);
    expect(screen.getByRole('img', { name: '150,00 €' })).toBeTruthy();
    expect(asked('GetVaultList')).toHaveLength(1);
    expect(mockShow.mock.calls).toEqual([[expect.objectContaining({ title: 'Added', feedbackStatus: 'success' })]]);
  });

  test('may be at another vault when the new balance is known', async () => {
    const { dispatch, nestra } = await open({ params, answers: { GetVaultList } });
    await dispatch(NestraActions.updateVaultIdSelected(6));
    await pass(3500);
    expect(nestra().selectedVaultId).toBe(6);
  });
});

test('a change without an answer is looked for until the bank can’t make it any more', async () => {
  let balance = Number.NaN;
  const GetDashboard = () => (balance ? { data: { vaults: [{ id: 5, type: 'GenericVault', balance }] } } : Promise.reject('Down'));
  const { dispatch, asked } = await open({ answers: { GetDashboard, GetVaultEvents: () => Promise.reject('Down') } });
  const shown = () => [
    ...screen.queryAllByRole('img', { name: /€$/ }).map(({ props }) => String(props['aria-label'])),
    ...screen.queryAllByText('nestra.unknownOutcome.wait').map(() => 'wait'),
  ];
  await dispatch(NestraActions.noteOutcomeUnknown({ accountId: 1 }));
  expect(shown()).toEqual(['wait']); // a balance that may have changed isn't shown before it is read again
  balance = 99.5;
  await pass(4000);
  expect(shown()).toEqual(['99,50 €', 'wait']);
  balance = 150;
  await pass(10_000);
  expect(shown()).toEqual(['150,00 €', 'wait']);
  balance = Number.NaN;
  await act(() => jest.advanceTimersByTimeAsync(110_000));
  expect(shown()).toEqual(['150,00 €', 'wait']); // the last answer is still to come
  balance = 200;
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(shown()).toEqual(['200,00 €']);
  const count = asked('GetDashboard').length;
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect([count < 25, asked('GetDashboard').length]).toEqual([true, count]);
});

test('whoever is at a vault that was closed elsewhere comes back to the dashboard', async () => {
  const { dispatch, openAlone } = await open();
  expect(openAlone).not.toHaveBeenCalled();
  await dispatch(NestraActions.noteVaultClosed({ accountId: 1, vaultId: 5 }));
  expect(openAlone.mock.calls).toEqual([[NestraPaths.NESTRA_DASHBOARD, undefined]]);
});

describe('the menu', () => {
  const texts = { edit: 'nestra.manageGoal.edit', close: 'nestra.manageGoal.close', faqs: 'nestra.dashboard.callout.faqs' };
  const { edit, close, faqs } = texts;

  test.each([
    ['GenericVault', [edit, close], edit, [NESTRA_GOALS_EDIT_GOAL]],
    ['EmergencyFund', [edit, faqs], edit, [NESTRA_EMERGENCY_FUND_EDIT]],
    ['EmergencyFund', [edit, faqs], faqs, [NESTRA_FAQS, { selectedFaqCategory: 'EmergencyFund' }]],
    ['MoneyBox', [faqs], faqs, [NESTRA_FAQS, { selectedFaqCategory: 'Moneybox' }]],
    ['None', [close], undefined, undefined],
  ] as const)('of a vault of type %s', async (type, entries, chosen, opened) => {
    const { navigate } = await open({ type });
    await pass(400);
    await fireEvent.press(screen.getByRole('button', { name: 'Mais opções' }));
    await pass(1000);
    expect(Object.values(texts).filter((text) => screen.queryByText(text))).toEqual(entries);
    if (!chosen) return;
    await fireEvent.press(screen.getByText(chosen));
    expect(navigate).not.toHaveBeenCalled(); // it would open below the menu
    await pass(1500);
    expect(navigate.mock.calls).toEqual([opened]);
  });
});

describe('a goal that was just reached', () => {
  const goalInformation = { goalCompleted: true, showGoalCompletedAnimation: true };
  const splash = () => screen.queryAllByTestId('lottie').find(({ props }) => props.loop === false);

  test.each([
    ['first', undefined, () => fireEvent(splash()!, 'animationFinish', false)],
    ['second', inSolenne, () => pass(4500)],
  ])('is celebrated once in the %s brand, even if the service doesn’t know of it yet', async (_, brand, end) => {
    const { nestra, dispatch } = await open({ goalInformation, brand });
    const isDue = () => isToCelebrate(nestra().accounts[0]?.vaults[0]);
    await end();
    await dispatch(read({ goalInformation }));
    expect([isDue(), splash(), screen.queryByText(CONGRATULATIONS)]).toEqual([false, undefined, null]);
    await dispatch(read({ goalInformation: {} }));
    await dispatch(read({ goalInformation }));
    expect(isDue()).toBe(true);
  });

  test.each([
    ['first', undefined, splash, () => fireEvent(splash()!, 'animationFinish', false)],
    ['second', inSolenne, () => screen.queryByText(CONGRATULATIONS), () => pass(4500)],
    ['second', inSolenne, () => screen.queryByText(CONGRATULATIONS), () => fireEvent(screen.getByText(CONGRATULATIONS), 'touchStart')],
  ])('is celebrated to the end in the %s brand, whatever is read meanwhile', async (_, brand, celebration, end) => {
    const { dispatch } = await open({ goalInformation, brand });
    await dispatch(read({ goalInformation: { goalCompleted: true } }));
    expect(celebration()).toBeTruthy();
    await end();
    expect(celebration()).toBeFalsy();
  });

  test('is celebrated for two seconds in the first brand, too, where nothing may move', async () => {
    jest.mocked(useReducedMotion).mockReturnValue(true);
    const { nestra } = await open({ goalInformation });
    const isDue = () => isToCelebrate(nestra().accounts[0]?.vaults[0]);
    await pass(1800);
    expect(isDue()).toBe(true);
    await pass(300);
    expect(isDue()).toBe(false);
  });

  test.each([
    ['first', undefined],
    ['second', inSolenne],
  ])('isn’t celebrated in the %s brand once its money is out again', async (_, brand) => {
    await open({ goalInformation, balance: 0, brand });
    expect([splash(), screen.queryByText(CONGRATULATIONS)]).toEqual([undefined, null]);
  });
});
