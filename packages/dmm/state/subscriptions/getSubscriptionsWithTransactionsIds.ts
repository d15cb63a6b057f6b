import type { DmmSubscription, SubscriptionReply } from './types.ts';

export const getSubscriptionsWithTransactionsIds = (subscriptions: SubscriptionReply[]): DmmSubscription[] =>
  subscriptions.map(({ transactions = [], ...subscription }) => ({
    ...subscription,
    transactionsIds: transactions.map(({ id }) => id),
  }));
