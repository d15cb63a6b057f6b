import { useModalContext } from '@vantor/core/screen-kit';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { RequestState } from '#constants/RequestState.ts';
import { ToastStatus } from '#constants/ToastStatus.ts';
import { DMMActions } from '#state/actions.ts';
import { getUpcomingPayments } from '#state/payments/selectors.ts';
import { useRetryToast } from '#toasts/useRetryToast.ts';

/** Tells how the exclusion of an estimated payment ended, once and on whatever page is open. */
export const ForecastExclusionOutcome = () => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { openModalError } = useModalContext();
  const { showToast } = useRetryToast();
  const { excludedForecastRequestState: outcome } = useSelector(getUpcomingPayments);

  const tell = useEffectEvent(() => {
    if (outcome === RequestState.SUCCESS) {
      showToast({ feedbackStatus: ToastStatus.SUCCESS, label: t('DMM.forecastElement.toast') });
    } else {
      DmmFirebaseScreenEventsCreators.errorRemovingPayment();
      openModalError(
        t('DMM.forecastElement.errorModal.title'),
        t('DMM.forecastElement.errorModal.button'),
        DmmFirebaseScreenEventsCreators.genericError,
        t('DMM.forecastElement.errorModal.description'),
      );
    }
    dispatch(DMMActions.payments.clearExcludeUpcomingPaymentRequestState());
  });
  useEffect(() => {
    if (outcome === RequestState.SUCCESS || outcome === RequestState.ERROR) tell();
  }, [outcome]);
  return null;
};
