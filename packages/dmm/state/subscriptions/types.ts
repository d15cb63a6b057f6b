import type { RequestState } from '#constants/RequestState.ts';
import type { EventFrequency } from '#enums/EventFrequency.ts';
import type { OperationProperty } from '../transactions/OperationProperty.ts';
import type { DmmTransaction } from '../transactions/types.ts';

/** A payment that comes back, as the service finds it among the transactions. */
export interface DmmSubscription {
  clientSubscriptionId: string;
  name: string;
  logo?: string;
  amount: number;
  frequency: EventFrequency;
  /** Where it can be cancelled. */
  cancelationUrl?: string;
  properties?: OperationProperty[];
  transactionsIds: string[];
}

/** A subscription with its transactions whole. */
export type SubscriptionReply = Omit<DmmSubscription, 'transactionsIds'> & { transactions?: DmmTransaction[] };

export interface GetSubscriptionsResponse {
  payload: { subscriptions: SubscriptionReply[] };
}

export interface SubscriptionsState {
  subscriptions: DmmSubscription[];
  requestState: RequestState;
}
