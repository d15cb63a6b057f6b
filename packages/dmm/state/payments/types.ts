import type { RequestState } from '#constants/RequestState.ts';
import type { NormalizedCollection } from '../normalize.ts';
import type { PaymentDayCycleForecastEntry, UpcomingPayment } from '#service/replies/payments.ts';

export type {
  UpcomingPaymentTechnicalDetail,
  UpcomingPayment,
  PaymentDayCycleForecastEntry,
  PaymentDayCyclesForecastReply,
  UpcomingPaymentsReply,
} from '#service/replies/payments.ts';

/** When a new payday would take effect. */
export type PaymentDayCycleForecast = Omit<PaymentDayCycleForecastEntry, 'cycleRenewalDay'>;

export interface KnownPayments {
  /** -1 until the first reply. */
  totalAmount: number;
  upcomingPaymentCollection: UpcomingPayment[];
  requestState: RequestState;
  hasAtLeastOneUpcomingPaymentError: boolean;
}

export interface PaymentsState {
  paymentDayCyclesForecast: {
    /** By payday, "1" to "31". */
    normalizedPaymentDayCyclesForecast: NormalizedCollection<PaymentDayCycleForecast>;
    requestState: RequestState;
  };
  upcomingPayments: KnownPayments & {
    /** Of the latest removal of estimated payments; null when there is none. */
    excludedForecastRequestState: RequestState | null;
    isSelectedUpcomingPaymentsForecast: boolean;
    hasSeenForecastPaymentDetailDisclaimer: boolean;
  };
  /** Budgets are for all accounts: this is read while the dashboard is limited to some. */
  ofAllAccounts: KnownPayments;
}
