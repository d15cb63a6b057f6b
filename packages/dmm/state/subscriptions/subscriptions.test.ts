import { RequestState } from '#constants/RequestState.ts';
import { EventFrequency } from '#enums/EventFrequency.ts';
import { aTransaction } from '#testing/aTransaction.ts';
import { stateAfter } from '#testing/stateAfter.ts';
import { DMMActions } from '../actions.ts';
import { selectSearchTransactionsByIds } from '../transactions/selectors.ts';
import { getSubscriptions, getSubscriptionsRequestState } from './selectors.ts';

const subscription = (clientSubscriptionId: string) => ({
  clientSubscriptionId,
  name: clientSubscriptionId,
  amount: 9,
  frequency: EventFrequency.Monthly,
});
const reply = { subscriptions: [{ ...subscription('music'), transactions: [aTransaction('b'), aTransaction('a')] }, subscription('gym')] };

it('keeps the ids of what paid a subscription, and the transactions beside all others, also when they can’t be read again', () => {
  const { global, subscriptions } = DMMActions;
  const state = stateAfter([global.fetchSubscriptionsSuccess({ payload: reply }), subscriptions.fetchSubscriptionsFailure()]);
  expect(getSubscriptions(state)).toEqual([
    { ...subscription('music'), transactionsIds: ['b', 'a'] },
    { ...subscription('gym'), transactionsIds: [] },
  ]);
  expect(selectSearchTransactionsByIds(state, ['b', 'a'])).toEqual([aTransaction('b'), aTransaction('a')]);
  expect(getSubscriptionsRequestState(state)).toBe(RequestState.SUCCESS);
  expect(getSubscriptionsRequestState(stateAfter([subscriptions.fetchSubscriptionsFailure()]))).toBe(RequestState.ERROR);
});
