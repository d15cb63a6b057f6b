import { inSolenne } from '@component-factory/components/testing';
import { fireEvent, screen } from '@testing-library/react-native';
import type { Answers } from '@vantor/core/testing';
import { useSelector } from 'react-redux';
import type { DisclaimerType } from '#enums/DisclaimerType.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { selectSelectedVault } from '#state/selectors.ts';
import { openVault, pass } from '#testing/openVault.tsx';
import { VaultBanner } from './VaultBanner.tsx';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key.replace('nestra.manageGoal.', '') }) }));
beforeEach(() => {
  jest.useFakeTimers();
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const {
  NESTRA_GOALS_EDIT_GOAL,
  NESTRA_OPERATIONS_ADD_MONEY_AMOUNT,
  NESTRA_EMERGENCY_FUND_EDIT,
  NESTRA_EMERGENCY_FUND_SPENDING_DEFINITION,
  NESTRA_OPERATIONS_WITHDRAW_MONEY_CONFIRMATION,
} = NestraPaths;

const Page = () => {
  const vault = useSelector(selectSelectedVault);
  return vault && <VaultBanner vault={vault} />;
};
type Opening = Omit<Parameters<typeof openVault>[0], 'component'> & { tips?: DisclaimerType[] };
const open = async ({ tips = [], answers, ...page }: Opening) => {
  const opened = await openVault({
    ...page,
    component: Page,
    answers: {
      LogActivity: () => ({ data: {} }),
      GetAverageMonthlyExpenses: () => ({ data: { averageMonthlyExpensesValue: 812.1 } }),
      ...answers,
    },
  });
  const disclaimers = tips.map((type) => ({ type, vaults: [5, 6], onCloseActivity: 'VaultGoalSetupReminderBannerClosed' as const }));
  await opened.dispatch(NestraActions.getDisclaimersSuccess({ disclaimers }));
  await pass(500);
  return opened;
};
const press = async (text: string) => {
  await fireEvent.press(screen.getByText(text));
  await pass(500);
};
const titles = () => screen.queryAllByText(/^(alert\.|tipTitle|banner\w+\.title)/).map(({ props }) => String(props.children));

const expired = { targetDateOutDated: true };
test.each([
  [
    'with the money at hand',
    400,
    { ...expired, targetBalance: 1000 },
    600,
    'bannerGoalExpired.mainButton',
    [NESTRA_OPERATIONS_ADD_MONEY_AMOUNT, { amount: 600 }],
  ],
  [
    'with cents that no number holds',
    100.1,
    { ...expired, targetBalance: 100.3 },
    600,
    'bannerGoalExpired.mainButton',
    [NESTRA_OPERATIONS_ADD_MONEY_AMOUNT, { amount: 0.2 }],
  ],
  [
    'without enough money',
    400,
    { ...expired, targetBalance: 1000 },
    599.99,
    'bannerGoalExpiredWithoutEnoughMoney.mainButton',
    [NESTRA_GOALS_EDIT_GOAL],
  ],
  ['without a target', 400, expired, 600, undefined, undefined],
  ['that misses nothing', 400, { ...expired, targetBalance: 400 }, 600, undefined, undefined],
])('an expired goal %s', async (_, balance, goalInformation, available, button, opened) => {
  const { navigate } = await open({ vault: { balance, goalInformation }, available });
  expect(titles()).toEqual(['alert.warning']);
  expect(screen.queryAllByText(/Button$/)).toHaveLength(button ? 1 : 0);
  if (!button) return;
  await press(button);
  expect(navigate.mock.calls).toEqual([opened]);
});

const fund = { type: 'EmergencyFund' } as const;
test.each<[DisclaimerType, object, string, unknown[] | undefined]>([
  [
    'CompletedGoalTransferredFunds',
    { balance: 0, goalInformation: { ...expired, goalCompleted: true } },
    'bannerTipGoalCompletedEditGoal.mainButton',
    [NESTRA_GOALS_EDIT_GOAL],
  ],
  ['VaultGoalSetupReminder', {}, 'bannerTipEditGoal.button', [NESTRA_GOALS_EDIT_GOAL]],
  ['VaultImageCustomizationInfo', {}, 'bannerTipEditImage.button', [NESTRA_GOALS_EDIT_GOAL]],
  [
    'TransferToCompleteGoal',
    { balance: 99.9, goalInformation: { targetBalance: 100 } },
    'bannerAddAmount.button',
    [NESTRA_OPERATIONS_ADD_MONEY_AMOUNT, { amount: 0.1 }],
  ],
  ['TransferToCompleteGoal', { balance: 100, goalInformation: { targetBalance: 100 } }, 'bannerAddAmount.button', undefined],
  [
    'EmergencyFundExpensesUpdateReminder',
    fund,
    'bannerTipEditSpendingFund.button',
    [NESTRA_EMERGENCY_FUND_SPENDING_DEFINITION, { value: 813, isEditing: true }],
  ],
  [
    'EmergencyFundTargetIncreaseReminder',
    { ...fund, goalInformation: { emergencyMultiplier: 6 } },
    'emergencyFundTip.button',
    [NESTRA_EMERGENCY_FUND_EDIT, { spendingsMultiplier: 9 }],
  ],
  ['EmergencyFundTargetIncreaseReminder', { ...fund, goalInformation: { emergencyMultiplier: 12 } }, 'emergencyFundTip.button', undefined],
  ['EmergencyFundTargetIncreaseReminder', { goalInformation: { emergencyMultiplier: 6 } }, 'emergencyFundTip.button', undefined],
])('the tip %s for %j', async (type, vault, button, opened) => {
  const { navigate } = await open({ vault, tips: [type] });
  expect(screen.queryAllByText(button)).toHaveLength(opened ? 1 : 0);
  if (!opened) return;
  await press(button);
  expect(navigate.mock.calls).toEqual([opened]);
});

test('a tip that is closed is closed for this vault, and the service knows', async () => {
  const { nestra, asked } = await open({ tips: ['VaultGoalSetupReminder', 'VaultImageCustomizationInfo'], brand: inSolenne });
  expect(titles()).toEqual(['bannerTipEditGoal.title', 'bannerTipEditImage.title']);
  await fireEvent.press(screen.getAllByRole('button', { name: 'Fechar' })[0]!);
  expect(titles()).toEqual(['bannerTipEditImage.title']);
  expect(nestra().disclaimers?.map(({ vaults }) => vaults)).toEqual([[6], [5, 6]]);
  expect(asked('LogActivity').map(({ data }) => [data['activityType'], data['vaultId']])).toEqual([
    ['VaultGoalSetupReminderBannerClosed', 5],
  ]);
});

test('expenses that couldn’t be read are read again on demand', async () => {
  let isDown = true;
  const GetAverageMonthlyExpenses: Answers[string] = () => {
    if (isDown) throw new Error('Down');
    return { data: { averageMonthlyExpensesValue: 500 } };
  };
  await open({ vault: fund, tips: ['EmergencyFundExpensesUpdateReminder'], answers: { GetAverageMonthlyExpenses } });
  isDown = false;
  await press('nestra.tryAgain');
  expect(screen.getByText('bannerTipEditSpendingFund.button')).toBeTruthy();
});

describe('the money of a reached goal', () => {
  const information = { amount: 100, debitVault: { id: 5, balanceAfterTransaction: 0 } };
  const withdraw = (simulated: object) =>
    open({
      vault: { balance: 100, goalInformation: { goalCompleted: true, targetDateOutDated: true } },
      answers: {
        InitTransferContext: () => ({ data: { accounts: [{ id: 1, name: 'Main' }], vaults: [] } }),
        ExecuteTransferSimulation: () => ({ data: { information: { ...information, ...simulated } } }),
      },
    });

  const transfer = { source: { id: 5 }, destination: { id: 1, isAccount: true }, transferSimulationInformation: information };
  test.each([
    ['goes to the account once that is confirmed', {}, [[NESTRA_OPERATIONS_WITHDRAW_MONEY_CONFIRMATION, transfer]]],
    ['stays where another amount was simulated', { amount: 50 }, []],
    ['stays where another vault was simulated', { debitVault: { id: 6 } }, []],
  ])('%s', async (_, simulated, opened) => {
    const { navigate, asked, loading } = await withdraw(simulated);
    await press('bannerGoalCompleted.mainButton');
    expect(asked('ExecuteTransferSimulation').map(({ data }) => [data['accountId'], data['vaultId'], data['amount']])).toEqual([
      [1, undefined, 100],
    ]);
    expect(navigate.mock.calls).toMatchObject(opened);
    expect(loading()).toBe(0);
  });
});
