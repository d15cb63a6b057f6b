import { id, known, listOf, record } from '@vantor/core/answers';
import * as v from 'valibot';
import { EventFrequency } from '#enums/EventFrequency.ts';
import { UpcomingPaymentTechnicalDetailType } from '#enums/UpcomingPaymentTechnicalDetailType.ts';
import { properties, transaction } from './transactions.ts';

/** Handed to the host as received. */
const identifier = v.optional(v.union([v.string(), v.number()]));

/** What the bank's app needs to open the screen that manages a payment. */
const technicalDetail = record({
  type: v.fallback(v.enum(UpcomingPaymentTechnicalDetailType), UpcomingPaymentTechnicalDetailType.NoDetail),
  technicalDetailByType: v.optional(
    record({
      payment: v.optional(record({ schedulingId: identifier, accountSequence: identifier })),
      directDebit: v.optional(record({ authorizationNumber: identifier, accountNumber: identifier })),
      transfer: v.optional(record({ transferScheduleId: identifier, accountSequence: identifier })),
      creditCardPayment: v.optional(record({ cardAccountNumber: identifier, pan: identifier })),
      loanPayment: v.optional(record({ accountNumber: identifier, accountProduct: identifier, accountSequence: identifier })),
    }),
  ),
});
export type UpcomingPaymentTechnicalDetail = v.InferOutput<typeof technicalDetail>;

const upcomingPayment = record({
  paymentId: id,
  accountId: v.optional(id),
  dueDate: v.string(),
  numberOfDaysUntilPayment: v.optional(v.number()),
  /** Negative for a debit. */
  amount: v.number(),
  /** Estimated, not scheduled. */
  isForecast: v.boolean(),
  description: v.string(),
  categoryId: v.optional(id),
  properties,
  technicalDetail: v.optional(technicalDetail),
});
export type UpcomingPayment = v.InferOutput<typeof upcomingPayment>;

export const upcomingPaymentsReply = record({
  payload: record({
    upcomingAmount: v.number(),
    upcomingPayments: listOf(upcomingPayment),
    hasAtLeastOneUpcomingPaymentError: v.boolean(),
    hasSeenForecastPaymentDetailDisclaimer: v.boolean(),
  }),
});
export type UpcomingPaymentsReply = v.InferOutput<typeof upcomingPaymentsReply>['payload'];

/** When a new payday, 1 to 31, would take effect. */
const forecast = record({
  cycleRenewalDay: v.number(),
  isNextCycle: v.boolean(),
  currentStartDate: v.string(),
  currentEndDate: v.string(),
  nextStartDate: v.string(),
  nextEndDate: v.string(),
});
export type PaymentDayCycleForecastEntry = v.InferOutput<typeof forecast>;
export const forecastReply = record({ payload: record({ paydayCyclesForecastCollection: listOf(forecast) }) });
export type PaymentDayCyclesForecastReply = v.InferOutput<typeof forecastReply>['payload'];

/** A payment that comes back, as the service finds it among the transactions. */
const subscription = record({
  clientSubscriptionId: id,
  name: v.string(),
  logo: v.optional(v.string()),
  amount: v.number(),
  frequency: known(EventFrequency),
  /** Where it can be cancelled. */
  cancelationUrl: v.optional(v.string()),
  properties,
  transactions: v.optional(listOf(transaction)),
});
export type SubscriptionReply = v.InferOutput<typeof subscription>;
export const subscriptionsReply = record({ payload: record({ subscriptions: listOf(subscription) }) });
export type GetSubscriptionsResponse = v.InferOutput<typeof subscriptionsReply>;
