import { describeFailure } from '@vantor/core/effects';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { requestCycles } from '#charts/loading/graphRequests.ts';
import { ToastStatus } from '#constants/ToastStatus.ts';
import { DMMService } from '#service/DMMService.ts';
import { getAccountsFilteredSelected } from '#state/accounts/selectors.ts';
import { DMMActions } from '#state/actions.ts';
import { getIsForecastActive, getIsForecastVisibilityChanging } from '#state/base/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { useRetryToast } from '#toasts/useRetryToast.ts';

/** Those that have payments to come. */
const CURRENT_CYCLE = { numberOfCyclesRequested: 1 };

/** Shows estimated payments, or hides them, and reads anew what they count in. */
export const useForecastVisibility = () => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const store = useStore<DmmRootState>();
  const { showToast } = useRetryToast();
  const isBusy = useSelector(getIsForecastVisibilityChanging);

  const toggle = async () => {
    const isActive = getIsForecastActive(store.getState());
    dispatch(DMMActions.base.updateForecastVisibilityChanging(true));
    DmmFirebaseActionEventsCreators.widgetUpcomingPaymentsDefinitions.change(isActive ? 'off' : 'on');
    try {
      const { metadata } = await DMMService.setForecastVisibility();
      if (!metadata.success) throw new Error('The service refused the change');
      const state = store.getState();
      dispatch(DMMActions.base.updateForecastVisibility(!isActive));
      dispatch(DMMActions.payments.fetchUpcomingPaymentsRequest({ filterAccountIds: getAccountsFilteredSelected(state) }));
      dispatch(requestCycles(state, undefined, CURRENT_CYCLE));
    } catch (error) {
      console.log('Error updating forecast visibility: ', describeFailure(error));
      // The service switches to whichever it isn't: the next press has to know what this one has done.
      dispatch(DMMActions.global.getDmmRequest({ showLoading: true }));
      showToast({ feedbackStatus: ToastStatus.ERROR, label: t('DMM.generalViewDetail.upcomingPaymentsSettings.failure') });
    } finally {
      dispatch(DMMActions.base.updateForecastVisibilityChanging(false));
    }
  };
  return { toggle, isBusy };
};
