import { fireEvent, screen } from '@testing-library/react-native';
import type { Answers } from '@vantor/core/testing';
import { sleep } from '@vantor/core/utilities';
import type { ComponentType } from 'react';
import type { NestraParamList, NestraRoute } from '#routes/NestraParamList.ts';
import { NestraPaths as Paths } from '#routes/NestraPaths.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { openVault, pass, readVault } from '#testing/openVault.tsx';
import { EditEmergencyFundPage } from './edit/EditEmergencyFundPage.tsx';
import { SpendingDefinitionPage } from './expenses/SpendingDefinitionPage.tsx';
import { IncreaseFundPage } from './first-deposit/IncreaseFundPage.tsx';
import { MultiplierDefinitionPage } from './multiplier/MultiplierDefinitionPage.tsx';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key, i18n: { language: 'en' } }) }));
beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2026, 0, 14, 10) });
  for (const method of ['log', 'warn', 'error'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const fund = (monthlyExpenses?: number, emergencyMultiplier?: number) => ({
  type: 'EmergencyFund' as const,
  monthlyExpenses,
  goalInformation: { emergencyMultiplier },
});
const fundOf = (multiplier: number) => () => ({ data: [{ id: 5, ...fund(100, multiplier) }] });

interface Opened<Route extends NestraRoute> {
  route: Route;
  component: ComponentType;
  params?: NestraParamList[Route];
  answers?: Answers;
  vault?: ReturnType<typeof fund>;
}
const open = async <Route extends NestraRoute>(page: Opened<Route>) => {
  const opened = await openVault({ vault: fund(), available: 50, ...page });
  await pass(500);
  return opened;
};
const press = async (element: Parameters<typeof fireEvent.press>[0], time = 1000) => {
  await fireEvent.press(element);
  await pass(time);
};
const choose = (multiplier: number) =>
  press(screen.getByTestId(`nestra-emergency-fund-multiplier-${multiplier}`, { includeHiddenElements: true }));
const chosen = () => screen.getByRole('radio', { checked: true, includeHiddenElements: true }).props.testID as string;
const confirm = () => press(screen.getByText('nestra.confirmButton'));

const expenses = 'nestra.emergencyFund.spendingDefinition';
const openExpenses = (params?: NestraParamList[typeof Paths.NESTRA_EMERGENCY_FUND_SPENDING_DEFINITION]) =>
  open({ route: Paths.NESTRA_EMERGENCY_FUND_SPENDING_DEFINITION, component: SpendingDefinitionPage, params });

test.each([
  [99, 'inputLabelDefault', false],
  [99.2, 'inputLabelWithDMM', true],
])('an average of %d € is told as %s', async (averageMonthlyExpensesValue, text, isProposed) => {
  const { dispatch, navigate } = await openExpenses();
  await dispatch(NestraActions.getAverageMonthlyExpensesOperationSuccess({ accountId: 1, averageMonthlyExpensesValue }));
  screen.getByText(new RegExp(`${expenses}.${text}`));
  const link = screen.queryByText(`${expenses}.inputLabelLink`);
  expect(link !== null).toBe(isProposed);
  await press(screen.getByText('nestra.continueButton'));
  expect(navigate).not.toHaveBeenCalled();
  if (!link) return;
  await press(link);
  screen.getByText(`${expenses}.estimatedValue`);
  await press(screen.getByText('nestra.continueButton'));
  expect(navigate.mock.calls).toEqual([[Paths.NESTRA_EMERGENCY_FUND_MULTIPLIER_DEFINITION, { monthlyExpenses: 100 }]]);
});

test('the page that edits the fund gets the expenses', async () => {
  const { navigate, replace } = await openExpenses({ value: 123.5, isEditing: true });
  await press(screen.getByText('nestra.continueButton'));
  await fireEvent.changeText(screen.getByTestId('nestra-emergency-fund-expenses-input'), '850');
  await press(screen.getByText('nestra.continueButton'));
  expect(replace.mock.calls).toEqual([123.5, 850].map((monthlyExpenses) => [Paths.NESTRA_EMERGENCY_FUND_EDIT, { monthlyExpenses }]));
  expect(navigate).not.toHaveBeenCalled();
});

test('a fund is set up once, and can be sent again only when it was refused', async () => {
  const replies = [{ data: { success: false } }, { data: { success: true } }];
  const { asked, openAboveDashboard } = await open({
    route: Paths.NESTRA_EMERGENCY_FUND_MULTIPLIER_DEFINITION,
    component: MultiplierDefinitionPage,
    params: { monthlyExpenses: 100 },
    answers: { ConfigureEmergencyFund: () => sleep(500).then(() => replies.shift()!), GetVaultList: fundOf(9) },
  });
  await choose(9);
  screen.getByLabelText(/^900\s/);
  await confirm();
  expect(openAboveDashboard).not.toHaveBeenCalled();
  await press(screen.getByText('nestra.confirmButton'), 100);
  await choose(12);
  await pass(1000);
  const sent = { accountId: 1, monthlyExpenses: 100, multiplier: 9 };
  expect(asked('ConfigureEmergencyFund').map(({ data }) => data)).toMatchObject([sent, sent]);
  expect(openAboveDashboard.mock.calls).toEqual([[Paths.NESTRA_EMERGENCY_FUND_INCREASE_FUND, { emergencyFundGoal: 900 }]]);
});

const openEditing = (spendingsMultiplier?: number, vault = fund(100, 6), answers?: Answers) =>
  open({
    route: Paths.NESTRA_EMERGENCY_FUND_EDIT,
    component: EditEmergencyFundPage,
    params: { spendingsMultiplier },
    vault,
    answers: { GetVaultList: () => ({ data: [{ id: 5, ...vault }] }), ...answers },
  });

test.each([
  ['its own multiplier', undefined, fund(100, 6), 6],
  ['the proposed one', 9, fund(100, 6), 9],
  ['the first one when it has none', undefined, fund(), 3],
])('a fund is changed from %s, and left without a question as long as nothing is', async (_, proposed, vault, multiplier) => {
  const { openAboveDashboard } = await openEditing(proposed, vault);
  expect(chosen()).toMatch(new RegExp(`-${multiplier}$`));
  const close = () => press(screen.getByLabelText('Fechar'));
  await choose(12);
  await close();
  await press(screen.getByText('nestra.back'));
  expect([openAboveDashboard.mock.calls.length, chosen()]).toEqual([0, 'nestra-emergency-fund-multiplier-12']);
  await choose(multiplier);
  await close();
  expect(openAboveDashboard).toHaveBeenCalledTimes(1);
});

test('a fund can be confirmed as it is; neither a press nor a reading of the fund changes what is sent', async () => {
  const answers = {
    ConfigureEmergencyFund: () => sleep(800).then(() => ({ data: { success: true } })),
    GetVaultList: fundOf(9),
  };
  const { asked, dispatch, openAboveDashboard } = await openEditing(undefined, fund(100, 9), answers);
  await press(screen.getByText('nestra.confirmButton'), 100);
  await dispatch(readVault(fund(100, 3)));
  await choose(12);
  expect(chosen()).toMatch(/-9$/);
  await pass(1000);
  expect(asked('ConfigureEmergencyFund').map(({ data }) => data)).toMatchObject([{ monthlyExpenses: 100, multiplier: 9 }]);
  expect(openAboveDashboard.mock.calls).toEqual([[Paths.NESTRA_MANAGE_GOAL, undefined]]);
});

test('what another device changes while the fund is edited stays, but for what is chosen here', async () => {
  let stored = fund(100, 6);
  const { asked, dispatch } = await openEditing(undefined, stored, {
    GetVaultList: () => ({ data: [{ id: 5, ...stored }] }),
    ConfigureEmergencyFund: () => ({ data: { success: true } }),
  });
  const changeElsewhere = async (next: typeof stored) => {
    stored = next;
    await dispatch(NestraActions.renewRequest());
    await pass(500);
  };
  await changeElsewhere(fund(200, 9));
  expect(chosen()).toMatch(/-9$/);
  await choose(12);
  await changeElsewhere(fund(300, 3));
  await confirm();
  expect(asked('ConfigureEmergencyFund')[0]?.data).toMatchObject({ monthlyExpenses: 300, multiplier: 12 });
});

test('a fund that would hold nothing can’t be confirmed', async () => {
  const { asked } = await openEditing(9, fund(0, 6));
  await confirm();
  expect(asked('ConfigureEmergencyFund')).toEqual([]);
});

const deposited = (amount: number) => ({ data: { information: { amount, isAccountingTransfer: true, creditVault: { id: 5 } } } });
const context = () => ({ data: { accounts: [{ id: 1, name: 'Main', balance: 100, availableBalance: 80 }] } });
const openDeposit = async (answers: Answers, amount: string, chip: number) => {
  const page = await open({
    route: Paths.NESTRA_EMERGENCY_FUND_INCREASE_FUND,
    component: IncreaseFundPage,
    params: { emergencyFundGoal: 900 },
    answers: { InitTransferContext: context, ...answers },
  });
  await fireEvent.changeText(screen.getByTestId('nestra-emergency-fund-deposit-input'), amount);
  await press(screen.getByTestId(`nestra-emergency-fund-frequency-chip${chip}`));
  return page;
};
const goOn = (time?: number) => press(screen.getByTestId('nestra-emergency-fund-deposit-continue'), time);

test.each([
  ['all that is available', '80', context, false],
  ['one cent more', '80,01', context, true],
  ['more than the account was known to hold, while the service tells nothing else', '50,01', () => Promise.reject('Down'), true],
])('%s: a single deposit goes to its confirmation', async (_, typed, InitTransferContext, isAsked) => {
  const amount = Number(typed.replace(',', '.'));
  const contexts = [InitTransferContext, context];
  const { navigate, goBack } = await openDeposit(
    { InitTransferContext: () => contexts.shift()?.() ?? context(), ExecuteTransferSimulation: () => deposited(amount) },
    typed,
    0,
  );
  await goOn();
  const yes = screen.queryByText('shared.modal.exit.confirmButton');
  expect(yes !== null).toBe(isAsked);
  if (yes) await press(yes);
  expect(navigate.mock.calls).toMatchObject([
    [Paths.NESTRA_EMERGENCY_FUND_CONFIRMATION, { source: { id: 1 }, destination: { id: 5 }, transferSimulationInformation: { amount } }],
  ]);
  expect(goBack).not.toHaveBeenCalled();
});

test('several deposits need a first day, and are simulated by their confirmation', async () => {
  const { navigate, asked } = await openDeposit({}, '20', 2);
  await goOn();
  expect(navigate).not.toHaveBeenCalled();
  await press(screen.getByTestId('nestra-input-calendar'), 2000);
  await press(screen.getByText('20'));
  await press(screen.getByTestId('nestra-button-calendar'));
  await goOn();
  expect(navigate.mock.calls).toEqual([
    [Paths.NESTRA_EMERGENCY_FUND_CONFIRMATION_RECURRING_TRANSFER, { frequency: 'WEEK', date: '2026-01-20T00:00:00.000Z', amount: 20 }],
  ]);
  expect(asked('ExecuteTransferSimulation')).toEqual([]);
});
