import { inSolenne } from '@component-factory/components/testing';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { sleep } from '@vantor/core/utilities';
import { BackHandler } from 'react-native';
import type { RecurringScheduleTransfer } from '#records/types.ts';
import { NestraPaths as Paths } from '#routes/NestraPaths.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { openVault, pass } from '#testing/openVault.tsx';
import { ActiveRules } from './active/ActiveRules.tsx';
import { AddRulesPage } from './add-rules/AddRulesPage.tsx';
import { TipBannerRule } from './tip/TipBannerRule.tsx';
import type { Suggestion } from './tip/useSuggestedRule.ts';

jest.mock('react-i18next', () => ({
  useTranslation: () => ({
    t: (key: string, values: { returnObjects?: boolean } = {}) =>
      values.returnObjects ? ['Sunday', 'Monday', 'Tuesday', 'Wednesday'] : [key.split('.').at(-1), ...Object.values(values)].join(' '),
  }),
}));
/** The Saturday before a Monday on which the bank is closed. */
const NOW = new Date(2026, 11, 5, 10);
beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const custom: RecurringScheduleTransfer = { amount: 50, ruleType: 'Custom', periodicity: 'Weekly', weekDay: 'Wednesday' };
const salary: RecurringScheduleTransfer = { amount: 12.5, ruleType: 'Salary', periodicity: 'Monthly', monthDay: 15 };

describe('the suggested rule', () => {
  const weekly = { needValuePerWeek: 12.504, needValuePerMonth: 50 };
  const later = '2027-12-01T00:00:00Z';
  test.each<[Suggestion, object | undefined]>([
    [
      { needValue: weekly, targetDate: later },
      { amount: 12.5, frequency: 'WEEK' },
    ],
    [
      { needValue: { needValuePerWeek: 0, needValuePerMonth: 50 }, monthPeriod: 12 },
      { amount: 50, frequency: 'MONTH' },
    ],
    [{ needValue: { needValuePerWeek: 0.004 }, monthPeriod: 12 }, undefined],
    [{ needValue: { needValuePerWeek: 999.75 }, monthPeriod: 12 }, undefined],
    [{ needValue: weekly, targetDate: '2026-12-01T00:00:00Z' }, undefined],
    [{ needValue: weekly, monthPeriod: 0 }, undefined],
    [{ monthPeriod: 12 }, undefined],
  ])('of %j', async (suggestion, rule) => {
    const { navigate } = await openVault({ component: () => <TipBannerRule {...suggestion} /> });
    await pass(400);
    const button = screen.queryByText('button');
    if (button) await fireEvent.press(button);
    const date = '2026-12-07T00:00:00.000Z';
    expect(navigate.mock.calls).toEqual(rule ? [[Paths.NESTRA_RULES_SCHEDULE_PLAN_FREQUENCY, { ...rule, date }]] : []);
  });
});

test('a rule’s menu leads to its pages once it has closed', async () => {
  const { navigate } = await openVault({ component: () => <ActiveRules rules={[custom, salary]} /> });
  await pass(400);
  for (const text of ['50 currency / week', 'every Wednesday', '12,50 currency / month', 'onDay 15']) screen.getByText(text);
  await fireEvent.press(screen.getAllByRole('button', { name: /Mais opções/ })[0]!);
  await pass(1000);
  await fireEvent.press(screen.getByText('delete'));
  expect(navigate).not.toHaveBeenCalled();
  await pass(1000);
  expect(navigate.mock.calls).toEqual([[Paths.NESTRA_RULES_DELETE_RULES, { rule: custom }]]);
});

describe('the page of all rules', () => {
  const open = async (rules: RecurringScheduleTransfer[], brand?: typeof inSolenne) => {
    const vault = { recurringScheduleTransfers: rules };
    const page = await openVault({ route: Paths.NESTRA_RULES_ADD_RULES, component: AddRulesPage, vault, brand });
    await pass(400);
    return page;
  };

  test.each([
    [[], ['nestra-rule-option-plan', 'nestra-rule-option-salary']],
    [[custom], ['nestra-rule-option-salary']],
    [[custom, salary], []],
  ])('offers what the vault doesn’t have, in the first brand: %#', async (rules, options) => {
    await open(rules);
    expect(screen.queryAllByTestId(/^nestra-rule-option-/).map(({ props }) => props.testID as string)).toEqual(options);
  });

  test('shows the rules of now, also when the question after the latest change has no answer', async () => {
    const { dispatch } = await openVault({
      route: Paths.NESTRA_RULES_ADD_RULES,
      component: AddRulesPage,
      vault: { recurringScheduleTransfers: [custom, salary] },
      answers: { GetDashboard: () => sleep(100).then(() => ({ data: { vaults: [{ id: 5, recurringScheduleTransfers: [salary] }] } })) },
    });
    const changed = { accountId: 1, vaultId: 5 };
    await dispatch(NestraActions.getVaultRequest(changed), NestraActions.noteVaultLate(changed));
    await pass(400);
    expect([screen.queryByText(/^50 currency/), screen.queryByText(/^12,50 currency/)]).toEqual([null, expect.anything()]);
  });

  test('opens what the vault has, in the second brand', async () => {
    const { navigate, openAboveDashboard } = await open([salary], inSolenne);
    const [plan, payDay] = screen.getAllByText('title', { includeHiddenElements: true }).slice(1);
    await fireEvent.press(plan!);
    await fireEvent.press(payDay!);
    expect(navigate.mock.calls).toEqual([
      [Paths.NESTRA_RULES_SCHEDULE_PLAN_FREQUENCY, undefined],
      [Paths.NESTRA_RULES_EDIT_RULES, { rule: salary }],
    ]);
    expect(openAboveDashboard).not.toHaveBeenCalled();
  });

  test('leads back to the vault, by its arrow and by the phone’s button, in the second brand', async () => {
    const addEventListener = jest.spyOn(BackHandler, 'addEventListener');
    const { openAboveDashboard } = await open([], inSolenne);
    await fireEvent.press(screen.getByRole('button', { name: 'Voltar' }));
    const press = { eventType: 'hardwareBackPress' } as never;
    await act(async () => addEventListener.mock.calls.findLast(([, listener]) => listener(press)));
    const vault = [Paths.NESTRA_MANAGE_GOAL, undefined];
    expect(openAboveDashboard.mock.calls).toEqual([vault, vault]);
  });
});
