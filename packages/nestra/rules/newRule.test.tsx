import { inSolenne } from '@component-factory/components/testing';
import { fireEvent, screen } from '@testing-library/react-native';
import { BusinessUIProviderSwitch } from '@vantor/business-kit';
import type { Answers } from '@vantor/core/testing';
import { sleep } from '@vantor/core/utilities';
import type { RuleChoice } from '#routes/NestraParamList.ts';
import { NestraPaths as Paths } from '#routes/NestraPaths.ts';
import { openVault, pass } from '#testing/openVault.tsx';
import { NewRuleConfirmation } from './NewRuleConfirmation.tsx';
import { SchedulePlanAmountPage } from './schedule-plan/SchedulePlanAmountPage.tsx';
import { SchedulePlanFrequencyPage } from './schedule-plan/SchedulePlanFrequencyPage.tsx';
import { SchedulePlanResumePage } from './schedule-plan/SchedulePlanResumePage.tsx';

jest.mock('react-i18next', () => ({
  I18nextProvider: ({ children }: { children: unknown }) => children,
  useTranslation: () => ({ t: (key: string) => key, i18n: { language: 'en' } }),
}));
/** A Tuesday. */
const NOW = new Date(2026, 11, 1, 10);
beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
  for (const method of ['log', 'warn', 'error'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const date = '2026-12-09T00:00:00.000Z';
const press = async (text: string) => {
  await fireEvent.press(screen.getByText(text, { includeHiddenElements: true }));
  await pass(400);
};
const goOn = () => press('nestra.continueButton');

describe('the amount that a plan begins with', () => {
  const [MONTHLY, WEEKLY] = ['monthly', 'weekly'].map((name) => `nestra.rules.schedulePlanFrequency.${name}`) as [string, string];
  const open = async (CalculateSuggestions: Answers[string], targetDate = '2027-12-01T00:00:00Z') => {
    const page = await openVault({
      route: Paths.NESTRA_RULES_SCHEDULE_PLAN_FREQUENCY,
      component: SchedulePlanFrequencyPage,
      params: { amount: 12.5, frequency: 'WEEK', date },
      vault: { goalInformation: { targetBalance: 700, targetDate } },
      answers: { CalculateSuggestions },
    });
    await pass(400);
    return page;
  };
  const amountsOf = ({ navigate }: Awaited<ReturnType<typeof open>>) =>
    navigate.mock.calls.map(([, rule]: [string, Partial<RuleChoice>]) => [rule.frequency, rule.amount]);

  test('is the given one for its own frequency alone, until the service says more', async () => {
    const page = await open(async () => {
      await sleep(1000);
      return { data: { needValuePerMonth: 50.004, needValuePerWeek: 11.668 } };
    });
    await goOn();
    await press(MONTHLY);
    await goOn();
    await pass(1000);
    await goOn();
    await press(WEEKLY);
    await goOn();
    expect(amountsOf(page)).toEqual([
      ['WEEK', 12.5],
      ['MONTH', undefined],
      ['MONTH', 50],
      ['WEEK', 11.67],
    ]);
    expect(page.asked('CalculateSuggestions').map(({ data }) => data)).toMatchObject([{ targetAmount: 600, startDate: date }]);
  });

  test('is that of the newest answer', async () => {
    const delays = [2000, 500];
    const page = await open(async () => {
      const delay = delays.shift()!;
      await sleep(delay);
      return { data: { needValuePerMonth: delay } };
    });
    await press(MONTHLY);
    await press(WEEKLY);
    await pass(3000);
    await press(MONTHLY);
    await goOn();
    expect(amountsOf(page)).toEqual([['MONTH', 500]]);
  });

  test('isn’t asked for a goal that is due too soon', async () => {
    const { asked } = await open(() => ({}), '2026-12-14T00:00:00Z');
    await press(MONTHLY);
    expect(asked('CalculateSuggestions')).toEqual([]);
  });

  test('waits for a frequency, which a second press takes back, though not that of a double tap', async () => {
    const page = await open(() => ({}));
    for (const chip of [WEEKLY, MONTHLY, MONTHLY]) await fireEvent.press(screen.getByText(chip));
    await pass(400);
    await goOn();
    await press(MONTHLY);
    await goOn();
    expect(screen.queryByTestId('nestra-input-calendar')).toBeNull();
    await press(WEEKLY);
    await goOn();
    expect(amountsOf(page).map(([frequency]) => frequency)).toEqual(['MONTH', 'WEEK']);
  });

  test('waits for another day once the chosen one has passed', async () => {
    jest.setSystemTime(new Date(2026, 11, 9, 23, 59, 55));
    const { navigate } = await open(() => ({}));
    await goOn();
    await pass(5000);
    await goOn();
    expect(navigate).toHaveBeenCalledTimes(1);
  });
});

describe('the amount of a rule', () => {
  const open = async (amount?: number) => {
    const page = await openVault({
      route: Paths.NESTRA_RULES_SCHEDULE_PLAN_AMOUNT,
      component: SchedulePlanAmountPage,
      params: { amount, frequency: 'MONTH', date },
      available: 100,
    });
    await pass(400);
    return page;
  };

  test.each([
    [8.333, undefined, 8.33],
    [undefined, '12,5', 12.5],
    [20, '1234,56', 1234.56],
  ])('%s, with %j typed, is %s', async (given, typed, amount) => {
    const { navigate } = await open(given);
    if (typed) await fireEvent.changeText(screen.getByTestId('nestra-rule-amount-input'), typed);
    await goOn();
    if (amount > 100) {
      await press('nestra.rules.insufficientFunds.yes');
      await goOn(); // nothing seems to have happened
    }
    await pass(1000);
    expect(screen.queryByText('nestra.insufficientFunds')).toBeNull();
    expect(navigate.mock.calls).toEqual([[Paths.NESTRA_RULES_SCHEDULE_PLAN_RESUME, { amount, frequency: 'MONTH', date }]]);
  });

  test.each([
    [100, false],
    [100.01, true],
  ])('%s of 100 needs a question: %s', async (amount, isAsked) => {
    const { navigate } = await open(amount);
    await goOn();
    expect(screen.queryByText('nestra.insufficientFunds') !== null).toBe(isAsked);
    expect(navigate).toHaveBeenCalledTimes(isAsked ? 0 : 1);
  });
});

describe('a new rule', () => {
  const rule: RuleChoice = { amount: 25.5, frequency: 'WEEK', date };
  const open = async (
    CreateRecurringScheduleTransfer: Answers[string],
    { brand, component }: Partial<Parameters<typeof openVault>[0]> = {},
  ) => {
    const Page = component ?? SchedulePlanResumePage;
    const page = await openVault({
      route: Paths.NESTRA_RULES_SCHEDULE_PLAN_RESUME,
      component: () => (
        <BusinessUIProviderSwitch>
          <Page />
        </BusinessUIProviderSwitch>
      ),
      params: rule,
      brand,
      answers: {
        InitTransferContext: () => ({ data: {} }),
        ScheduleTransferSimulation: () => ({ data: {} }),
        AliasAuthenticationType: () => ({ data: { authenticationType: 'None' } }),
        CreateRecurringScheduleTransfer,
      },
    });
    await pass(1000);
    return page;
  };
  const confirm = () => press('authenticatorBlock.confirm');
  const made = { data: { success: true, status: 'OK', creditVault: { id: 9 } } };

  test.each([
    ['first', undefined],
    ['second', inSolenne],
  ])('is made as it was simulated, and leads on in the %s brand', async (_, brand) => {
    const { asked, openAboveDashboard, replace } = await open(() => made, { brand });
    await confirm();
    await pass(6000);
    const terms = { accountId: 1, amount: 25.5, ruleType: 'Custom', periodicityType: 'Weekly', firstTransferDate: date };
    expect(asked('ScheduleTransferSimulation').map(({ data }) => data)).toMatchObject([terms, terms]); // again right before it is made
    expect(asked('CreateRecurringScheduleTransfer').map(({ data }) => data)).toMatchObject([{ ...terms, vaultId: 5 }]);
    expect(openAboveDashboard.mock.calls).toEqual(
      brand ? [] : [[Paths.NESTRA_MANAGE_GOAL, { toastMessage: 'nestra.rules.resume.ruleCreated' }]],
    );
    expect(replace.mock.calls).toEqual(brand ? [[Paths.NESTRA_RULES_ADD_RULES, undefined]] : []);
  });

  test('may be made already when its answer is lost: it isn’t sent again, and the vault tells', async () => {
    const { asked, openAboveDashboard } = await open(() => ({ data: {} }));
    for (const _press of [1, 2]) await confirm();
    await press('nestra.unknownOutcome.button');
    expect(asked('CreateRecurringScheduleTransfer')).toHaveLength(1);
    expect(openAboveDashboard).toHaveBeenCalledWith(Paths.NESTRA_MANAGE_GOAL, undefined);
  });

  test('isn’t made any more once it is given up', async () => {
    const { asked, openAboveDashboard } = await open(() => made);
    await fireEvent.press(screen.getByRole('button', { name: 'Fechar' }));
    await press('nestra.rules.closeSchedulePlan.quit');
    await confirm();
    await pass(1000);
    expect(asked('CreateRecurringScheduleTransfer')).toEqual([]);
    expect(openAboveDashboard).toHaveBeenCalledTimes(1);
  });

  test('can create its vault, which is selected then', async () => {
    const leave = jest.fn();
    const newVaultInformation = { description: 'Later', category: 'DECIDE_LATER' };
    const component = () => <NewRuleConfirmation rule={rule} headerTitle="" newVaultInformation={newVaultInformation} leave={leave} />;
    const { asked, nestra } = await open(() => made, { component });
    await confirm();
    await pass(6000);
    const [request] = asked('CreateRecurringScheduleTransfer');
    expect(request?.data).toMatchObject({ newVaultInformation });
    expect(request?.data).not.toHaveProperty('vaultId');
    expect([nestra().selectedVaultId, leave.mock.calls]).toEqual([9, [[9]]]);
  });
});
