import type { RequestState } from '#constants/RequestState.ts';
import type { UpcomingPaymentTechnicalDetailType } from '#enums/UpcomingPaymentTechnicalDetailType.ts';
import type { NormalizedCollection } from '../normalize.ts';
import type { OperationProperty } from '../transactions/OperationProperty.ts';

type Identifier = string | number;

/** What the bank's app needs to open the screen that manages a payment. */
export interface UpcomingPaymentTechnicalDetail {
  type: UpcomingPaymentTechnicalDetailType;
  technicalDetailByType?: {
    payment?: { schedulingId?: Identifier; accountSequence?: Identifier };
    directDebit?: { authorizationNumber?: Identifier; accountNumber?: Identifier };
    transfer?: { transferScheduleId?: Identifier; accountSequence?: Identifier };
    creditCardPayment?: { cardAccountNumber?: Identifier; pan?: Identifier };
    loanPayment?: { accountNumber?: Identifier; accountProduct?: Identifier; accountSequence?: Identifier };
  };
}

export interface UpcomingPayment {
  paymentId: string;
  accountId?: string;
  dueDate: string;
  numberOfDaysUntilPayment?: number;
  /** Negative for a debit. */
  amount: number;
  /** Estimated, not scheduled. */
  isForecast: boolean;
  description: string;
  categoryId?: string;
  properties?: OperationProperty[];
  technicalDetail?: UpcomingPaymentTechnicalDetail;
}

/** When a new payday would take effect. */
export interface PaymentDayCycleForecast {
  isNextCycle: boolean;
  currentStartDate: string;
  currentEndDate: string;
  nextStartDate: string;
  nextEndDate: string;
}

/** A forecast with its payday, 1 to 31. */
export type PaymentDayCycleForecastEntry = PaymentDayCycleForecast & { cycleRenewalDay: number };

export interface PaymentDayCyclesForecastReply {
  paydayCyclesForecastCollection: PaymentDayCycleForecastEntry[];
}

export interface UpcomingPaymentsReply {
  upcomingAmount: number;
  upcomingPayments: UpcomingPayment[];
  hasAtLeastOneUpcomingPaymentError: boolean;
  hasSeenForecastPaymentDetailDisclaimer: boolean;
}

export interface PaymentsState {
  paymentDayCyclesForecast: {
    /** By payday, "1" to "31". */
    normalizedPaymentDayCyclesForecast: NormalizedCollection<PaymentDayCycleForecast>;
    requestState: RequestState;
  };
  upcomingPayments: {
    /** -1 until the first reply. */
    totalAmount: number;
    upcomingPaymentCollection: UpcomingPayment[];
    requestState: RequestState;
    /** Of the latest removal of estimated payments; null when there is none. */
    excludedForecastRequestState: RequestState | null;
    hasAtLeastOneUpcomingPaymentError: boolean;
    isSelectedUpcomingPaymentsForecast: boolean;
    hasSeenForecastPaymentDetailDisclaimer: boolean;
  };
}
