import { CurrencyWithPrivacy } from '#components/amounts/CurrencyWithPrivacy.tsx';
import type { PaymentProps } from './PaymentProps.ts';

/** How much is to be paid. */
export const UpcomingPaymentsElementEndContent = ({ item: { amount, isForecast } }: PaymentProps) => (
  <CurrencyWithPrivacy
    size="xxSmall"
    privacyVariant="light"
    variant={isForecast ? 'neutral' : 'light'}
    floatValue={amount}
    signed={isForecast || amount < 0}
  />
);
