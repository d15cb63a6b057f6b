/*
 * Tests the list page and the detail page by opening them through openPage, with a store that the
 * tests fill by dispatching actions. They cover how the list tells failure from emptiness, an
 * unknown frequency, which cancellation addresses get a link, and what presses on a payment do.
 * Texts are matched by their translation keys.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { SelectionBarMode } from '#constants/SelectionBarMode.ts';
import { EventFrequency } from '#enums/EventFrequency.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMActions } from '#state/actions.ts';
import { aTransaction } from '#testing/aTransaction.ts';
import { openPage } from '#testing/openPage.tsx';
import { SubscriptionDetailPage } from './SubscriptionDetailPage.tsx';
import { SubscriptionsDetailPage } from './SubscriptionsDetailPage.tsx';

// The mocked t returns the key and drops its options, so the count in a title can't be checked
// here, just the choice between single and plural.
jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key, i18n: { language: 'en' } }) }));
// With __esModule set, the default import is the function that draws nothing, so no animation is
// needed under test.
jest.mock('lottie-react-native', () => ({ __esModule: true, default: () => null }));
// These spies are set before every test because restoreAllMocks takes them away after each one.
// Errors on the console still come through.
beforeEach(() => {
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});
afterEach(() => jest.restoreAllMocks());

const TEXTS = 'DMM.dashboard.generalView.activity.widgets.subscriptions';
/**
 * The gym has no logo, no cancellation address and no payments; the tests add what they need.
 */
const gym = { clientSubscriptionId: 'gym', name: 'Gym', amount: 9, frequency: EventFrequency.Monthly };
const payment = aTransaction('payment', { description: 'Gym in March' });
const { fetchSubscriptionsSuccess } = DMMActions.global;

test('subscriptions that couldn’t be read can be asked for again; only then is it clear whether there are any', async () => {
  // No answer has come at this point, so the empty text must not be there yet.
  const { dispatch } = await openPage({ route: DMMPaths.DMM_SUBSCRIPTIONS_LIST, component: SubscriptionsDetailPage });
  expect(screen.queryByText(`${TEXTS}.emptyState`)).toBeNull();
  await dispatch(DMMActions.subscriptions.fetchSubscriptionsFailure());
  screen.getByText(`${TEXTS}.errorText`);
  // The same open page follows the store from failure to one subscription and then to none, which
  // shows that the last answer replaces the ones before it.
  await dispatch(fetchSubscriptionsSuccess({ payload: { subscriptions: [gym] } }));
  screen.getByText(`${TEXTS}.subscriptionsList.title.single`);
  await dispatch(fetchSubscriptionsSuccess({ payload: { subscriptions: [] } }));
  screen.getByText(`${TEXTS}.emptyState`);
});

test('a subscription is listed also when this version has no word for how often it is paid', async () => {
  // The answer comes through the mocked GetSubscriptions request rather than a dispatched success,
  // so the unknown frequency passes through the app's own handling of answers before it reaches
  // the list.
  const { dispatch } = await openPage({
    route: DMMPaths.DMM_SUBSCRIPTIONS_LIST,
    component: SubscriptionsDetailPage,
    answers: { GetSubscriptions: () => ({ data: { payload: { subscriptions: [{ ...gym, frequency: 'Weekly' }] } } }) },
  });
  await dispatch(DMMActions.subscriptions.fetchSubscriptionsRequest({}));
  await waitFor(() => expect(screen.getByText('Gym')).toBeOnTheScreen());
});

/**
 * The parameters carry just the id of the payment, and the dispatched action puts the payment
 * itself in the store, where the page looks it up. The two ids must match for the row to appear.
 */
const openGym = (cancelationUrl?: string) =>
  openPage({
    route: DMMPaths.DMM_SUBSCRIPTION_DETAIL,
    component: SubscriptionDetailPage,
    params: { subscription: { ...gym, cancelationUrl, transactionsIds: ['payment'] } },
    actions: [fetchSubscriptionsSuccess({ payload: { subscriptions: [{ ...gym, transactions: [payment] }] } })],
    navigation: { canOpen: () => true },
  });

// The cases are an empty address, a bare word and two schemes that don't lead to a web page.
test.each(['', 'cancel', 'tel:+351210000000', 'javascript:alert(1)'])('"%s" is no page on which to cancel', async (address) => {
  await openGym(address);
  expect(screen.queryByText(`${TEXTS}.subscriptionDetail.linkCancel`)).toBeNull();
});

test('the page on which to cancel opens in the browser', async () => {
  // The spy has to return a promise, since the component calls catch on the result.
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await openGym('https://gym.example/cancel');
  await fireEvent.press(screen.getByText(`${TEXTS}.subscriptionDetail.linkCancel`));
  expect(open.mock.calls).toEqual([['https://gym.example/cancel']]);
});

test('a payment opens, and can’t be selected', async () => {
  const { dmm, navigate } = await openGym();
  const row = await waitFor(() => screen.getByText('Gym in March'));
  // The long press comes first, as a press leads to navigation. Selection must still be inactive
  // after it.
  await fireEvent(row, 'longPress');
  expect(dmm().transactions.selectionMode).toBe(SelectionBarMode.INACTIVE);
  await fireEvent.press(row);
  // Comparing the whole list of calls also proves that the long press didn't navigate.
  expect(navigate.mock.calls).toEqual([[DMMPaths.DMM_TRANSACTION_DETAIL, { transactionId: 'payment' }]]);
});
