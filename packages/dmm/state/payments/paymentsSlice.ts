import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { RequestState } from '#constants/RequestState.ts';
import type { AccountFilterRequest } from '../accounts/types.ts';
import { afterFailure } from '../afterFailure.ts';
import { clearAfterFilteringAccounts } from '../globalActions.ts';
import { normalizePaymentDayCyclesForecast } from '../normalize.ts';
import { unchanged } from '../unchanged.ts';
import type { PaymentDayCyclesForecastReply, PaymentsState, UpcomingPaymentsReply } from './types.ts';

export const paymentsInitialState: PaymentsState = {
  paymentDayCyclesForecast: { normalizedPaymentDayCyclesForecast: { ids: [], data: {} }, requestState: RequestState.LOADING },
  upcomingPayments: {
    totalAmount: -1,
    upcomingPaymentCollection: [],
    requestState: RequestState.LOADING,
    excludedForecastRequestState: null,
    hasAtLeastOneUpcomingPaymentError: false,
    isSelectedUpcomingPaymentsForecast: true,
    hasSeenForecastPaymentDetailDisclaimer: true,
  },
};

export const paymentsSlice = createSlice({
  name: '@@business-app/dmm/payments',
  initialState: paymentsInitialState,
  reducers: {
    fetchPaymentDayCyclesForecastRequest: ({ paymentDayCyclesForecast }) => {
      paymentDayCyclesForecast.requestState = RequestState.LOADING;
    },
    fetchPaymentDayCyclesForecastSuccess: (state, { payload }: PayloadAction<PaymentDayCyclesForecastReply>) => {
      state.paymentDayCyclesForecast = {
        normalizedPaymentDayCyclesForecast: normalizePaymentDayCyclesForecast(payload.paydayCyclesForecastCollection),
        requestState: RequestState.SUCCESS,
      };
    },
    fetchPaymentDayCyclesForecastFailure: ({ paymentDayCyclesForecast }) => {
      paymentDayCyclesForecast.requestState = RequestState.ERROR;
    },
    updateRequestStateGetPaymentDay: ({ paymentDayCyclesForecast }, { payload }: PayloadAction<RequestState>) => {
      paymentDayCyclesForecast.requestState = payload;
    },
    fetchUpcomingPaymentsRequest: ({ upcomingPayments }, _action: PayloadAction<AccountFilterRequest>) => {
      upcomingPayments.requestState = RequestState.LOADING;
    },
    fetchUpcomingPaymentsSuccess: (state, { payload }: PayloadAction<UpcomingPaymentsReply>) => {
      state.upcomingPayments = {
        totalAmount: payload.upcomingAmount,
        upcomingPaymentCollection: payload.upcomingPayments,
        requestState: RequestState.SUCCESS,
        excludedForecastRequestState: null,
        hasAtLeastOneUpcomingPaymentError: payload.hasAtLeastOneUpcomingPaymentError,
        isSelectedUpcomingPaymentsForecast: true,
        hasSeenForecastPaymentDetailDisclaimer: payload.hasSeenForecastPaymentDetailDisclaimer,
      };
    },
    fetchUpcomingPaymentsFailure: ({ upcomingPayments }) => {
      upcomingPayments.requestState = afterFailure(upcomingPayments.totalAmount !== paymentsInitialState.upcomingPayments.totalAmount);
    },
    /** With the ids of the payments, as its success. */
    excludeUpcomingPaymentRequest: ({ upcomingPayments }, _action: PayloadAction<string[]>) => {
      upcomingPayments.excludedForecastRequestState = RequestState.LOADING;
    },
    excludeUpcomingPaymentSuccess: ({ upcomingPayments }, { payload }: PayloadAction<string[]>) => {
      upcomingPayments.excludedForecastRequestState = RequestState.SUCCESS;
      upcomingPayments.upcomingPaymentCollection = upcomingPayments.upcomingPaymentCollection.filter(
        ({ paymentId }) => !payload.includes(paymentId),
      );
    },
    excludeUpcomingPaymentFailure: ({ upcomingPayments }) => {
      upcomingPayments.excludedForecastRequestState = RequestState.ERROR;
    },
    clearExcludeUpcomingPaymentRequestState: ({ upcomingPayments }) => {
      upcomingPayments.excludedForecastRequestState = null;
    },
    setForecastPaymentDetailDisclaimerFlagRequest: unchanged(),
    setForecastPaymentDetailDisclaimerFlagSucess: ({ upcomingPayments }) => {
      upcomingPayments.hasSeenForecastPaymentDetailDisclaimer = true;
    },
    setForecastPaymentDetailDisclaimerFlagError: unchanged(),
  },
  extraReducers: (builder) => {
    builder.addCase(clearAfterFilteringAccounts, (state) => {
      state.upcomingPayments = paymentsInitialState.upcomingPayments;
    });
  },
});
