import { createSelector } from '@reduxjs/toolkit';
import { sumBy } from 'es-toolkit';
import { getUTCDate, isSameDate } from '@vantor/core/utilities';
import { RequestState } from '#constants/RequestState.ts';
import { VisualizationMode } from '#constants/VisualizationMode.ts';
import { DashboardTabsEnum } from '#enums/DashboardTabsEnum.ts';
import {
  getCurrentCycleId,
  getDashboardTabSelected,
  getDetailsViewVisualizationMode,
  getIsWeeklyViewVisualizationMode,
  getSelectedChartPointIndex,
  getSelectedCycleId,
  selectSelectedCycleId,
} from '../base/selectors.ts';
import { createListSelector } from '../createListSelector.ts';
import { getContextCycles } from '../cycles/selectors.ts';
import type { DmmRootState } from '../DmmRootState.ts';
import { selectDayAggregates } from '../graphs/seriesSelectors.ts';
import type { UpcomingPayment } from './types.ts';

export const selectPaymentsEntireState = ({ appState }: DmmRootState) => appState.dmm.payments;
export const getPaymentDayCyclesForecast = (state: DmmRootState) => selectPaymentsEntireState(state).paymentDayCyclesForecast;
export const getUpcomingPayments = (state: DmmRootState) => selectPaymentsEntireState(state).upcomingPayments;
/** -1 until it is known. */
export const getTotalAmountUpcomingPayments = (state: DmmRootState) => getUpcomingPayments(state).totalAmount;
export const getUpcomingPaymentsCollection = (state: DmmRootState) => getUpcomingPayments(state).upcomingPaymentCollection;
export const getHasAtLeastOneUpcomingPaymentError = (state: DmmRootState) => getUpcomingPayments(state).hasAtLeastOneUpcomingPaymentError;

export const getIsForecastBeingExcluded = (state: DmmRootState) =>
  getUpcomingPayments(state).excludedForecastRequestState === RequestState.LOADING;

/** Only the current cycle has payments to come. */
const getEndOfCurrentCycle = (state: DmmRootState, cycleId: string) =>
  cycleId === getCurrentCycleId(state) ? getContextCycles(state).data[cycleId]?.endDate : undefined;

/** Those of the given payments that are due in the selected cycle. */
export const createSelectDuePayments = (getPayments: (state: DmmRootState) => UpcomingPayment[]) =>
  createListSelector(
    [getPayments, (state: DmmRootState) => getEndOfCurrentCycle(state, getSelectedCycleId(state))],
    (payments, endDate): UpcomingPayment[] => {
      if (!endDate) return [];
      const lastDay = getUTCDate(endDate);
      return payments.filter(({ dueDate }) => getUTCDate(dueDate) <= lastDay);
    },
  );
export const selectUpcomingPaymentsOfSelectedCycle = createSelectDuePayments(getUpcomingPaymentsCollection);

export const selectTotalAmountOfUpcomingPaymentsOfSelectedCycle = createSelector([selectUpcomingPaymentsOfSelectedCycle], (payments) =>
  Math.abs(sumBy(payments, ({ amount }) => amount)),
);
export const selectNumberOfUpcomingPaymentsOfSelectedCycle = (state: DmmRootState) => selectUpcomingPaymentsOfSelectedCycle(state).length;

/** The date of a point that pads a chart. */
const EMPTY_POINT = '-1';

/** The day that is selected in the chart of the current cycle's days. */
const getSelectedDay = (state: DmmRootState): string | undefined => {
  const isDaySelected =
    getDashboardTabSelected(state) !== DashboardTabsEnum.GeneralView &&
    getDetailsViewVisualizationMode(state) === VisualizationMode.DAILY &&
    !getIsWeeklyViewVisualizationMode(state) &&
    selectSelectedCycleId(state) === getCurrentCycleId(state);
  const date = isDaySelected ? selectDayAggregates(state)[getSelectedChartPointIndex(state)]?.date : undefined;
  return date === EMPTY_POINT ? undefined : date;
};

export const selectUpcomingPaymentsByDay = createListSelector(
  [getUpcomingPaymentsCollection, getSelectedDay],
  (payments, day): UpcomingPayment[] => (day ? payments.filter(({ dueDate }) => isSameDate(dueDate, day)) : []),
);
