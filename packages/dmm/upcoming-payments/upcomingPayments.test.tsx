import { act, fireEvent, screen } from '@testing-library/react-native';
import { UserActions } from '@vantor/core/state';
import type { ComponentType } from 'react';
import { BackHandler } from 'react-native';
import type { DmmParamList } from '#navigation/DmmParamList.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMActions } from '#state/actions.ts';
import type { UpcomingPayment } from '#state/payments/types.ts';
import { openPage } from '#testing/openPage.tsx';
import { aCycle, dashboardLoaded } from '#testing/stateAfter.ts';
import { UpcomingPaymentDetailPage } from './detail/UpcomingPaymentDetailPage.tsx';
import { ForecastExclusionOutcome } from './exclusion/ForecastExclusionOutcome.tsx';
import { DetailsViewUpcomingPayments } from './index.ts';
import { GeneralViewDetailUpcomingPaymentsPage } from './list/GeneralViewDetailUpcomingPaymentsPage.tsx';
import { UpcomingPaymentSettingsPage } from './settings/UpcomingPaymentSettingsPage.tsx';

jest.mock('react-i18next', () => ({
  useTranslation: () => ({ t: (key: string) => key.split('.').slice(-2).join('.'), i18n: { language: 'en' } }),
}));
const mockShowToast = jest.fn();
jest.mock('#toasts/useRetryToast.ts', () => ({ useRetryToast: () => ({ showToast: mockShowToast }) }));

const { accounts, base, payments } = DMMActions;

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2024-03-20T12:00:00Z') });
  jest.spyOn(console, 'log').mockImplementation(() => {});
  mockShowToast.mockClear();
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});
const pass = (milliseconds = 1000) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const press = async (element: Parameters<typeof fireEvent.press>[0], milliseconds?: number) => {
  await fireEvent.press(element);
  await pass(milliseconds);
};

const payment = (description: string, dueDate: string, fields: Partial<UpcomingPayment> = {}): UpcomingPayment => ({
  paymentId: description,
  description,
  dueDate,
  amount: -10,
  isForecast: false,
  ...fields,
});
const found = (upcomingPayments: UpcomingPayment[], hasAtLeastOneUpcomingPaymentError = false) =>
  payments.fetchUpcomingPaymentsSuccess({
    upcomingPayments,
    upcomingAmount: 0,
    hasAtLeastOneUpcomingPaymentError,
    hasSeenForecastPaymentDetailDisclaimer: false,
  });
const ofAll = (...args: Parameters<typeof found>) => payments.fetchPaymentsOfAllAccountsSuccess(found(...args).payload);
const contextCycles = {
  currentCycle: aCycle('now'),
  previousCycles: [{ ...aCycle('before'), cycleMonth: 2, startDate: '2024-02-05', endDate: '2024-03-04' }],
  nextCycle: { startDate: '2024-04-05', endDate: '2024-05-04' },
};
const rent = payment('Rent', '2024-04-04T00:00:00Z');
const power = payment('Power', '2024-03-28', { isForecast: true });
const water = payment('Water', '2024-03-28', { isForecast: true });

type Route = keyof typeof pages;
const pages = {
  [DMMPaths.DMM_GENERAL_VIEW_DETAIL_UPCOMING_PAYMENTS]: GeneralViewDetailUpcomingPaymentsPage,
  [DMMPaths.DMM_UPCOMING_PAYMENT_DETAIL]: UpcomingPaymentDetailPage,
  [DMMPaths.DMM_SETTINGS_UPCOMING_PAYMENT]: UpcomingPaymentSettingsPage,
};
const LIST = DMMPaths.DMM_GENERAL_VIEW_DETAIL_UPCOMING_PAYMENTS;

const open = async (
  route: Route,
  { actions = [], answers, params }: Pick<Parameters<typeof openPage>[0], 'actions' | 'answers'> & { params?: DmmParamList[Route] },
) => {
  const Page: ComponentType = pages[route];
  const PageInFlow = () => (
    <>
      <ForecastExclusionOutcome />
      <Page />
    </>
  );
  const start = [dashboardLoaded({ contextCycles }), UserActions.updatePrivacyMode(false), ...actions];
  const page = await openPage({ route, component: PageInFlow, params, answers, actions: start });
  await pass();
  return page;
};
const shown = (names: string[]) => names.filter((name) => screen.queryByText(name));

test.each([
  [-2, 'payments.overdue'],
  [0, 'payments.zeroDays'],
  [1, 'payments.single'],
  [5, 'payments.plural'],
])('a payment due in %d days says "%s"', async (numberOfDaysUntilPayment, text) => {
  const Block = () => <DetailsViewUpcomingPayments upcomingPaymentsByDay={[{ ...rent, numberOfDaysUntilPayment }]} />;
  await openPage({ route: DMMPaths.DMM_DETAILS_VIEW, component: Block });
  expect(shown([text])).toEqual([text]);
});

test('payments belong to the current cycle, whichever is selected, then to the next one, and the others to the time after it', async () => {
  const all = [rent, payment('Gym', '2024-04-05'), payment('Phone', '2024-05-04T00:00:00Z'), payment('School', '2024-05-05')];
  const names = all.map(({ description }) => description);
  await open(LIST, { actions: [base.updateSelectedCycleId({ cycleId: 'before' }), found(all)] });
  expect(shown(names)).toEqual(['Rent']);
  const next = () => screen.getByRole('button', { name: /seguinte/i });
  await press(next());
  expect(shown(names)).toEqual(['Gym', 'Phone']);

  await press(screen.getByRole('button', { name: /^5 de abril/ }));
  expect(shown(names)).toEqual(['Gym']);
  await press(screen.getByRole('button', { name: /^6 de abril/ }));
  screen.getByText('emptyState.noScheduledPaymentsDay');
  await press(next());
  expect(shown(names)).toEqual(['School']);
});

test.each([
  ['the dashboard', undefined, ['Rent', 'Power']],
  ['a budget', { isForBudget: true }, ['Rent', 'Power', 'Water']],
])('%s leads to the payments that it counts', async (_, params, names) => {
  const actions = [accounts.changeAccountsFilteredSelected(['a']), found([rent, power]), ofAll([rent, power, water])];
  const { dispatch } = await open(LIST, { params, actions });
  expect(shown(['Rent', 'Power', 'Water'])).toEqual(names);
  await dispatch(payments.excludeUpcomingPaymentSuccess(['Power']));
  expect(shown(['Rent', 'Power', 'Water'])).toEqual(names.filter((name) => name !== 'Power'));
});

describe('in private mode', () => {
  const actions = [UserActions.updatePrivacyMode(true), found([rent, power])];
  const amounts = () => screen.queryAllByLabelText(/10,00/).length;

  test.each<[Route, DmmParamList[Route], number]>([
    [LIST, undefined, 2],
    [DMMPaths.DMM_UPCOMING_PAYMENT_DETAIL, { upcomingPaymentDetail: rent }, 1],
  ])('%s shows its amounts: it has no eye', async (route, params, count) => {
    await open(route, { params, actions });
    expect(amounts()).toBe(count);
  });

  test('the details view, which has one, hides them', async () => {
    const Block = () => <DetailsViewUpcomingPayments upcomingPaymentsByDay={[rent, power]} />;
    await openPage({ route: DMMPaths.DMM_DETAILS_VIEW, component: Block, actions });
    expect([amounts(), screen.getAllByLabelText('Valor oculto').length]).toEqual([0, 2]);
  });
});

test('a page that is left open while another cycle begins shows that one', async () => {
  const { dispatch } = await open(LIST, { actions: [found([rent])] });
  await press(screen.getByRole('button', { name: /seguinte/i }));
  await press(screen.getByRole('button', { name: /anterior/i }));
  const begun = { ...aCycle('next'), cycleMonth: 4, startDate: '2024-04-05', endDate: '2024-05-04' };
  const nextCycle = { startDate: '2024-05-05', endDate: '2024-06-04' };
  await dispatch(
    dashboardLoaded({ contextCycles: { currentCycle: begun, previousCycles: [contextCycles.currentCycle], nextCycle } }),
    found([payment('Gym', '2024-04-05'), payment('School', '2024-06-05')]),
  );
  await pass();
  expect(shown(['Gym', 'School'])).toEqual(['Gym']);
});

test.each([
  ['there are none', [found([])], 'emptyState.noScheduledPayments'],
  ['some couldn’t be found', [found([], true)], 'upcomingPayments.disclaimerMessage'],
  ['they aren’t there yet', [], undefined],
  ['they didn’t come', [payments.fetchUpcomingPaymentsFailure()], 'emptyState.failedPayments'],
  ['a budget’s didn’t come', [found([rent]), payments.fetchPaymentsOfAllAccountsFailure()], 'emptyState.failedPayments', true],
  ['some of a budget’s couldn’t be found', [found([rent]), ofAll([], true)], 'upcomingPayments.disclaimerMessage', true],
])('when %s, the list says just that', async (_, actions, text, isForBudget = false) => {
  await open(LIST, { actions: [accounts.changeAccountsFilteredSelected(['a']), ...actions], params: { isForBudget } });
  const texts = ['emptyState.noScheduledPayments', 'upcomingPayments.disclaimerMessage', 'emptyState.failedPayments'];
  expect(shown(texts)).toEqual(text ? [text] : []);
});

test.each([
  ['offers to switch estimates off', [], 1],
  ['doesn’t to a customer whose profile excludes them', ['3071'], 0],
])('the list %s', async (_, profileExcludedOperations, count) => {
  await open(LIST, { actions: [UserActions.updateUserInfo({ profileExcludedOperations })] });
  expect(screen.queryAllByRole('button', { name: 'upcomingPaymentsSettings.title' })).toHaveLength(count);
});

describe('an estimate is excluded', () => {
  const chooseToExclude = async () => {
    await press(screen.getByRole('button', { name: /: Power$/ }));
    await press(screen.getByText('forecastElement.excludeForecast'));
  };

  test('once, and the customer hears of it once', async () => {
    const { asked } = await open(LIST, { actions: [found([power, water])], answers: { ExcludeUpcomingPayment: () => ({ data: {} }) } });
    await chooseToExclude();
    await press(screen.getByText('confirmationModal.cancel'));
    expect(asked('ExcludeUpcomingPayment')).toEqual([]);

    await chooseToExclude();
    const confirm = screen.getByText('confirmationModal.button');
    await fireEvent.press(confirm);
    await press(confirm, 2000);
    expect(asked('ExcludeUpcomingPayment').map(({ data }) => data.forecastIds)).toEqual([['Power']]);
    expect(shown(['Power', 'Water'])).toEqual(['Water']);
    expect(mockShowToast.mock.calls).toEqual([[{ feedbackStatus: 'success', label: 'forecastElement.toast' }]]);
  });

  test('or not, when the question is left by the phone’s back button', async () => {
    const listen = jest.spyOn(BackHandler, 'addEventListener');
    await open(LIST, { actions: [found([power])], answers: {} });
    await chooseToExclude();
    await act(async () => listen.mock.lastCall?.[1]({} as never));
    await pass();
    expect(shown(['confirmationModal.title'])).toEqual([]);
  });

  test('or it stays, and the customer hears once that it does', async () => {
    const refuse = () => Promise.reject('Down');
    const { dmm } = await open(LIST, { actions: [found([power, water])], answers: { ExcludeUpcomingPayment: refuse } });
    await chooseToExclude();
    await press(screen.getByText('confirmationModal.button'), 2000);
    await press(screen.getByText('errorModal.button'));
    expect(shown(['Power', 'Water', 'errorModal.title'])).toEqual(['Power', 'Water']);
    expect(dmm().payments.upcomingPayments.excludedForecastRequestState).toBeNull();
  });

  test('on its own page, which then closes', async () => {
    const { goBack, asked } = await open(DMMPaths.DMM_UPCOMING_PAYMENT_DETAIL, { params: { upcomingPaymentDetail: power }, answers: {} });
    const remove = screen.getByText('forecast.remove');
    await press(remove);
    await press(screen.getByText('confirmationModal.button'), 900);
    await fireEvent.press(remove);
    expect(goBack).not.toHaveBeenCalled();
    await pass();
    expect([goBack.mock.calls.length, asked('ExcludeUpcomingPayment').length]).toEqual([1, 1]);
  });
});

test('while one estimate is being excluded, its page doesn’t offer to do it again', async () => {
  const actions = [payments.excludeUpcomingPaymentRequest([power.paymentId])];
  await open(DMMPaths.DMM_UPCOMING_PAYMENT_DETAIL, { params: { upcomingPaymentDetail: power }, actions });
  expect(screen.getByRole('button', { name: 'forecast.remove' })).toBeDisabled();
});

describe('estimates can be switched off', () => {
  const change = async (success: boolean) => {
    const answer = () => ({ data: {}, metadata: { success } });
    const actions = [accounts.changeAccountsFilteredSelected(['a'])];
    const page = await open(DMMPaths.DMM_SETTINGS_UPCOMING_PAYMENT, { actions, answers: { SetForecastVisibility: answer } });
    await press(screen.getByRole('switch'));
    return page;
  };

  test('and the accounts that the dashboard is limited to stay the same', async () => {
    const { asked } = await change(true);
    expect(screen.getByRole('switch')).not.toBeChecked();
    for (const operation of ['GetUpcommingPayments', 'GetAggregatesPaginated']) {
      expect(asked(operation).map(({ data }) => data.filterAccountIds)).toEqual([['a']]);
    }
  });

  test('once at a time, even by a customer who leaves meanwhile and comes back', async () => {
    const LeftAndOpenedAgain = () => (
      <>
        <UpcomingPaymentSettingsPage />
        <UpcomingPaymentSettingsPage />
      </>
    );
    await openPage({ route: DMMPaths.DMM_SETTINGS_UPCOMING_PAYMENT, component: LeftAndOpenedAgain, answers: {} });
    await pass();
    const [earlier, current] = screen.getAllByRole('switch');
    await press(earlier!);
    expect(current).toBeDisabled();
  });

  test('or the customer hears that they aren’t', async () => {
    const { asked } = await change(false);
    expect(screen.getByRole('switch')).toBeChecked();
    expect(screen.getByRole('switch')).toBeEnabled();
    expect(mockShowToast.mock.calls).toEqual([[{ feedbackStatus: 'error', label: 'upcomingPaymentsSettings.failure' }]]);
    expect(asked('GetUpcommingPayments')).toEqual([]);
  });
});
