import type {
  PaymentDayCycleForecastEntry,
  PaymentDayCyclesForecastReply,
  UpcomingPayment,
  UpcomingPaymentsReply,
} from '#state/payments/types.ts';
import type { SubscriptionReply } from '#state/subscriptions/types.ts';
import { id, list, number, optional, payloadOf, record } from '../readers.ts';
import { transaction } from './transactions.ts';

export const upcomingPaymentsReply = payloadOf(
  record<UpcomingPaymentsReply>({
    upcomingPayments: list(record<UpcomingPayment>({ paymentId: id, accountId: optional(id), categoryId: optional(id), amount: number })),
  }),
);

export const forecastReply = payloadOf(
  record<PaymentDayCyclesForecastReply>({
    paydayCyclesForecastCollection: list(record<PaymentDayCycleForecastEntry>({ cycleRenewalDay: number })),
  }),
);

export const subscriptionsReply = payloadOf(
  record<{ subscriptions: SubscriptionReply[] }>({
    subscriptions: list(record<SubscriptionReply>({ clientSubscriptionId: id, transactions: optional(list(transaction)) })),
  }),
);
