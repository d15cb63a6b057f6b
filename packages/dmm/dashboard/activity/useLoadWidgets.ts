/*
 * Joins two sources of loading into one flag: the figures' state in the store and a retry under
 * way. The retry reads the store when it is called, not when it is rendered, and then dispatches
 * the requests for the widgets' lists and contents, all with the same account filter.
 */
import { useCallbackWithFakeLoading } from '@vantor/core/screen-kit';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { DMMActions } from '#state/actions.ts';
import { getAccountsFilteredSelected } from '#state/accounts/selectors.ts';
import { getCurrentCycleId, selectSelectedCycleId } from '#state/base/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { LOADING_WIDGET_RETRY } from '#widgets/frame/useWidgetRetry.ts';
import { selectAreFiguresLoading } from '../selectAreFiguresLoading.ts';

/** Whether the widgets are being loaded, and a way to load them again: their lists and what they show. */
export const useLoadWidgets = () => {
  const dispatch = useDispatch();
  const store = useStore<DmmRootState>();
  const isLoading = useSelector(selectAreFiguresLoading);

  const { callback: retry, loading: isRetrying } = useCallbackWithFakeLoading(() => {
    const state = store.getState();
    const accountIds = getAccountsFilteredSelected(state);
    // With no account selected the key is left out altogether rather than sent as an empty list;
    // with one selected it becomes a list holding that id.
    const filter = accountIds.length > 0 ? { filterAccountIds: accountIds } : {};
    dispatch(DMMActions.subscriptions.fetchSubscriptionsRequest(filter));
    dispatch(DMMActions.payments.fetchUpcomingPaymentsRequest(filter));
    dispatch(DMMActions.base.fetchPerformanceRequest({ cycleId: getCurrentCycleId(state), ...filter }));
    dispatch(DMMActions.transactions.getUncategorizedTransactionsByCycleRequest({ cycleIds: [selectSelectedCycleId(state)], ...filter }));
    dispatch(DMMActions.global.getDmmRequest({ showLoading: true, ...filter }));
  }, LOADING_WIDGET_RETRY);
  return { isLoading: isLoading || isRetrying, retry };
};
