import type { UnknownAction } from '@reduxjs/toolkit';
import { useCallbackWithFakeLoading } from '@vantor/core/screen-kit';
import { useDispatch, useSelector } from 'react-redux';
import { getAccountsFilteredSelected } from '#state/accounts/selectors.ts';
import type { AccountFilterRequest } from '#state/accounts/types.ts';
import { getRefreshingDMM } from '#state/base/selectors.ts';

/** Milliseconds for which a widget looks as if it loads, at least, when the customer tries again. */
export const LOADING_WIDGET_RETRY = 1500;

/** Asks again for a widget's data, of the accounts that the dashboard is limited to. */
export const useWidgetRetry = (toRequest: (filter: AccountFilterRequest) => UnknownAction) => {
  const dispatch = useDispatch();
  const accountIds = useSelector(getAccountsFilteredSelected);
  const isRefreshing = useSelector(getRefreshingDMM);
  const filter = accountIds.length > 0 ? { filterAccountIds: accountIds } : {};
  const { callback: retry, loading } = useCallbackWithFakeLoading(() => dispatch(toRequest(filter)), LOADING_WIDGET_RETRY);
  return { retry, isLoading: loading || isRefreshing };
};
