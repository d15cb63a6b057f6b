import { act, fireEvent, screen } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { ErrorHub } from '@vantor/core/errors';
import type { Answers } from '@vantor/core/testing';
import { sleep } from '@vantor/core/utilities';
import { CategoriesPage } from '#new-goal/categories/CategoriesPage.tsx';
import { NestraPaths as Paths } from '#routes/NestraPaths.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { openVault, pass } from '#testing/openVault.tsx';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key, i18n: { language: 'en' } }) }));
beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2026, 0, 14, 10) });
  for (const method of ['log', 'warn', 'error'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const categories = [{ id: 'DECIDE_LATER', name: 'Later', image: '', suggestions: ['Secret plan'], visible: false }];
const simulated = (amount = 50, commissions = 0) => ({
  data: { information: { amount, commissions, isAccountingTransfer: true, creditVault: { id: 0 } } },
});

const open = async (answers?: Answers) => {
  const page = await openVault({
    route: Paths.NESTRA_NEW_GOAL_CATEGORIES,
    component: CategoriesPage,
    available: 60,
    vault: { customName: 'Secret plan' },
    answers: {
      InitTransferContext: () => ({ data: {} }),
      TransferAmountSuggestions: () => ({ data: { transferAmountSuggestions: [20, 50] } }),
      ExecuteTransferSimulation: () => simulated(),
      ...answers,
    },
  });
  await page.dispatch(NestraActions.getCategoriesImagesNamesSuggestionsSuccess({ categories }));
  await pass(500);
  await show();
  return page;
};
/** Without the application's layers the drawer stands beside the form, which hides what is beside it. */
const find = (id: string) => screen.getByTestId(id, { includeHiddenElements: true });
const press = async (id: string, time = 1000) => {
  await fireEvent.press(find(id));
  await pass(time);
};
const show = () => press('nestra-categories-decidelater-button');
const [WEEKLY, MONTHLY, ONCE] = [0, 1, 2].map((index) => `nestra-decidelater-frequency-chip${index}`) as [string, string, string];
const FIFTY = 'nestra-decidelater-amount-chip1';
const type = (text: string) => fireEvent.changeText(find('nestra-decidelater-input-amount'), text);
/** The closed steps can be opened by their names. */
const reopen = async (step: string) => {
  await fireEvent.press(screen.getByText(`nestra.newGoal.decideLater.${step}`));
  await pass(1000);
};
const pressDay = async (day: string) => {
  await pass(1000);
  await fireEvent.press(screen.getByText(day));
  await pass(500);
};
const isComplete = () => find('nestra-deciderlater-submit-button').props.accessibilityState.disabled === false;
const submit = () => press('nestra-deciderlater-submit-button');
const goOn = (time?: number) => press('nestra-personalization-drawer-continue-button', time);

test('a typed amount counts a second after its last key, also where a proposal is on its way', async () => {
  await open();
  await press(ONCE);
  for (const text of ['5', '50', '500']) {
    await type(text);
    await pass(600);
  }
  expect(isComplete()).toBe(false);
  await pass(500);
  expect(isComplete()).toBe(true);
  await type('');
  await pass(100);
  expect(isComplete()).toBe(false);
});

test('a plan needs a first day, which another rhythm keeps and a single transfer drops; the form outlives its closing', async () => {
  await open();
  await press(WEEKLY);
  await press(FIFTY);
  expect(isComplete()).toBe(false);
  await pressDay('20');
  expect(isComplete()).toBe(true);
  await reopen('frequency');
  await press(MONTHLY);
  expect(isComplete()).toBe(true);
  screen.getByText('20/01/2026');

  await fireEvent.press(screen.getByLabelText('Fechar'));
  await pass(500);
  await show();
  screen.getByText('20/01/2026');
  await reopen('frequency');
  await press(ONCE);
  expect([isComplete(), screen.queryByText('20/01/2026')]).toEqual([true, null]);
  await reopen('frequency');
  await press(WEEKLY);
  expect(isComplete()).toBe(false);
  await reopen('initDate');
  await pressDay('21');
  expect(isComplete()).toBe(true);
});

test('an amount that was given for a single transfer counts for a plan, whose day the calendar marks', async () => {
  await open();
  await press(ONCE);
  await press(FIFTY);
  await reopen('frequency');
  await press(WEEKLY);
  await reopen('initDate');
  await pressDay('20');
  expect(isComplete()).toBe(true);
  await fireEvent.press(screen.getByLabelText('Fechar'));
  await pass(500);
  await show();
  expect(find('nestra-calendar-view-default-days-20-01-2026').props.accessibilityState.selected).toBe(true);
});

test('a first day that has passed meanwhile is asked for again', async () => {
  const { navigate } = await open();
  await press(WEEKLY);
  await press(FIFTY);
  await pressDay('14');
  jest.setSystemTime(new Date(2026, 0, 15, 10));
  await submit();
  expect([isComplete(), screen.queryByTestId('nestra-personalization-drawer-input'), navigate.mock.calls]).toEqual([false, null, []]);
  await pressDay('15');
  expect(isComplete()).toBe(true);
});

test('an amount that is typed just before the form closes is there, and counts', async () => {
  await open();
  await press(ONCE);
  await type('70');
  await fireEvent.press(screen.getByLabelText('Fechar'));
  await pass(1500);
  await show();
  expect([isComplete(), find('nestra-decidelater-input-amount').props.value]).toEqual([true, '70']);
});

const fillIn = async (frequency = ONCE) => {
  await press(frequency);
  await press(FIFTY);
  if (frequency !== ONCE) await pressDay('20');
  await submit();
};

test.each([
  [
    'a single transfer',
    ONCE,
    1,
    [
      Paths.NESTRA_DECIDE_LATER_CONFIRMATION_TRANSFER,
      { name: 'Boat', category: 'DECIDE_LATER', transferInformation: expect.objectContaining({ amount: 50 }) },
    ],
  ],
  [
    'a plan, which is simulated there,',
    MONTHLY,
    0,
    [
      Paths.NESTRA_DECIDE_LATER_CONFIRMATION_RECURRING_TRANSFER,
      { name: 'Boat', frequency: 'MONTH', date: '2026-01-20T00:00:00.000Z', amount: 50 },
    ],
  ],
])('%s goes to its confirmation with the typed name', async (_, frequency, simulations, target) => {
  const { asked, navigate } = await open({ ExecuteTransferSimulation: () => sleep(500).then(() => simulated()) });
  await fillIn(frequency);
  await fireEvent.changeText(find('nestra-personalization-drawer-input'), 'Boat');
  await goOn(0);
  await goOn(2000);
  const transfer = { accountId: 1, amount: 50, newVaultInformation: { description: 'Boat', category: 'DECIDE_LATER' } };
  expect(asked('ExecuteTransferSimulation').map(({ data }) => data)).toMatchObject(Array(simulations).fill(transfer));
  expect(navigate.mock.calls).toEqual([target]);
});

test('more than the account holds is asked about first', async () => {
  await open();
  await press(ONCE);
  await type('61');
  await pass(1500);
  await submit();
  expect(screen.queryByTestId('nestra-personalization-drawer-input')).toBeNull();
  await fireEvent.press(screen.getByText('nestra.rules.insufficientFunds.yes'));
  await pass(1000);
  expect(find('nestra-personalization-drawer-input')).toBeTruthy();
});

test('costs that the account doesn’t hold are asked about once they are known', async () => {
  const { navigate } = await open({ ExecuteTransferSimulation: () => simulated(50, 10.5) });
  await fillIn();
  await goOn(2000);
  expect(navigate).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByText('shared.modal.exit.confirmButton'));
  expect(navigate).toHaveBeenCalledTimes(1);
});

test('a drawer that the customer closes meanwhile leads nowhere', async () => {
  const addEventListener = jest.spyOn(BackHandler, 'addEventListener');
  let answer: ((envelope: unknown) => void) | undefined;
  const ExecuteTransferSimulation = () =>
    new Promise<unknown>((resolve) => {
      answer = resolve;
    });
  const { navigate, asked } = await open({ ExecuteTransferSimulation });
  await fillIn();
  await goOn();
  const press = { eventType: 'hardwareBackPress' } as never;
  await act(async () => addEventListener.mock.calls.findLast(([, listener]) => listener(press)));
  answer?.(simulated());
  await pass(3000);
  expect([asked('ExecuteTransferSimulation').length, navigate.mock.calls.length]).toEqual([1, 0]);
});

test('a failed simulation is told, and the form is there to try again', async () => {
  const { navigate } = await open({ ExecuteTransferSimulation: () => Promise.reject('Down') });
  await fillIn();
  await goOn(2000);
  expect([navigate.mock.calls.length, ErrorHub.getTopicValue('error') !== undefined]).toEqual([0, true]);
  expect(screen.queryByTestId('nestra-deciderlater-submit-button')).toBeNull();
  await show();
  expect(isComplete()).toBe(true);
});

test('a name is proposed though a goal has it; without another one there is none, and no way on', async () => {
  const { asked } = await open();
  await fillIn();
  const name = () => find('nestra-personalization-drawer-input').props.value as string;
  expect(name()).toBe('Secret plan');
  await fireEvent.press(screen.getByText('nestra.newGoal.decideLater.otherOptions', { includeHiddenElements: true }));
  await goOn();
  expect([name(), asked('ExecuteTransferSimulation')]).toEqual(['', []]);
});
