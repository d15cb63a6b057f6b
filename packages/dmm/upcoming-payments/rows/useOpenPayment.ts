import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import type { UpcomingPayment } from '#state/payments/types.ts';

const events = DmmFirebaseActionEventsCreators.widgetUpcomingPayments;

/** Opens a payment's own page. */
export const useOpenPayment = (payment: UpcomingPayment) => {
  const { navigate } = useDmmNavigation();
  return () => {
    if (payment.isForecast) events.forecastDetail();
    else events.upcomingDetail();
    navigate(DMMPaths.DMM_UPCOMING_PAYMENT_DETAIL, { upcomingPaymentDetail: payment });
  };
};
