import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { RequestState } from '#constants/RequestState.ts';
import type { AccountFilterRequest } from '../accounts/types.ts';
import { afterFailure } from '../afterFailure.ts';
import { clearAfterFilteringAccounts, fetchSubscriptionsSuccess } from '../globalActions.ts';
import { getSubscriptionsWithTransactionsIds } from './getSubscriptionsWithTransactionsIds.ts';
import type { SubscriptionsState } from './types.ts';

export const subscriptionsInitialState: SubscriptionsState = { subscriptions: [], requestState: RequestState.LOADING };

export const subscriptionsSlice = createSlice({
  name: '@@business-app/dmm/subscriptions',
  initialState: subscriptionsInitialState,
  reducers: {
    fetchSubscriptionsRequest: (state, _action: PayloadAction<AccountFilterRequest>) => {
      state.requestState = RequestState.LOADING;
    },
    fetchSubscriptionsFailure: (state) => {
      state.requestState = afterFailure(state.isKnown);
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(fetchSubscriptionsSuccess, (_state, { payload }) => ({
        subscriptions: getSubscriptionsWithTransactionsIds(payload.payload.subscriptions),
        isKnown: true,
        requestState: RequestState.SUCCESS,
      }))
      .addCase(clearAfterFilteringAccounts, () => subscriptionsInitialState);
  },
});
