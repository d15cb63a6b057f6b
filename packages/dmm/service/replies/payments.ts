import { amount, date, id, known, listOf, record, tellLosses } from '@vantor/core/answers';
import { given } from '@vantor/core/utilities';
import * as v from 'valibot';
import { EventFrequency } from '#enums/EventFrequency.ts';
import { UpcomingPaymentTechnicalDetailType } from '#enums/UpcomingPaymentTechnicalDetailType.ts';
import { label, number, otherId, text } from './fields.ts';
import { properties, transaction } from './transactions.ts';

/** Handed to the host as received. */
const identifier = given(v.union([v.string(), v.number()]));

/** What the bank's app needs to open the screen that manages a payment. */
const technicalDetail = record({
  type: v.fallback(v.enum(UpcomingPaymentTechnicalDetailType), UpcomingPaymentTechnicalDetailType.NoDetail),
  technicalDetailByType: given(
    record({
      payment: given(record({ schedulingId: identifier, accountSequence: identifier })),
      directDebit: given(record({ authorizationNumber: identifier, accountNumber: identifier })),
      transfer: given(record({ transferScheduleId: identifier, accountSequence: identifier })),
      creditCardPayment: given(record({ cardAccountNumber: identifier, pan: identifier })),
      loanPayment: given(record({ accountNumber: identifier, accountProduct: identifier, accountSequence: identifier })),
    }),
  ),
});
export type UpcomingPaymentTechnicalDetail = v.InferOutput<typeof technicalDetail>;

const upcomingPayment = record({
  paymentId: id,
  accountId: otherId,
  dueDate: date,
  numberOfDaysUntilPayment: number,
  /** Negative for a debit. */
  amount,
  /** Estimated, not scheduled. */
  isForecast: given(v.boolean(), false),
  description: label,
  categoryId: otherId,
  properties,
  technicalDetail: given(technicalDetail),
});
export type UpcomingPayment = v.InferOutput<typeof upcomingPayment>;

export const upcomingPaymentsReply = record({
  payload: tellLosses(
    record({
      upcomingAmount: amount,
      upcomingPayments: listOf(upcomingPayment),
      hasAtLeastOneUpcomingPaymentError: given(v.boolean(), false),
      hasSeenForecastPaymentDetailDisclaimer: given(v.boolean(), true),
    }),
    'upcomingPayments',
    { hasAtLeastOneUpcomingPaymentError: true },
  ),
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
  name: label,
  logo: text,
  amount,
  frequency: known(EventFrequency),
  /** Where it can be cancelled. */
  cancelationUrl: text,
  properties,
  transactions: given(listOf(transaction)),
});
export type SubscriptionReply = v.InferOutput<typeof subscription>;
export const subscriptionsReply = record({
  payload: tellLosses(
    record({
      subscriptions: listOf(subscription),
      /** Some subscriptions couldn't be read. */
      hasLosses: v.optional(v.boolean()),
    }),
    'subscriptions',
    { hasLosses: true },
  ),
});
export type GetSubscriptionsResponse = v.InferOutput<typeof subscriptionsReply>;
