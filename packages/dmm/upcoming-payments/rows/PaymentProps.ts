import type { UpcomingPayment } from '#state/payments/types.ts';

export interface PaymentProps {
  item: UpcomingPayment;
  /** There amounts are hidden in private mode, since an eye shows them again, and estimates are marked in capitals. */
  isInDetailsView?: boolean;
}
