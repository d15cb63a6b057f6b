import type { PaymentProps } from './PaymentProps.ts';
import { PaymentRow } from './PaymentRow.tsx';
import { useOpenPayment } from './useOpenPayment.ts';

/** A payment that is scheduled. */
export const UpcomingPaymentElement = ({ item }: PaymentProps) => <PaymentRow item={item} onPress={useOpenPayment(item)} />;
