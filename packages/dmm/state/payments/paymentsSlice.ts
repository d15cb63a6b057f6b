/*
 * Holds the payday forecasts and two sets of upcoming payments, one for the chosen account filter
 * and one for all accounts. Both sets share the `KnownPayments` shape and its helpers, so a reply,
 * a failure or a removal is handled alike. A request only marks its part as loading and leaves the
 * data readable; a success replaces the part. Changing the account filter resets the filtered set
 * alone.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { RequestState } from '#constants/RequestState.ts';
import type { AccountFilterRequest } from '../accounts/types.ts';
import { afterFailure } from '../afterFailure.ts';
import { clearAfterFilteringAccounts } from '../globalActions.ts';
import { normalizePaymentDayCyclesForecast } from '../normalize.ts';
import { unchanged } from '../unchanged.ts';
import type { KnownPayments, PaymentDayCyclesForecastReply, PaymentsState, UpcomingPaymentsReply } from './types.ts';

/**
 * A total of -1 stands for "no reply yet"; `fail` compares with it.
 */
const noneKnown: KnownPayments = {
  totalAmount: -1,
  upcomingPaymentCollection: [],
  requestState: RequestState.LOADING,
  hasAtLeastOneUpcomingPaymentError: false,
};

/**
 * The filtered payments start as loading, before any request, and those of all accounts as idle
 * until they are asked for. An `excludedForecastRequestState` of null means that no removal is
 * under way or waiting to be reported.
 */
export const paymentsInitialState: PaymentsState = {
  paymentDayCyclesForecast: { normalizedPaymentDayCyclesForecast: { ids: [], data: {} }, requestState: RequestState.LOADING },
  upcomingPayments: {
    ...noneKnown,
    excludedForecastRequestState: null,
    isSelectedUpcomingPaymentsForecast: true,
    hasSeenForecastPaymentDetailDisclaimer: true,
  },
  ofAllAccounts: { ...noneKnown, requestState: RequestState.IDLE },
};

/**
 * The list of the reply takes the place of the former one; nothing is merged.
 */
const toKnown = (reply: UpcomingPaymentsReply): KnownPayments => ({
  totalAmount: reply.upcomingAmount,
  upcomingPaymentCollection: reply.upcomingPayments,
  requestState: RequestState.SUCCESS,
  hasAtLeastOneUpcomingPaymentError: reply.hasAtLeastOneUpcomingPaymentError,
});
/**
 * Tells `afterFailure` whether an earlier reply is there to fall back on. After a total of -90 it
 * gets true and the state is a success again, with the old payments still shown; while the total
 * is -1 it gets false.
 */
const fail = (known: KnownPayments): void => {
  known.requestState = afterFailure(known.totalAmount !== noneKnown.totalAmount);
};
/**
 * Ids without a payment are ignored. The total isn't counted again: taking out a payment of -30
 * leaves a total of -90 as it is.
 */
const exclude = (known: KnownPayments, ids: readonly string[]): void => {
  known.upcomingPaymentCollection = known.upcomingPaymentCollection.filter(({ paymentId }) => !ids.includes(paymentId));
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
    // Sets the error even when earlier forecasts are there, unlike the payments; those forecasts
    // stay in place.
    fetchPaymentDayCyclesForecastFailure: ({ paymentDayCyclesForecast }) => {
      paymentDayCyclesForecast.requestState = RequestState.ERROR;
    },
    // Lets a caller set the state directly, without touching the forecasts.
    updateRequestStateGetPaymentDay: ({ paymentDayCyclesForecast }, { payload }: PayloadAction<RequestState>) => {
      paymentDayCyclesForecast.requestState = payload;
    },
    // The reducer has no use for the filter. Declaring it makes the action creator require it, so
    // that it travels with the action.
    fetchUpcomingPaymentsRequest: ({ upcomingPayments }, _action: PayloadAction<AccountFilterRequest>) => {
      upcomingPayments.requestState = RequestState.LOADING;
    },
    fetchUpcomingPaymentsSuccess: (state, { payload }: PayloadAction<UpcomingPaymentsReply>) => {
      // Replaces the whole part, so an outcome of an earlier removal is cleared and the forecasts
      // count as selected again.
      state.upcomingPayments = {
        ...toKnown(payload),
        excludedForecastRequestState: null,
        isSelectedUpcomingPaymentsForecast: true,
        hasSeenForecastPaymentDetailDisclaimer: payload.hasSeenForecastPaymentDetailDisclaimer,
      };
    },
    fetchUpcomingPaymentsFailure: ({ upcomingPayments }) => fail(upcomingPayments),
    fetchPaymentsOfAllAccountsRequest: ({ ofAllAccounts }) => {
      ofAllAccounts.requestState = RequestState.LOADING;
    },
    // Leaves the filtered payments alone, so the two sets can come from different moments.
    fetchPaymentsOfAllAccountsSuccess: (state, { payload }: PayloadAction<UpcomingPaymentsReply>) => {
      state.ofAllAccounts = toKnown(payload);
    },
    fetchPaymentsOfAllAccountsFailure: ({ ofAllAccounts }) => fail(ofAllAccounts),
    /** With the ids of the payments, as its success. */
    excludeUpcomingPaymentRequest: ({ upcomingPayments }, _action: PayloadAction<string[]>) => {
      upcomingPayments.excludedForecastRequestState = RequestState.LOADING;
    },
    // Uses the ids in its own payload, not those of the request.
    excludeUpcomingPaymentSuccess: ({ upcomingPayments, ofAllAccounts }, { payload }: PayloadAction<string[]>) => {
      upcomingPayments.excludedForecastRequestState = RequestState.SUCCESS;
      exclude(upcomingPayments, payload);
      // The same payment can be in both sets; without this it would stay in the one of all
      // accounts until the next read.
      exclude(ofAllAccounts, payload);
    },
    excludeUpcomingPaymentFailure: ({ upcomingPayments }) => {
      upcomingPayments.excludedForecastRequestState = RequestState.ERROR;
    },
    // Back to null, so that a finished removal isn't reported again.
    clearExcludeUpcomingPaymentRequestState: ({ upcomingPayments }) => {
      upcomingPayments.excludedForecastRequestState = null;
    },
    setForecastPaymentDetailDisclaimerFlagRequest: unchanged(),
    // Changes the flag alone; the next successful read overwrites it with the value of the reply.
    setForecastPaymentDetailDisclaimerFlagSucess: ({ upcomingPayments }) => {
      upcomingPayments.hasSeenForecastPaymentDetailDisclaimer = true;
    },
    setForecastPaymentDetailDisclaimerFlagError: unchanged(),
  },
  extraReducers: (builder) => {
    builder.addCase(clearAfterFilteringAccounts, (state) => {
      // Payments of the former filter no longer apply, and with the total back at -1 a failed read
      // can't bring them back as a success. Sharing the initial object is fine, as Immer copies it
      // on the first change. Forecasts and the payments of all accounts stay.
      state.upcomingPayments = paymentsInitialState.upcomingPayments;
    });
  },
});
