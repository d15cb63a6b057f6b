import { NativeBridgeNavigation as Host } from '@vantor/core/bridges';
import type { UpcomingPaymentTechnicalDetail } from '#state/payments/types.ts';

type OrderType = Exclude<UpcomingPaymentTechnicalDetail['type'], 'NoDetail'>;
type Details = NonNullable<UpcomingPaymentTechnicalDetail['technicalDetailByType']>;

/** How the host knows direct debits. */
const DESTINATION = 3;
const FIRST_TAB = 0;

/** What is absent is left out on the way to the host. */
const text = (identifier?: string | number) => (identifier === undefined ? undefined : String(identifier));

const openers: Readonly<Record<OrderType, (details: Details) => Promise<unknown>>> = {
  Payment: ({ payment }) =>
    Host.goToScheduledPaymentSchedule({ schedulingId: text(payment?.schedulingId), accountSequence: text(payment?.accountSequence) }),
  DirectDebit: ({ directDebit }) =>
    Host.goToDirectDebit({
      Destination: DESTINATION,
      AuthorizationNumber: text(directDebit?.authorizationNumber),
      Account: text(directDebit?.accountNumber),
    }),
  Transfer: ({ transfer }) =>
    Host.goToTransferSchedule({ transferId: text(transfer?.transferScheduleId) ?? '', accountSequence: text(transfer?.accountSequence) }),
  CreditCardPayment: ({ creditCardPayment }) =>
    Host.goToCreditCard({ accountNumber: text(creditCardPayment?.cardAccountNumber) ?? '', pan: text(creditCardPayment?.pan) ?? '' }),
  LoanPayment: ({ loanPayment }) =>
    Host.goToAccountDetail({
      accountNumber: text(loanPayment?.accountNumber) ?? '',
      accountProduct: text(loanPayment?.accountProduct) ?? '',
      sequence: text(loanPayment?.accountSequence),
      tab: FIRST_TAB,
    }),
};

/** Opens the order behind an upcoming payment in the bank's app. */
export const openTechnicalDetail = (type: OrderType, details: Details = {}) => openers[type](details);
