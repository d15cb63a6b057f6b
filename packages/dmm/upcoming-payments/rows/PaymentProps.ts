import type { UpcomingPayment } from '#state/payments/types.ts';

export interface PaymentProps {
  item: UpcomingPayment;
}
