/** What an upcoming payment is, and so which screen of the bank's app manages it. */
export const UpcomingPaymentTechnicalDetailType = {
  NoDetail: 'NoDetail',
  Payment: 'Payment',
  DirectDebit: 'DirectDebit',
  Transfer: 'Transfer',
  CreditCardPayment: 'CreditCardPayment',
  LoanPayment: 'LoanPayment',
} as const;
export type UpcomingPaymentTechnicalDetailType =
  (typeof UpcomingPaymentTechnicalDetailType)[keyof typeof UpcomingPaymentTechnicalDetailType];
