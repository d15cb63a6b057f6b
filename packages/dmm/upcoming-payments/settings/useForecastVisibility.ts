import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { requestCycles } from '#charts/loading/graphRequests.ts';
import { useCarryOut } from '#commands/useCarryOut.ts';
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
  const carryOut = useCarryOut();
  const isBusy = useSelector(getIsForecastVisibilityChanging);

  const toggle = async () => {
    const isActive = getIsForecastActive(store.getState());
    dispatch(DMMActions.base.updateForecastVisibilityChanging(true));
    DmmFirebaseActionEventsCreators.widgetUpcomingPaymentsDefinitions.change(isActive ? 'off' : 'on');
    // The service switches to whichever it isn't: the next press has to know what this one has done.
    const { outcome } = await carryOut({
      concerns: ['dashboard'],
      send: DMMService.setForecastVisibility,
      isMade: (told) => getIsForecastActive(told) !== isActive,
      patience: Infinity,
    });
    dispatch(DMMActions.base.updateForecastVisibilityChanging(false));
    if (outcome === 'refused') {
      showToast({ feedbackStatus: ToastStatus.ERROR, label: t('DMM.generalViewDetail.upcomingPaymentsSettings.failure') });
      return;
    }
    const state = store.getState();
    dispatch(DMMActions.base.updateForecastVisibility(!isActive));
    dispatch(DMMActions.payments.fetchUpcomingPaymentsRequest({ filterAccountIds: getAccountsFilteredSelected(state) }));
    dispatch(requestCycles(state, undefined, CURRENT_CYCLE));
  };
  return { toggle, isBusy };
};
