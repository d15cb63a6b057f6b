import { CustomModal } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { DMMActions } from '#state/actions.ts';
import type { UpcomingPayment } from '#state/payments/types.ts';

interface ExcludeForecastModalProps {
  payment: UpcomingPayment;
  visible: boolean;
  close: (isConfirmed: boolean) => void;
  /** The service is being asked. */
  onExclude?: () => void;
}

const events = DmmFirebaseActionEventsCreators.widgetUpcomingPayments;

/** Milliseconds from the answer to the request. */
const PAUSE = 1000;

/** Asks whether an estimated payment is to be excluded, and excludes it, even if the customer has left meanwhile. */
export const ExcludeForecastModal = ({ payment, visible, close, onExclude }: ExcludeForecastModalProps) => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const confirm = () => {
    if (!visible) return; // a second press while it fades out
    events.confirmation();
    close(true);
    setTimeout(() => {
      dispatch(DMMActions.payments.excludeUpcomingPaymentRequest([payment.paymentId]));
      onExclude?.();
    }, PAUSE);
  };
  const cancel = () => {
    events.back();
    close(false);
  };
  return (
    <CustomModal
      visible={visible}
      onCloseRequest={cancel}
      title={t('DMM.forecastElement.confirmationModal.title')}
      description={t('DMM.forecastElement.confirmationModal.subtitle')}
      primaryButton={{ label: t('DMM.forecastElement.confirmationModal.button'), onPress: confirm }}
      secondaryButton={{ label: t('DMM.forecastElement.confirmationModal.cancel'), onPress: cancel }}
    />
  );
};
