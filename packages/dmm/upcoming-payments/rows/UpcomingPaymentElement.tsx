import type { PaymentProps } from './PaymentProps.ts';
import { PaymentRow } from './PaymentRow.tsx';
import { useOpenPayment } from './useOpenPayment.ts';

/** A payment that is scheduled. */
export const UpcomingPaymentElement = (payment: PaymentProps) => <PaymentRow {...payment} onPress={useOpenPayment(payment.item)} />;
