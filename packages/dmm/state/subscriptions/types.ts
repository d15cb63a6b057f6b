import type { RequestState } from '#constants/RequestState.ts';
import type { SubscriptionReply } from '#service/replies/payments.ts';

export type { SubscriptionReply, GetSubscriptionsResponse } from '#service/replies/payments.ts';

/** A payment that comes back, as the service finds it among the transactions. */
export type DmmSubscription = Omit<SubscriptionReply, 'transactions'> & { transactionsIds: string[] };

export interface SubscriptionsState {
  subscriptions: DmmSubscription[];
  /** They have been read. */
  isKnown?: boolean;
  requestState: RequestState;
}
